/** Browsers send the `Referer` header themselves, and scripts cannot set it. */
export const pictureHeaders: Record<string, string> | undefined = undefined;

export function setPictureReferrer(_website: string) {}
