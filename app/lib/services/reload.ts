/** Apps are not reloaded by their guests. */
export const reload: (() => void) | undefined = undefined;
