import { type Route } from '../http/router';
import { type DemoState } from '../state';

/**
 * The server calls this function again at every reset. So state that only one feature needs belongs
 * inside the function.
 */
export type Feature = (state: DemoState) => Route[];
