import {
  Accuracy,
  getCurrentPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

/**
 * Returns the position of the device. Asks for the permission if it is missing. Rejects if there is
 * no position within the time limit.
 */
export async function readPosition(timeLimit: number) {
  await requestForegroundPermissionsAsync();
  const tooLate = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('No position in time')), timeLimit);
  });
  const position = getCurrentPositionAsync({ accuracy: Accuracy.Low });
  const { latitude, longitude } = (await Promise.race([position, tooLate])).coords;
  return { latitude, longitude };
}
