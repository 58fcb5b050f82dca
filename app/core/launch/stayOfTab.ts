/** Needed in browsers only: phones have no tabs, and each launch starts with tonight. */
export function keepStayOfTab() {}
