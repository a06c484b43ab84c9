/** Where the picture of each exercise lies. */
export const TavoExerciseImageFiles: Readonly<Record<string, string>> = {};
