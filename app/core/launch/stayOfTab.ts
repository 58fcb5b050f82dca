/**
 * Only browsers need this function, because phones have no tabs. On phones, each launch starts with
 * a stay for tonight.
 */
export function keepStayOfTab() {}
