import type { PhrasePair } from '.';

/** What the logbook says when it refuses a record, and the advice stored with a workout. */
export const logbookPhrases: readonly PhrasePair[] = [
  ['Geen geldige tavomi-back-up.', 'Not a valid Tavomi backup.'],
  ['Onbekend back-upformaat.', 'Unknown backup format.'],
  ['Ongeldige introgegevens.', 'Invalid introduction data.'],
  ['Ongeldig onboardingconcept.', 'Invalid unfinished answers.'],
  ['Ongeldig startvragenconcept.', 'Invalid unfinished start questions.'],
  ['Ongeldig voedingsconcept.', 'Invalid unfinished nutrition questions.'],
  ['Ongeldige Home-voorkeuren.', 'Invalid Home preferences.'],
  ['Ongeldig sportconcept.', 'Invalid unfinished sport session.'],
  ['Ongeldige check-invoorkeur.', 'Invalid check-in preference.'],
  ['Ongeldige sportregistratie.', 'Invalid sport session.'],
  ['Ongeldige receptvoorkeuren.', 'Invalid recipe preferences.'],
  ['Ongeldige modulevoorkeuren.', 'Invalid module preferences.'],
  [
    'Vul voor elke mijlpaal een geldig gewicht en een unieke datum in.',
    'Enter a valid weight and a unique date for every milestone.',
  ],

  ['Ongeldige ingrediëntvoorkeuren.', 'Invalid ingredient preferences.'],
  ['Ongeldige ingrediëntvoorkeur.', 'Invalid ingredient preference.'],
  ['Ongeldige doelgeschiedenis.', 'Invalid goal history.'],
  ['Ongeldige beloningsgegevens.', 'Invalid rewards data.'],
  ['Ongeldige grafiekvoorkeuren.', 'Invalid chart preferences.'],
  ['Ongeldige blessureregistratie.', 'Invalid injury record.'],
  ['Ongeldige krachtindexgeschiedenis.', 'Invalid strength index history.'],
  ['Ongeldige meetperiode.', 'Invalid measuring period.'],
  ['Ongeldige agenda.', 'Invalid calendar.'],
  ['Ongeldige agendahistorie.', 'Invalid calendar history.'],
  ['Controleer je weekplanning.', 'Check your weekly schedule.'],
  ['Controleer je geplande sportmomenten.', 'Check your planned workouts.'],
  ['Controleer je geplande maaltijden.', 'Check your planned meals.'],
  ['Ongeldige lichaamsmetingen.', 'Invalid body measurements.'],
  ['Controleer je lengte.', 'Check your height.'],
  [
    'Er kan maar één lichaamsmeting per dag zijn.',
    'Only one body measurement is allowed per date.',
  ],
  ['Controleer de meetdatum en meetpunten.', 'Check the date and measurement fields.'],
  ['Controleer de omtrek van borst.', 'Check the chest circumference.'],
  ['Controleer de omtrek van bovenarm.', 'Check the upper arm circumference.'],
  ['Controleer de omtrek van taille.', 'Check the waist circumference.'],
  ['Controleer de omtrek van heupen.', 'Check the hips circumference.'],
  ['Controleer de omtrek van bovenbeen.', 'Check the thigh circumference.'],
  ['Controleer het vetpercentage.', 'Check the body-fat percentage.'],

  ['Eerdere oefening', 'Earlier exercise'],
  ['Opstaan van een stoel', 'Standing up from a chair'],
  ['Push-up tegen een muur', 'Push-up against a wall'],
  ['Staande cable row', 'Standing cable row'],
  ['Heupbuiging naar de muur', 'Hip hinge to the wall'],
  ['Split squat met steun', 'Supported split squat'],
  [
    'Bewaard uit versie 1. Start een nieuwe training voor het nieuwe schema.',
    'Kept from version 1. Start a new workout for the new plan.',
  ],

  ['Geen training', 'No workout'],
  ['Pas je schema aan', 'Adjust your plan'],
  ['oefeningen · 60 seconden rust', 'exercises · 60 seconds of rest'],

  [
    'Begin met de kleinste goed controleerbare beweging, zonder extra gewicht (0 kg).',
    'Start with the smallest movement you can control well, without extra weight (0 kg).',
  ],
  [
    'Start licht. Train je alleen met je lichaamsgewicht? Vul dan 0 kg in.',
    'Start light. Training with your body weight only? Then enter 0 kg.',
  ],
  ['Zelfde opstelling als vorige keer: werk naar', 'Same setup as last time: work towards'],
  ['herhalingen per set.', 'repetitions per set.'],
  [
    'Vorige keer zwaar of klachten: verlaag de belasting of kies een lichtere variant. Bij terugkerende klachten laat je je beoordelen.',
    'Hard or painful last time: lower the load or choose a lighter variation. If the symptoms return, have them assessed.',
  ],
  [
    'Twee goede trainingen aan de bovengrens. Houd dezelfde oefening zonder gewicht en beweeg nog gecontroleerder; voeg eventueel één seconde pauze toe bovenaan.',
    'Two good workouts at the top of the range. Keep the same exercise without weight and move with even more control; add a one-second pause at the top if you like.',
  ],
  [
    'Twee goede trainingen aan de bovengrens. Kies eventueel een moeilijkere variant die je goed beheerst.',
    'Two good workouts at the top of the range. Choose a harder variation that you control well if you like.',
  ],
  [
    'Twee goede trainingen aan de bovengrens. Probeer de kleinste beschikbare gewichtsstap en begin weer bij',
    'Two good workouts at the top of the range. Try the smallest weight step available and start again at',
  ],
  ['reps. Vul die stap zelf in.', 'reps. Enter that step yourself.'],
  [
    'Deze rompvariant is langer dan twee weken niet gedaan. Begin opnieuw met een kleine beweging zonder gewicht.',
    'You have not done this core variation for more than two weeks. Start again with a small movement without weight.',
  ],
  [
    'Deze variant is langer dan twee weken niet gedaan. Het vorige gewicht is alleen ter referentie; begin lichter en beoordeel je herstel.',
    'You have not done this variation for more than two weeks. The previous weight is for reference only; start lighter and see how you recover.',
  ],
  [
    'Houd de positie met rustige ademhaling. Verleng alleen zolang je houding stabiel blijft.',
    'Hold the position while breathing calmly. Hold longer only as long as your posture stays stable.',
  ],
  [
    'Herstelweek: houd rustige sets, onderaan de range. Gebruik zo nodig 10–20% minder belasting of een lichtere variant.',
    'Recovery week: keep the sets easy, at the bottom of the range. Use 10–20% less load or a lighter variation if needed.',
  ],
  [
    'Begin opnieuw licht binnen je herstelafspraken. Eerdere gewichten zijn alleen ter referentie en worden niet overgenomen.',
    'Start light again within what you agreed for your recovery. Earlier weights are for reference only and are not carried over.',
  ],
  [
    'Vooraf ingevulde gewicht/reps zijn een schatting op basis van je eerdere trainingen. Pas aan indien nodig.',
    'The weight and reps filled in are an estimate based on your earlier workouts. Adjust them if needed.',
  ],
  [
    'Vooraf ingevulde gewicht/reps zijn een schatting op basis van je profiel. Pas aan indien nodig.',
    'The weight and reps filled in are an estimate based on your profile. Adjust them if needed.',
  ],
  [
    'Je keuze van vorige keer: het gewicht is verhoogd. Controleer de ingevulde waarden voor je begint.',
    'Your choice from last time: the weight has gone up. Check the values filled in before you start.',
  ],
  [
    'Nieuwe meetuitvoering: vul je werksets opnieuw in.',
    'New way of measuring: fill in your working sets again.',
  ],
  [
    'Je vorige gewichten en herhalingen staan klaar. Pas ze aan als dat nodig is.',
    'Your previous weights and repetitions are ready. Adjust them if needed.',
  ],
];
