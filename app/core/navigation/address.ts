const webAddress = /^(https?:)\/\/([^:/?#]+)(\/?[^?#]*)(\?[^#]*)?/;

/** Splits a web address into its parts. A port stays at the start of `pathname`. */
export function parseUrl(address: string) {
  const [href, protocol, hostname, pathname = '', params = ''] = webAddress.exec(address) ?? [];
  return href && protocol && hostname ? { href, protocol, hostname, pathname, params } : undefined;
}

/** Whether a text is a web address or a link with the app's own scheme. */
export function validateUrl(text: string) {
  return /^(https?|guests?):\/\/[^:/?#]/.test(text);
}
