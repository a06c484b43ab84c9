import { type EquipmentKey, type Exercise, PelaLibrary } from '.';
import { TavoExerciseImageFiles } from './images.generated';
import { starterExercises } from './starters';

/** What the workout's exercise screen shows of an exercise. */
interface ExerciseDescription {
  id: string;
  name: string;
  image: string;
  equipment: readonly { key: EquipmentKey; name: string }[];
  /** Absent when nothing has to be set up. */
  setupLabel?: string;
  /** Filled once `PelaLibrary.texts` has brought the instructions. */
  setupSteps: readonly string[];
  setupChecks: readonly string[];
}

/**
 * The exercise of the library whose picture and setup a starter exercise has. The side bridge moves
 * like a side plank with a hip lift, and rests on the knees like this one.
 */
const shownAs: Readonly<Record<string, string>> = { ...starterExercises, sidebridge: 'abs_17' };

/** What has to be adjusted before it can be used. */
const adjusted: ReadonlySet<EquipmentKey> = new Set([
  'high',
  'low',
  'adjustable',
  'double',
  'legcurl',
  'legext',
  'calfmachine',
  'legpress',
]);

/** One sentence on setting up each piece of equipment that needs one. */
const setupNotes: Readonly<Partial<Record<EquipmentKey, string>>> = {
  low: 'Gebruik het vaste lage kabelpunt. Houd de kabelbaan vrij tussen het apparaat en je greep.',
  high: 'Gebruik het vaste hoge kabelpunt. Kies een positie waarin de kabel vrij kan bewegen.',
  adjustable:
    'Zet het kabelpunt op de hoogte uit de oefenbeschrijving en vergrendel de verstelhendel.',
  double: 'Stel beide kabelpunten in zoals beschreven en houd beide kabelbanen vrij.',
  handle: 'Bevestig de passende kabelgreep en sluit de bevestiging volledig.',
  rope: 'Bevestig het kabeltouw aan het aangegeven kabelpunt en sluit de bevestiging volledig.',
  ankle: 'Maak de enkelband passend vast en bevestig hem aan de kabel.',
  bench: 'Zet het bankje stabiel neer, met alle steunpunten op de vloer.',
  incline: 'Stel het bankje in op de aangegeven helling en vergrendel de rugleuning.',
  decline: 'Vergrendel de schuine bankstand en gebruik de beenverankering van het bankje.',
  rack: 'Stel de stangsteunen en safeties passend in volgens de handleiding van je rack.',
  legcurl: 'Lijn je knieën uit met het draaipunt en stel het rolkussen net boven de hielen in.',
  legext: 'Lijn je knieën uit met het draaipunt en stel het rolkussen vlak boven de enkels in.',
  db: 'Leg je dumbbell of dumbbells binnen handbereik en maak ruimte rond je opstelling.',
  band: 'Gebruik de band en het bevestigingspunt uit de oefenbeschrijving.',
  step: 'Gebruik een stabiele verhoging die niet kan verschuiven.',
  slider: 'Leg de sliders op een vlakke ondergrond waarop ze gecontroleerd kunnen glijden.',
  landmine: 'Borg de halterstang in de landmine-bevestiging volgens de handleiding.',
  suspension:
    'Bevestig de suspension trainer aan een geschikt ankerpunt en stel de banden op de benodigde lengte in.',
  ball: 'Maak voldoende ruimte vrij rond de fitnessbal.',
  abwheel: 'Leg het ab wheel voor je op een vlakke ondergrond.',
  kettlebell: 'Zet de kettlebell binnen handbereik en maak ruimte voor de beweging.',
};

/** The catalogue exercise of a workout item, which may carry an id of a starter plan. */
function definition(id: string, def?: { name: string }): Exercise | undefined {
  return (
    PelaLibrary.byId.get(id) ??
    PelaLibrary.byId.get(shownAs[id] ?? '') ??
    (def && PelaLibrary.all.find(({ name }) => name === def.name))
  );
}

function setupLabel(keys: readonly EquipmentKey[]): string | undefined {
  if (keys.length === 0) return undefined;
  return keys.some((key) => adjusted.has(key)) ? 'Apparaat instellen' : 'Materiaal & opstelling';
}

function describe(id: string, def?: { name: string }): ExerciseDescription | undefined {
  const exercise = definition(id, def);
  if (!exercise) return undefined;
  const label = setupLabel(exercise.equipment);
  return {
    id: exercise.id,
    name: exercise.name,
    image: TavoExerciseImageFiles[exercise.id] ?? `assets/exercises/${exercise.id}.png`,
    equipment: exercise.equipment.map((key) => ({ key, name: PelaLibrary.equipment[key] })),
    ...(label && { setupLabel: label }),
    setupSteps: exercise.steps.slice(0, exercise.family === 'bridge' ? 2 : 1),
    setupChecks: exercise.equipment.flatMap((key) => setupNotes[key] ?? []),
  };
}

/** The same picture at half its size, for where it stands beside a name. */
export const smallPicture = (image: string): string => image.replace(/\.webp$/, '-small.webp');

export const TavoExercisePresentation = { definition, describe, setupNotes };
