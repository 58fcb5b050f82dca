import { type ImageRequireSource } from 'react-native';

/** `public/index.html` shows the same file until the app's script is loaded. */
export const onboardingPicture = () =>
  ({ uri: '/onboardingImg.svg', width: 360, height: 150 }) as unknown as ImageRequireSource;
