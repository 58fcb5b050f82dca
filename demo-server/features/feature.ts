import { type Route } from '../http/router';
import { type DemoState } from '../state';

/**
 * Called again at every reset, so state that only one feature needs belongs inside its function.
 */
export type Feature = (state: DemoState) => Route[];
