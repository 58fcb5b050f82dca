import { type RowAccess } from './types';

/**
 * In browsers the Tab key stops at the switch or checkbox, not at the row. The row only reacts to
 * presses.
 */
export const rowAccess: RowAccess = {
  row: () => ({ focusable: false }),
  control: {},
};
