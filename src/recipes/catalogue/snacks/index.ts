/*
 * Joins the separate snack lists into one array, in a fixed order.
 */
import { freshSnacks } from './fresh';
import { savourySnacks } from './savoury';
import { sweetSnacks, warmApple } from './sweet';

/**
 * The order here is the order of the result. warmApple is a single entry, hence no spread, and it
 * is imported apart from sweetSnacks so that it can stand after the fresh recipes. Spreading does
 * not remove duplicates: an entry that is also in one of the lists would appear twice.
 */
export const curatedSnacks = [...sweetSnacks, ...freshSnacks, warmApple, ...savourySnacks];
