import { type Exercise, PelaLibrary } from '../training/exercises';
import { anatomy } from '../training/exercises/browser/body-map';
import { starterExercises } from '../training/exercises/starters';

/** What a figure shows: an exercise of the library, or one of the fixed starter plans. */
export interface Demo {
  readonly exercise: Exercise;
  /** Labels of the two ends of the movement. */
  readonly start: string;
  readonly end: string;
  /** The pose rule covers the way back as well. */
  readonly cycle: boolean;
}

/** The name tells the pose rules that it rests on the knees. */
const renamed: Readonly<Record<string, string>> = { sidebridge: 'Zijbrug vanaf knieën' };

/** The two that the public page opens with say more of themselves. */
const featured: Readonly<
  Record<string, Pick<Demo, 'start' | 'end'> & { adjusted: Partial<Exercise> }>
> = {
  thighs_01: {
    start: 'Rechtop',
    end: 'Onderin',
    adjusted: {
      target: 'Bovenbenen & bilspieren',
      steps: [
        'Zet je voeten ongeveer schouderbreed, met je tenen iets naar buiten.',
        'Beweeg je heupen rustig naar achteren en omlaag. Houd je hele voet aan de grond en laat je knieën dezelfde kant op wijzen als je tenen.',
        'Zak zo diep als je stabiel kunt blijven. Kom gecontroleerd overeind; heupen en schouders bewegen samen omhoog.',
      ],
    },
  },
  glutes_06: {
    start: 'Heupen laag',
    end: 'Heupen omhoog',
    adjusted: {
      target: 'Bilspieren',
      steps: [
        'Borg het bankje en steun de onderkant van je schouderbladen tegen de rand. Zet je voeten stevig neer.',
        'Leg de halter met een dik heupkussen over je heupplooi. Houd de stang met beide handen op zijn plek.',
        'Duw je heupen omhoog tot romp en bovenbenen ongeveer één lijn vormen. Het gewicht beweegt met je heupen mee. Laat rustig zakken; overstrek je onderrug niet.',
      ],
    },
  },
};

function demo(exercise: Exercise): Demo {
  const own = featured[exercise.id];
  return {
    exercise: own ? { ...exercise, ...own.adjusted } : exercise,
    start: own?.start ?? (exercise.timed ? 'Houding' : 'Start'),
    end: own?.end ?? (exercise.timed ? 'Houd vast' : 'Eindhouding'),
    cycle: exercise.id === 'biceps_18',
  };
}

export const demos: ReadonlyMap<string, Demo> = new Map([
  ...PelaLibrary.all.map((exercise) => [exercise.id, demo(exercise)] as const),
  ...Object.entries(starterExercises).map(([id, like]) => {
    const exercise = PelaLibrary.byId.get(like)!;
    return [id, demo({ ...exercise, name: renamed[id] ?? exercise.name })] as const;
  }),
]);

/** A weight that comes up from between the feet is hidden by whoever is seen from behind. */
const betweenFeet = ({ family, equipment, dumbbells }: Exercise): boolean =>
  family === 'hinge' && (equipment.includes('kettlebell') || dumbbells === 1);

/** Whether the muscles that work are seen from behind; a bench hides the calves of who sits. */
export const worksBehind = (exercise: Exercise): boolean =>
  anatomy(exercise).back && exercise.family !== 'seatedcalf' && !betweenFeet(exercise);
