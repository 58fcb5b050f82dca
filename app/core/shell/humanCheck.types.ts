import { type StyleProp, type ViewStyle } from 'react-native';

export interface GoogleReCaptchaProps {
  /** Gets each text that the page posts. */
  onMessage: (message: string) => void;
  siteKey?: string;
  /** The page counts as one of this address, for which the site key was made. */
  url: string;
  languageCode?: string;
  style?: StyleProp<ViewStyle>;
}
