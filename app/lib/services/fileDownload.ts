import { documentDirectory, downloadAsync } from 'expo-file-system/legacy';

/**
 * Saves a file in the app's documents. Uses the older download function of the library, because the
 * newer functions do not return the status of the answer.
 */
export async function downloadFile(address: string, name: string) {
  const target = `${documentDirectory}${encodeURIComponent(name)}`;
  const { status, uri } = await downloadAsync(address, target);
  return { status, uri };
}
