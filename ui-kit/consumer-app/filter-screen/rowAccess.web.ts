import { type RowAccess } from './types';

/** In the browser the switch or box itself takes the focus; the row is there for the mouse. */
export const rowAccess: RowAccess = {
  row: () => ({ focusable: false }),
  control: {},
};
