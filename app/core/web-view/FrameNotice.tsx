/** Phones show every page. */
export function FrameNotice(_: { address: string }) {
  return null;
}
