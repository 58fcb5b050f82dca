/** Browsers have no folder for documents of the app. They show pictures from their original URL. */
export async function downloadFile(
  _address: string,
  _name: string,
): Promise<{ status: number; uri: string }> {
  throw new Error('A page cannot keep files');
}
