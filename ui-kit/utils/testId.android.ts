import { getBundleId } from 'react-native-device-info';

const applicationId = getBundleId();

/** Test tools see an id as the resource of an application. */
export function tID(id?: string): string | undefined {
  return id ? `${applicationId}:id/${id}` : undefined;
}
