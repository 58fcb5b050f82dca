/** An app on a phone has no tabs. */
export function followOtherTabs() {}
