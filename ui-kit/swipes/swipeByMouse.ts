/** Does nothing on phones, where fingers swipe. */
export function swipeByMouse() {}
