const webAddress = /^(https?:)\/\/([^:/?#]+)(\/?[^?#]*)(\?[^#]*)?/;

/** The pieces of a web address. A port stays at the front of the path. */
export function parseUrl(address: string) {
  const [href, protocol, hostname, pathname = '', params = ''] = webAddress.exec(address) ?? [];
  return href && protocol && hostname ? { href, protocol, hostname, pathname, params } : undefined;
}

/** Whether a text is an address of the web or of the app. */
export function validateUrl(text: string) {
  return /^(https?|guests?):\/\/[^:/?#]/.test(text);
}
