/** Does nothing, because on phones no key moves the focus. */
export function giveFocus(_target: object | null) {}
