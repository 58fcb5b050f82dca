/**
 * Calls the browser directly, because the clipboard library reports success even if the browser
 * refuses.
 */
export async function writeClipboard(text: string) {
  await navigator.clipboard.writeText(text);
  return true;
}
