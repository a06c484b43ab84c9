/*
 * Walks this file's share of the tour, found by its own name.
 */
import { tour } from './tour';

tour(import.meta.filename);
