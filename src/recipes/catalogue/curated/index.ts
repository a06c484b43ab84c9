/*
 * Joins the four groups of curated dinners into one list for the catalogue.
 */
import { familyDinners } from './family';
import { pastaAndRice } from './pasta-rice';
import { stewsAndEggs } from './stews';
import { wrapsAndOven } from './wraps-oven';

/**
 * The spreads keep the order of the groups and of the dishes within them, and drop no duplicates,
 * so an id must be used in one group only.
 */
export const curatedDinners = [...pastaAndRice, ...wrapsAndOven, ...stewsAndEggs, ...familyDinners];
