import { type ImageRequireSource } from 'react-native';

/** The page shows the same file before any script has come. In browsers, pictures are records. */
export const onboardingPicture = () =>
  ({ uri: '/onboardingImg.svg', width: 360, height: 150 }) as unknown as ImageRequireSource;
