/** The library says that it has copied a text also where the browser did not let it. */
export async function writeClipboard(text: string) {
  await navigator.clipboard.writeText(text);
  return true;
}
