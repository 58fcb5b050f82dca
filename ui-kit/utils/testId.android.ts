import { getBundleId } from 'react-native-device-info';

const applicationId = getBundleId();

/** On Android test tools expect ids that start with the name of the application. */
export function tID(id?: string): string | undefined {
  return id ? `${applicationId}:id/${id}` : undefined;
}
