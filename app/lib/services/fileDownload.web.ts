/** A page has no documents of its own. It shows pictures from where they are. */
export async function downloadFile(
  _address: string,
  _name: string,
): Promise<{ status: number; uri: string }> {
  throw new Error('A page cannot keep files');
}
