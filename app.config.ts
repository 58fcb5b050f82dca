import { type ExpoConfig } from 'expo/config';
import { version } from './package.json';

const roboto = '@expo-google-fonts/roboto';

/** Family names as the styles use them. Browsers get the same faces from `app/core/fonts.web.ts`. */
const fonts = [
  { fontFamily: 'Roboto-Light', path: `${roboto}/300Light/Roboto_300Light.ttf`, weight: 300 },
  { fontFamily: 'Roboto-Regular', path: `${roboto}/400Regular/Roboto_400Regular.ttf`, weight: 400 },
  { fontFamily: 'Roboto-Medium', path: `${roboto}/500Medium/Roboto_500Medium.ttf`, weight: 500 },
  {
    fontFamily: 'Roboto-SemiBold',
    path: `${roboto}/600SemiBold/Roboto_600SemiBold.ttf`,
    weight: 600,
  },
  { fontFamily: 'Roboto-Bold', path: `${roboto}/700Bold/Roboto_700Bold.ttf`, weight: 700 },
  {
    fontFamily: 'Rubik-Regular',
    path: '@expo-google-fonts/rubik/400Regular/Rubik_400Regular.ttf',
    weight: 400,
  },
].map((font) => ({ ...font, path: `./node_modules/${font.path}` }));

const config: ExpoConfig = {
  name: 'Tarvilo',
  slug: 'tarvilo',
  version,
  scheme: 'guests',
  orientation: 'portrait',
  icon: './assets/images/icon.png',
  android: { package: 'in.tarvilo.guests' },
  ios: { bundleIdentifier: 'in.tarvilo.guests' },
  web: { bundler: 'metro', output: 'single', favicon: './assets/images/icon.png' },
  plugins: [
    [
      'expo-font',
      {
        android: {
          fonts: fonts.map(({ fontFamily, path, weight }) => ({
            fontFamily,
            fontDefinitions: [{ path, weight }],
          })),
        },
        ios: { fonts: fonts.map((font) => font.path) },
      },
    ],
    ['expo-splash-screen', { image: './assets/images/icon.png', backgroundColor: '#ffffff' }],
  ],
};

export default config;
