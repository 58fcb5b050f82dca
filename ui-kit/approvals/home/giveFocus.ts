/** Only browsers need this: on phones no key moves the focus. */
export function giveFocus(_target: object | null) {}
