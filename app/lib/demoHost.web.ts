/**
 * The server that sends the page is also the demo server. This is true in development, in builds
 * and in tests.
 */
export function demoHost(): string {
  return window.location.origin;
}
