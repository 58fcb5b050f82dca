/** The picture server answers requests that come from the chain's website. */
export const pictureHeaders: Record<string, string> | undefined = {
  Referer: process.env.EXPO_PUBLIC_WEBSITE || 'https://www.tarvilo.in',
};
