/** Does nothing on phones, because guests swipe with their fingers there. */
export function swipeByMouse() {}
