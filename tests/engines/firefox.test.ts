/*
 * Registers the shared journey, hooks included, to run in Firefox.
 */
import { journey } from './journey';

journey('firefox');
