import Constants from 'expo-constants';

/** The demo server answers where the development server does; release builds have none. */
export function demoHost(): string {
  const developmentServer = Constants.expoConfig?.hostUri;
  return developmentServer ? `http://${developmentServer}` : '';
}
