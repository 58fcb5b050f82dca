import { type UnknownAction } from '@reduxjs/toolkit';
import { type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { type LoginState } from './slice';

export interface LoginUiProps {
  title?: string;
  subTitle?: string;
  buttonLabel?: string;
  /** Style of the floating label of the phone number. */
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  paddingBottom?: number;
  /** `onFocus` and `onBlur` are called for every field of the form. */
  onFocus?: () => void;
  onBlur?: () => void;
  isReferralEnable?: boolean;
  initialReferralCode?: string;
  /**
   * Called when the form appears, and whenever it changes between the phone number and the
   * password.
   */
  setIsOtpView?: (isOtpView: boolean) => void;
  /** Shows the server's message in a toast, not in the form. */
  showToastError?: boolean;
}

export interface StepProps extends Pick<LoginUiProps, 'onFocus' | 'onBlur'> {
  form: LoginState;
  dispatch: (action: UnknownAction) => void;
}
