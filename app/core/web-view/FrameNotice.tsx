/** Needed in browsers only: phones can show every page. */
export function FrameNotice(_: { address: string }) {
  return null;
}
