/** Phones have no need of it. */
export function swipeByMouse() {}
