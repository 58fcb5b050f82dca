/**
 * Browsers name the website by themselves. With extra headers they would load pictures by script,
 * which servers of other sites refuse.
 */
export const pictureHeaders: Record<string, string> | undefined = undefined;

export function setPictureReferrer(_website: string) {}
