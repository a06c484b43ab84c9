/*
 * Registers the shared journey, hooks included, to run in WebKit.
 */
import { journey } from './journey';

journey('webkit');
