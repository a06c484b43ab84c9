/** Filled in by the build, which knows what it made. */
declare module 'virtual:files' {
  /** Changes with every change of a file below. */
  export const VERSION: string;
  /** Everything with which the application starts and runs without a connection. */
  export const SHELL: readonly string[];
  /** Parts for a few people: kept once they were used. */
  export const ON_FIRST_USE: readonly string[];
}
