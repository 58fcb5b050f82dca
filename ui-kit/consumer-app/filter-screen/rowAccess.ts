import { type RowAccess } from './types';

/** On phones a screen reader meets the whole row as one control, which a finger finds easily. */
export const rowAccess: RowAccess = {
  row: (accessibilityRole, isChecked) => ({ accessibilityRole, 'aria-checked': isChecked }),
  control: {
    accessibilityElementsHidden: true,
    importantForAccessibility: 'no-hide-descendants',
  },
};
