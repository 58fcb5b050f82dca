/** Does nothing on Android: the library would remove all notifications, too. */
export function clearIconNumber() {}
