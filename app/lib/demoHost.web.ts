/** Development server, exported build and tests all serve the page and its demo server together. */
export function demoHost(): string {
  return window.location.origin;
}
