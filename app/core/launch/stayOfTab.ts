/** Phones have no tabs, and the next start of the app begins with tonight. */
export function keepStayOfTab() {}
