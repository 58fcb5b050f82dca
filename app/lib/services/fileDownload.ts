import { documentDirectory, downloadAsync } from 'expo-file-system/legacy';

/**
 * Saves a file in the app's documents. Uses the older function, because the newer ones return no
 * status.
 */
export async function downloadFile(address: string, name: string) {
  const target = `${documentDirectory}${encodeURIComponent(name)}`;
  const { status, uri } = await downloadAsync(address, target);
  return { status, uri };
}
