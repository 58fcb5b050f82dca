export let pictureHeaders: Record<string, string> | undefined;

/** The picture server answers requests that come from the chain's website. */
export function setPictureReferrer(website: string) {
  pictureHeaders = { Referer: website };
}
