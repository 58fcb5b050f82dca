/**
 * Loads the filter button's pictures, one for each state.
 */
export const activeFilterIcon: number = require('../../assets/images/FIlterActive.svg');
export const inActiveFilterIcon: number = require('../../assets/images/FilterIcon.svg');
