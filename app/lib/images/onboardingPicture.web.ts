import { type ImageRequireSource } from 'react-native';

/** The same file that the page shows before the app's script is loaded. */
export const onboardingPicture = () =>
  ({ uri: '/onboardingImg.svg', width: 360, height: 150 }) as unknown as ImageRequireSource;
