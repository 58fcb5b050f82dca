import { type RowAccess } from './types';

/** In browsers the switch or checkbox itself takes the focus; the row only takes presses. */
export const rowAccess: RowAccess = {
  row: () => ({ focusable: false }),
  control: {},
};
