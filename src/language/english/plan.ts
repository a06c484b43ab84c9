import type { PhrasePair } from '.';

export const planPhrases: readonly PhrasePair[] = [
  // Checks of the training profile
  ['Controleer je profiel en beschikbare trainingstijd.', 'Check your profile and training time.'],
  [
    'Ongeldige bevestiging van het gezondheidsadvies.',
    'Invalid confirmation of the health advice.',
  ],
  ['Kies thuis of sportschool.', 'Choose home or gym.'],
  ['Kies hoe je in de sportschool traint.', 'Choose how you train at the gym.'],
  ['Controleer je sporten en sessieduur.', 'Check your sports and session lengths.'],
  [
    'De krachttrainingstijden moeten overeenkomen met je gekozen sessies.',
    'The strength workout times must match the sessions you chose.',
  ],
  ['Controleer welke sporten een vrije duur hebben.', 'Check which sports have no fixed duration.'],
  [
    'Boksen en kickboksen worden tijdens zwangerschap niet automatisch ingepland. Kies een andere activiteit.',
    'Boxing and kickboxing are not scheduled automatically during pregnancy. Choose another activity.',
  ],
  ['Controleer je streefgewicht: 35 tot 300 kg.', 'Check your target weight: 35 to 300 kg.'],
  [
    'Kies een tempo van 0,25, 0,5 of 0,75 kg per week.',
    'Choose a pace of 0.25, 0.5 or 0.75 kg per week.',
  ],
  ['Controleer de datum bij je streefgewicht.', 'Check the date of your target weight.'],
  [
    'Kies drie verschillende meetoefeningen met een vaste uitvoering.',
    'Choose three different benchmark exercises with a fixed variation.',
  ],
  [
    'Kies één meetoefening voor benen, borst en rug.',
    'Choose one benchmark exercise for legs, chest and back.',
  ],
  [
    'Er is te weinig trainingstijd voor je drie meetoefeningen. Voeg tijd of een krachttraining toe.',
    "There isn't enough training time for your three benchmark exercises. Add time or a strength workout.",
  ],
  [
    'Stel eerst je persoonlijke krachttrainingen in.',
    'Set up your personal strength workouts first.',
  ],
  [
    'Tijdens een zwangerschap is afvallen geen doel in Tavomi. Je doel staat op Fitter worden; bespreek gewicht en voeding met je verloskundige of arts.',
    'During pregnancy, weight loss is not a goal in Tavomi. Your goal is set to Get fitter; discuss weight and nutrition with your midwife or doctor.',
  ],
  [
    'Kies bij elke krachttraining minstens één spiergroep.',
    'Choose at least one muscle group for every strength workout.',
  ],
  ['Ongeldige trainingsindeling.', 'Invalid workout split.'],
  ['Kies hoe je wilt plannen.', 'Choose how you want to plan.'],
  ['Controleer je vrije dagen.', 'Check your days off.'],
  ['Controleer de tijd per dag.', 'Check the time per day.'],
  [
    'Controleer je beschikbare dagen en vaste sportmomenten.',
    'Check your available days and fixed workout times.',
  ],
  ['Ongeldig persoonlijk schema.', 'Invalid personal plan.'],
  ['Ongeldige training in je schema.', 'Invalid workout in your plan.'],
  ['Ongeldige situatievoorkeuren.', 'Invalid situation preferences.'],
  ['Ongeldige trainingspauze.', 'Invalid training pause.'],

  // The coach
  ['Persoonlijk profiel', 'Personal profile'],
  ['Schema bewerken', 'Edit plan'],
  ['Meetmoment toevoegen', 'Add a weigh-in'],

  // Why there is no automatic plan
  [
    'Dit automatische schema is bedoeld voor volwassenen vanaf 18 jaar.',
    'This automatic plan is meant for adults aged 18 and over.',
  ],
  [
    'Je situatie is niet bekend. Lees eerst het advies voordat je een automatisch schema gebruikt.',
    'Your situation is not known. Read the advice first before you use an automatic plan.',
  ],
  [
    'Laat je medische beperkingen eerst beoordelen voordat je een automatisch schema gebruikt.',
    'Have your medical limitations assessed before you use an automatic plan.',
  ],
  [
    'Bespreek sporten tijdens de zwangerschap eerst met je verloskundige of arts.',
    'Talk to your midwife or doctor before exercising during pregnancy.',
  ],
  [
    'Stem de eerste maanden na je zwangerschap je opbouw af met je behandelaar.',
    'In the first months after your pregnancy, discuss with your healthcare professional how to build up.',
  ],
  [
    'Laat aanhoudende pijn of bekkenklachten beoordelen voordat je een nieuw schema start.',
    'Have lasting pain or pelvic symptoms assessed before you start a new plan.',
  ],

  // Why an exercise doesn't fit
  ['Eerst persoonlijk overleg', 'Personal advice first'],
  ['Niet in jouw keuze: vrije oefeningen', 'Needs a machine; you chose free weights'],
  ['Niet in dit automatische zwangerschapsschema', 'Not in this automatic pregnancy plan'],
  ['Eerst herstel en rompcontrole opbouwen', 'Build up recovery and core control first'],
  ['betrokken belasting of steun', 'loaded or used for support'],

  // Daily activity
  ['Vooral zittend; weinig dagelijkse beweging', 'Mostly sitting; little daily movement'],
  [
    'Zittend werk; regelmatig wandelen of licht bewegen',
    'Desk work; regular walking or light movement',
  ],
  ['Veel lopen/staan en regelmatig sporten', 'On your feet a lot and exercising regularly'],
  [
    'Zwaar lichamelijk werk of veel intensieve beweging',
    'Heavy physical work or a lot of intense exercise',
  ],

  // The workout
  ['Persoonlijk oefenblok', 'Personal exercise block'],
  [
    'Zonder gewicht: stop de set als je vorm breekt, met nog 1 tot 2 nette herhalingen over.',
    'Without weight: stop the set when your form breaks, with 1 to 2 clean repetitions left.',
  ],
  [
    'Zonder gewicht: ga door tot je vorm net begint te breken, met 1 herhaling over.',
    'Without weight: go on until your form just begins to break, with 1 repetition left.',
  ],
  [
    'Kies een gewicht waarmee je aan het eind van de set nog 2 tot 3 herhalingen overhoudt.',
    'Choose a weight that leaves you 2 to 3 repetitions at the end of the set.',
  ],
  [
    'Spiermassa: de laatste 1 tot 2 herhalingen mogen zwaar zijn; bij deze isolatieoefening mag je tot bijna falen gaan.',
    'Muscle mass: the last 1 to 2 repetitions may be hard; in this isolation exercise you may go almost to failure.',
  ],
  [
    'Spiermassa: de laatste 1 tot 2 herhalingen mogen zwaar zijn, maar houd bij deze samengestelde oefening 1 tot 2 herhalingen over; niet tot falen.',
    'Muscle mass: the last 1 to 2 repetitions may be hard, but keep 1 to 2 repetitions in reserve in this compound exercise; not to failure.',
  ],
  [
    'Kracht: zwaar en beheerst met 1 tot 2 herhalingen over; nooit tot falen bij squat, bench press of deadlift.',
    'Strength: heavy and controlled with 1 to 2 repetitions left; never to failure in the squat, bench press or deadlift.',
  ],
  [
    'Kracht: ook isolatiewerk met 1 tot 2 herhalingen over; zwaarder hoeft hier niet.',
    'Strength: isolation work too with 1 to 2 repetitions left; no need to go heavier here.',
  ],

  // Why there is no calorie number
  ['Vul de gegevens voor je calorieadvies in.', 'Enter the information for your calorie estimate.'],
  [
    'Tijdens zwangerschap hoort energieadvies bij je prenatale begeleiding. De app berekent geen afvaldoel.',
    "During pregnancy, energy advice belongs with your antenatal care. The app doesn't calculate a weight-loss target.",
  ],
  [
    'De formule gebruikt een biologische geslachtsparameter. Kies een handmatig doel als die niet passend is.',
    "The formula needs a biological sex. Enter a target yourself if that doesn't fit.",
  ],
  [
    'Persoonlijk voedingsadvies is hier geschikter dan een automatisch getal.',
    'Personal nutrition advice is more suitable here than an automatic number.',
  ],
  [
    'Bij deze uitkomst geeft de app geen automatisch caloriegetal. Laat je behoefte persoonlijk bepalen; je kunt een afgesproken doel handmatig invullen.',
    'With this result the app gives no automatic calorie number. Have your needs assessed personally; you can enter an agreed target by hand.',
  ],
];
