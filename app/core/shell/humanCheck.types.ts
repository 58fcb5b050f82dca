import { type StyleProp, type ViewStyle } from 'react-native';

export interface GoogleReCaptchaProps {
  /** Called with each text that the page posts. */
  onMessage: (message: string) => void;
  siteKey?: string;
  /** The page is loaded as if it came from this URL, because the site key works only there. */
  url: string;
  languageCode?: string;
  style?: StyleProp<ViewStyle>;
}
