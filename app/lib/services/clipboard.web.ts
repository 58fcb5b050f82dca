/** Does not use the library, which reports success even if the browser has refused. */
export async function writeClipboard(text: string) {
  await navigator.clipboard.writeText(text);
  return true;
}
