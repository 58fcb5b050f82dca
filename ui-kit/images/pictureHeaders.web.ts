/**
 * A browser names the page by itself. With headers of our own it would fetch the picture by script,
 * which servers of other sites refuse.
 */
export const pictureHeaders: Record<string, string> | undefined = undefined;

export function setPictureReferrer(_website: string) {}
