/** Browsers have no such folder. They show pictures from their original address. */
export async function downloadFile(
  _address: string,
  _name: string,
): Promise<{ status: number; uri: string }> {
  throw new Error('A page cannot keep files');
}
