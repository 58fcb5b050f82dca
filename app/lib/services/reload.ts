/** Undefined, because guests cannot reload an app on phones. */
export const reload: (() => void) | undefined = undefined;
