import { type UnknownAction } from '@reduxjs/toolkit';
import { type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { type LoginState } from './slice';

export interface LoginUiProps {
  title?: string;
  subTitle?: string;
  buttonLabel?: string;
  /** Of the number field's floating label. */
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  paddingBottom?: number;
  /** Any field of the form has got or lost the focus. */
  onFocus?: () => void;
  onBlur?: () => void;
  isReferralEnable?: boolean;
  initialReferralCode?: string;
  /** Told at first, and whenever the guest moves between the number and the password. */
  setIsOtpView?: (isOtpView: boolean) => void;
  /** What the server says comes as a toast, not as a line in the form. */
  showToastError?: boolean;
}

/** What both steps of the form are given. */
export interface StepProps extends Pick<LoginUiProps, 'onFocus' | 'onBlur'> {
  form: LoginState;
  dispatch: (action: UnknownAction) => void;
}
