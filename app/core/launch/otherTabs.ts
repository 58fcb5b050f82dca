/** Needed in browsers only: phones have no tabs. */
export function followOtherTabs() {}
