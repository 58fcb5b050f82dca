import { documentDirectory, downloadAsync } from 'expo-file-system/legacy';

/** Puts a file into the app's documents. Unlike the newer calls this one tells the status. */
export async function downloadFile(address: string, name: string) {
  const target = `${documentDirectory}${encodeURIComponent(name)}`;
  const { status, uri } = await downloadAsync(address, target);
  return { status, uri };
}
