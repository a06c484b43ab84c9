import type { PhrasePair } from '.';

/** Weighing in, the training log, running and the pages around the plan. */
export const dailyPhrases: readonly PhrasePair[] = [
  ['Sluiten', 'Close'],
  ['Acties', 'Actions'],
  ['Trainen', 'Training'],
  ['Je schema', 'Your plan'],
  ['Hardlopen', 'Running'],
  ['Rust', 'Rest'],
  ['Stap', 'Step'],
  ['Timer klaar', 'Timer done'],

  // The trainings of the week
  ['5 oefeningen · 3 sets · 35–40 min', '5 exercises · 3 sets · 35–40 min'],
  ['Rustig hardlopen', 'Easy run'],
  ['Rustig tempo · wandelpauzes mogen', 'Easy pace · walking breaks are fine'],
  ['Extra loopmoment', 'Extra run'],
  ['Optioneel · kort en rustig', 'Optional · short and easy'],
  ['min beschikbaar', 'min available'],
  ['Vrije duur', 'Open duration'],
  ['Ongepland', 'Unplanned'],
  ['1 oefening', '1 exercise'],
  ['oefeningen', 'exercises'],
  ['minuten', 'minutes'],
  ['sessie', 'session'],
  ['Maandag', 'Monday'],
  ['Dinsdag', 'Tuesday'],
  ['Woensdag', 'Wednesday'],
  ['Donderdag', 'Thursday'],
  ['Vrijdag', 'Friday'],
  ['Zaterdag', 'Saturday'],
  ['Zondag', 'Sunday'],
  [
    'Deze training alleen voor deze week uit je to-do’s halen?',
    'Take this workout off your list for this week only?',
  ],

  // Weighing in and measuring
  ['MEETMOMENT', 'MEASUREMENT'],
  ['Gewicht toevoegen', 'Add your weight'],
  ['Nieuw meetmoment', 'New measurement'],
  ['Mijn ontwikkeling', 'My development'],
  ['Meetmoment aanpassen', 'Edit measurement'],
  [
    'Eén keer per week is een rustig ritme. Extra metingen toevoegen mag altijd.',
    'Once a week is plenty. You can always add more measurements.',
  ],
  ['Meetdatum', 'Date'],
  ['Gewicht (kg)', 'Weight (kg)'],
  ['Bijv. 93,0', 'E.g. 93.0'],
  ['Meetmoment opslaan', 'Save measurement'],
  ['Meting toevoegen', 'Add measurement'],
  ['Zo meet je vergelijkbaar', 'How to get comparable measurements'],
  [
    'Kies een vaste dag en ongeveer dezelfde tijd. Het liefst ’s ochtends, na het plassen en voor je ontbijt.',
    'Pick a fixed day and roughly the same time. Ideally in the morning, after the toilet and before breakfast.',
  ],
  [
    'Gebruik steeds dezelfde weegschaal, op dezelfde plek. Een harde, vlakke vloer meet het eerlijkst.',
    'Always use the same scale in the same spot. A hard, level floor gives the most honest reading.',
  ],
  [
    'Weeg jezelf zonder schoenen en met ongeveer dezelfde kleding aan.',
    'Weigh yourself without shoes and in roughly the same clothes.',
  ],
  [
    'Dit maakt metingen beter vergelijkbaar. Kleine schommelingen blijven normaal.',
    'This makes measurements easier to compare. Small ups and downs remain normal.',
  ],
  ['Afvallen gaat niet in een rechte lijn.', 'Weight loss is not a straight line.'],
  [
    'Door vocht en spijsvertering kan je gewicht een week gelijk blijven of zelfs stijgen, ook als je het goed doet. Kijk naar de lijn over meerdere weken: die telt.',
    'Fluid and digestion can keep your weight level for a week or even push it up, even when you are doing well. Look at the line over several weeks: that is what counts.',
  ],
  ['Eén meting vertelt niet het hele verhaal.', 'One measurement does not tell the whole story.'],
  [
    'Je gewicht schommelt elke dag een beetje door vocht en spijsvertering. Meerdere metingen samen laten zien waar je staat, en hoe je je voelt telt net zo goed mee.',
    'Fluid and digestion make your weight vary a little every day. Several measurements together show where you stand, and how you feel counts just as much.',
  ],
  ['Controleer datum en gewicht.', 'Check the date and weight.'],
  [
    'Vul je gewicht of minimaal één lichaamsmeting in.',
    'Enter your weight or at least one body measurement.',
  ],
  ['Dit meetmoment verwijderen?', 'Delete this measurement?'],
  ['Meetmoment opgeslagen.', 'Measurement saved.'],
  ['Meting opgeslagen; de grafiek is bijgewerkt.', 'Measurement saved; the chart is up to date.'],
  ['Kies vandaag of een eerdere meetdatum.', 'Choose today or an earlier measurement date.'],

  // The training log
  ['standaard', 'standard'],
  ['Trainingslogboek', 'Training log'],
  [
    'Nog geen trainingen opgeslagen. Je eerste training is een goed begin.',
    'No workouts saved yet. Your first one is a good start.',
  ],
  ['Je loopmomenten', 'Your runs'],
  [
    'Noteer de totale duur, inclusief wandelpauzes, en hoe het ging.',
    'Note the total time, walking breaks included, and how it went.',
  ],
  ['Datum', 'Date'],
  ['Minuten', 'Minutes'],
  ['Totale minuten', 'Total minutes'],
  ['Afstand (km, optioneel)', 'Distance (km, optional)'],
  ['Bijvoorbeeld 3,5', 'For example 3.5'],
  [
    'Afstand en totale tijd gaan over hetzelfde loopmoment, wandelpauzes meegerekend. Je snelheid en tempo worden voor je berekend.',
    'Distance and total time belong to the same run, walking breaks included. Your speed and pace are worked out for you.',
  ],
  ['Notities', 'Notes'],
  ['Hoe ging het?', 'How did it go?'],
  ['Klachten tijdens of na het lopen', 'Symptoms during or after the run'],
  ['Loopmoment opslaan', 'Save run'],
  ['Controleer datum en duur.', 'Check the date and duration.'],
  ['Controleer de afstand.', 'Check the distance.'],
  ['Loopmoment opgeslagen en verwerkt in je weeklijst.', 'Run saved and added to your week.'],
  ['Deze opgeslagen training verwijderen?', 'Delete this saved workout?'],
  ['Dit loopmoment verwijderen?', 'Delete this run?'],

  // The running page
  ['ÉÉN KEER PER WEEK · TWEEDE KEER OPTIONEEL', 'ONCE A WEEK · A SECOND TIME IS OPTIONAL'],
  ['Rustig lopen. Fijn thuiskomen.', 'Run easy. Come home happy.'],
  ['5 minuten', '5 minutes'],
  ['10–15 minuten', '10–15 minutes'],
  ['15–20 minuten', '15–20 minutes'],
  ['20–25 minuten', '20–25 minutes'],
  ['25–30 minuten', '25–30 minutes'],
  ['30–40 minuten', '30–40 minutes'],
  ['3–5 minuten', '3–5 minutes'],
  ['Wandel stevig door om warm te worden.', 'Walk briskly to warm up.'],
  [
    'Dribbel ontspannen. Je kunt nog praten, en wandelpauzes mogen altijd.',
    'Jog at a relaxed pace. You can still talk, and walking breaks are always fine.',
  ],
  ['Wandel uit tot je adem weer rustig is.', 'Walk until your breathing is calm again.'],
  [
    'Houd de duur aan die de vorige keer goed voelde. Twee weken zonder klachten? Dan mag er 2 tot 3 minuten bij.',
    'Stick to the time that felt good last time. Two weeks without symptoms? Then add 2 to 3 minutes.',
  ],
  ['Loopmoment afronden', 'Finish your run'],
  [
    'Weer binnen? Noteer hoe het ging, dan staat het in je week.',
    'Back home? Note how it went and it counts for your week.',
  ],
  [
    'Vul tijd en afstand in van hetzelfde loopmoment, met je wandelpauzes erbij.',
    'Enter the time and distance of the same run, with your walking breaks included.',
  ],
  [
    'Je kunt minuten met decimalen invoeren: 20,5 is 20 minuten en 30 seconden.',
    'You can enter minutes with decimals: 20.5 is 20 minutes and 30 seconds.',
  ],
  ['Opbouwen over het jaar', 'Building up over the year'],
  [
    'Sla gerust een stap over of blijf er langer bij. Rustig opgebouwde minuten houd je het langst vol.',
    'Feel free to skip a step or stay with one for longer. Minutes that were built up slowly last the longest.',
  ],
  ['Maand 1–2', 'Months 1–2'],
  ['Maand 3–4', 'Months 3–4'],
  ['Maand 5–6', 'Months 5–6'],
  ['Maand 7–9', 'Months 7–9'],
  ['Maand 10–12', 'Months 10–12'],
  [
    'Dribbel en wandel om en om, zo vaak als je wilt.',
    'Alternate jogging and walking, as often as you like.',
  ],
  [
    'Maak de wandelpauzes korter. Het tempo blijft gelijk.',
    'Shorten the walking breaks. The pace stays the same.',
  ],
  [
    'Loop langere stukken achter elkaar, als je nog kunt praten.',
    'Run longer stretches, as long as you can still talk.',
  ],
  [
    'Eén rustig stuk zonder pauze mag. Het hoeft niet.',
    'One easy stretch without a break is fine, but there is no need for it.',
  ],
  [
    'Kies een route waar je blij van wordt. Houd het ontspannen.',
    'Choose a route that makes you happy. Keep it relaxed.',
  ],

  // The fixed plan of one year
  ['AUTOMATISCH', 'AUTOMATIC'],
  ['Zo schuift je plan mee', 'How your plan moves along'],
  [
    'Elke zeven dagen begint een nieuwe week, geteld vanaf',
    'Every seven days a new week begins, counted from',
  ],
  ['Na week 52 blijft het laatste blok staan.', 'After week 52 the last block stays.'],
  [
    'De trekoefening en de rompoefening van beide trainingen wisselen elke acht weken.',
    'The pulling exercise and the core exercise of both workouts change every eight weeks.',
  ],
  [
    'Een training waarin je nog niets hebt ingevuld schuift vanzelf mee. Een begonnen training blijft staan tot je hem afrondt of vervangt.',
    'A workout you have not filled in yet moves along by itself. One you have started stays until you finish or replace it.',
  ],
  [
    'Je gewichten gaan nooit vanzelf omhoog. Dat beslis jij.',
    'Your weights never go up by themselves. You decide that.',
  ],
  ['OEFENBLOK WEEK', 'EXERCISE BLOCK WEEK'],
  [
    'De squat, de verhoogde push-up en de leg curl of leg extension blijven het hele jaar. Juist door ze te herhalen merk je dat je sterker wordt. Alleen de trekoefening en de rompoefening wisselen elke acht weken.',
    'The squat, the incline push-up and the leg curl or leg extension stay all year. Repeating them is exactly how you notice that you are getting stronger. Only the pulling exercise and the core exercise change every eight weeks.',
  ],
  [
    'Begin een nieuwe variatie licht: de eerste keer leer je de beweging, daarna komt het gewicht. Past een oefening niet bij je, kijk dan in de uitleg voor een lichtere manier.',
    'Start a new variation light: first you learn the movement, then comes the weight. If an exercise does not suit you, look in its instructions for an easier way.',
  ],
  ['Eén sessie per week · circa 35–40 minuten', 'One session a week · about 35–40 minutes'],
  ['Liever lichter?', 'Prefer it easier?'],
  ['Alternatief:', 'Alternative:'],
  ['Gewicht', 'Weight'],
  ['Open training →', 'Open workout →'],
  ['Wat betekent één set?', 'What is one set?'],
  [
    'Een set is een rij herhalingen achter elkaar. Daarna rust je één minuut en begin je aan de volgende.',
    'A set is a number of repetitions without a break. Then you rest for one minute and start the next set.',
  ],
  [
    'Vink je een set af, dan gaat je rustminuut vanzelf lopen. Alleen na de laatste set van de training niet.',
    'Tick off a set and your minute of rest starts by itself, except after the last set of the workout.',
  ],
  [
    'Beweeg rustig: ongeveer twee tellen omhoog en drie tellen terug. Stop een set als je nog 2 tot 3 herhalingen had gekund. Zo blijft elke herhaling netjes en herstel je op tijd.',
    'Move calmly: about two counts up and three counts back. End a set when you could have done 2 to 3 more repetitions. That keeps every repetition tidy and lets you recover in time.',
  ],
  [
    'Haal je twee trainingen na elkaar in alle sets het hoogste aantal, zonder klachten? Dan stelt de app een kleine stap omhoog voor.',
    'If you reach the highest number in every set, two workouts in a row and without symptoms, the app suggests a small step up.',
  ],
  ['Het hele jaar in beeld', 'The whole year at a glance'],
  ['Elke 8 weken 2 wissels per training', 'Every 8 weeks 2 changes per workout'],
  ['Hier ben je nu', 'You are here'],
  [
    'De twee startoefeningen naast de vaste basis.',
    'The two starting exercises alongside the fixed ones.',
  ],
  [
    'Deze twee plekken wisselen; drie oefeningen blijven behouden.',
    'These two exercises change; the other three stay.',
  ],
  [
    'Laatste blok: vier weken tot het einde van dit jaarplan.',
    'Last block: four weeks to the end of this year plan.',
  ],
  [
    'Week 8, 16, 24, 32, 40 en 48 zijn rustige herstelweken: drie sets met het laagste aantal herhalingen en, als dat fijn is, 10 tot 20 procent minder gewicht.',
    'Weeks 8, 16, 24, 32, 40 and 48 are calm recovery weeks: three sets with the lowest number of repetitions and, if that feels good, 10 to 20 percent less weight.',
  ],
  [
    'Een lichtere week nemen mag altijd eerder. Ben je er langer dan twee weken uit geweest, begin dan weer licht.',
    'You can always take a lighter week sooner. After a break of more than two weeks, start light again.',
  ],
  ['Hardlopen & wandelen', 'Running & walking'],
  [
    'Loop één keer per week rustig, met wandelpauzes wanneer je wilt. Kun je onderweg nog praten, dan is het tempo goed. Wandelen telt altijd mee als beweging en kost weinig herstel.',
    'Go for one easy run a week, with walking breaks whenever you like. If you can still talk on the way, the pace is right. Walking always counts as exercise and takes little recovery.',
  ],
  ['Naar je loopmoment', 'Go to your run'],
  ['Borstvoeding & bekken', 'Breastfeeding & pelvis'],
  ['Je bekken', 'Your pelvis'],
  [
    'Geef je borstvoeding? Rustig opbouwen met training past daar goed bij. Voed of kolf vlak voor je gaat, draag een bh die goed steunt en drink als je dorst hebt. Eet genoeg: dit is geen tijd om streng af te vallen.',
    'Are you breastfeeding? Building up training gradually goes well with it. Feed or pump just before you go, wear a bra that supports you well and drink when you are thirsty. Eat enough: this is no time for strict dieting.',
  ],
  [
    'Let na een zwangerschap op je bekken. Een zwaar of drukkend gevoel, urineverlies of pijn is een teken om lichter te trainen en die oefening even te laten staan. Blijft het terugkomen, ga dan naar je huisarts of een bekkenfysiotherapeut.',
    'Listen to your pelvis after a pregnancy. A heavy or pressing feeling, leaking urine or pain is a sign to train lighter and leave that exercise for a while. If it keeps coming back, see your doctor or a pelvic health physiotherapist.',
  ],
  [
    'Begin pas met hardlopen als wandelen en krachttraining zonder klachten gaan, en niet eerder dan drie maanden na je zwangerschap.',
    'Only start running once walking and strength training go without symptoms, and not in the first three months after your pregnancy.',
  ],
  ['Gewichtsdoelen zijn gewenste mijlpalen', 'Weight goals are milestones you hope for'],
  [
    'Ze zijn optioneel. Een mijlpaal geeft richting, maar je lichaam kent geen kalender: later aankomen is ook aankomen.',
    'They are optional. A milestone gives direction, but your body does not keep a calendar: arriving later is still arriving.',
  ],
  [
    'Je stelt ze in bij de start of later bij Instellingen.',
    'You set them at the start or later in Settings.',
  ],
  [
    'Voedingscentrum · eten tijdens borstvoeding ↗',
    'Netherlands Nutrition Centre · eating while breastfeeding ↗',
  ],
  ['NHS · bewegen na de bevalling ↗', 'NHS · exercise after giving birth ↗'],
  ['NHS · krachttraining ↗', 'NHS · strength training ↗'],

  [
    'Kies eerst ‘Synchronisatie herstellen’. Daarna kun je je logboek wissen.',
    'Choose ‘Restore sync’ first. After that you can erase your logbook.',
  ],
];
