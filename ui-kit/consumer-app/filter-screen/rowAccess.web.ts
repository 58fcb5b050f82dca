import { type RowAccess } from './types';

/** In browsers the switch or checkbox is focusable; the row only reacts to presses. */
export const rowAccess: RowAccess = {
  row: () => ({ focusable: false }),
  control: {},
};
