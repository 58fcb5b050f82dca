/** React Native's `fetch` keeps the session cookie, and says "Network request failed". */
export function send(address: string, settings: RequestInit): Promise<Response> {
  return fetch(address, settings);
}
