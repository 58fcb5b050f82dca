/**
 * The page always comes from the same server as its demo server: in development, builds and tests.
 */
export function demoHost(): string {
  return window.location.origin;
}
