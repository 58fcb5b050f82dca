import { platformName } from '@tarvilo/base';
import { requireOptionalNativeModule } from 'expo';
import { type ExpoConfig } from 'expo/config';

/**
 * The configuration that was built into the app. `Constants.expoConfig` comes with the last script
 * update instead, which says nothing about the app that it runs in.
 */
const built = requireOptionalNativeModule<{ manifest?: string | ExpoConfig | null }>(
  'ExponentConstants',
)?.manifest;
const config: ExpoConfig | null | undefined = typeof built === 'string' ? JSON.parse(built) : built;

/** Whether the app was built with a key for Google's map. */
export const hasMapsKey: boolean = !!config?.extra?.hasMapsKey?.[platformName];
