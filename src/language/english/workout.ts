import type { PhrasePair } from '.';

/** The strength workout; what it shows itself stands in both languages where it is written. */
export const workoutPhrases: readonly PhrasePair[] = [
  ['AI-illustratie', 'AI illustration'],
  [
    'Een meetoefening wissel je via je meetoefeningen.',
    'Change a benchmark exercise under your benchmarks.',
  ],
  [
    'Deze oefening past niet bij je huidige profiel.',
    'This exercise does not fit your current profile.',
  ],
  ['Deze oefening zit al in de training.', 'This exercise is already in the workout.'],
  ['Deze oefening zit al in het schema.', 'This exercise is already in the plan.'],
  [
    'Deze oefening is een tijdelijke vervanging; kies ‘Alleen deze training’.',
    'This exercise is a temporary replacement; choose ‘This workout only’.',
  ],

  // What a plan without exercises says, and the advice that is stored with a workout.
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
  ['herhaling per set.', 'repetition per set.'],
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
  ['rep. Vul die stap zelf in.', 'rep. Enter that step yourself.'],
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
