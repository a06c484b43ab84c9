/*
 * Works out, in types alone, which fixed places a list of rooms leaves empty, by taking the keys
 * the rooms fill out of all the names there are and asking for 'vacant' under each one left.
 */
import type { Later } from '../kit/later';
import type { Feature } from './feature';
import type { HomePlace, PromptName, ScreenBanner, ServiceName, SettingsPlace } from './places';

/**
 * Distributes over a union, so the keys of all rooms add up; a plain keyof would keep just those
 * they share.
 */
type Keys<T> = T extends object ? keyof T : never;
type Part<F, Name extends keyof Feature> = F extends { readonly [K in Name]: infer P } ? P : never;
type Cards<F> =
  Part<F, 'settings'> extends Later<infer P> ? (P extends { cards: infer C } ? C : never) : never;

/** The fixed places that none of the rooms fills, each to be named once. */
export type Vacancies<Rooms extends readonly Feature[]> = {
  readonly home: Record<Exclude<HomePlace, Keys<Part<Rooms[number], 'home'>>>, 'vacant'>;
  readonly banners: Record<Exclude<ScreenBanner, Keys<Part<Rooms[number], 'banners'>>>, 'vacant'>;
  readonly prompts: Record<Exclude<PromptName, Keys<Part<Rooms[number], 'prompts'>>>, 'vacant'>;
  readonly start: Record<Exclude<ServiceName, Keys<Part<Rooms[number], 'start'>>>, 'vacant'>;
  readonly settings: Record<Exclude<SettingsPlace, Keys<Cards<Rooms[number]>>>, 'vacant'>;
};
