/** On Android the library's call for it would remove all notifications, too. */
export function clearIconNumber() {}
