import { type RowAccess } from './types';

/**
 * On phones the whole row is one control for screen readers, because a finger finds a large control
 * more easily.
 */
export const rowAccess: RowAccess = {
  row: (accessibilityRole, isChecked) => ({ accessibilityRole, 'aria-checked': isChecked }),
  control: {
    accessibilityElementsHidden: true,
    importantForAccessibility: 'no-hide-descendants',
  },
};
