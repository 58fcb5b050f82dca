import { platformName } from '@tarvilo/base';
import { requireOptionalNativeModule } from 'expo';
import { type ExpoConfig } from 'expo/config';

/**
 * The configuration that was built into the app. `Constants.expoConfig` is not used, because it
 * comes with the latest script update and does not describe the installed app.
 */
const built = requireOptionalNativeModule<{ manifest?: string | ExpoConfig | null }>(
  'ExponentConstants',
)?.manifest;
const config: ExpoConfig | null | undefined = typeof built === 'string' ? JSON.parse(built) : built;

/** True if the app was built with a key for Google's map. */
export const hasMapsKey: boolean = !!config?.extra?.hasMapsKey?.[platformName];
