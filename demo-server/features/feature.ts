import { type Route } from '../http/router';
import { type DemoState } from '../state';

/** Built anew at every reset: state that only one feature needs lives inside its function. */
export type Feature = (state: DemoState) => Route[];
