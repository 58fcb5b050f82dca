export let pictureHeaders: Record<string, string> | undefined;

/** The picture server only answers requests whose `Referer` header contains the chain's website. */
export function setPictureReferrer(website: string) {
  pictureHeaders = { Referer: website };
}
