/** What opens when a list, date or time field is pressed. */
export { openDateSheet } from './date-sheet';
export { openListSheet } from './list-sheet';
export { openTimeSheet } from './time-sheet';
