import { type Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalSheet } from '../components/ModalSheet';
import { type SheetHandle } from '../components/sheet.types';
import { DP } from '../theme/dp';
import { LoginUi } from './LoginUi';
import { type LoginUiProps } from './types';

interface LoginSheetProps extends Pick<
  LoginUiProps,
  'title' | 'buttonLabel' | 'labelStyle' | 'style' | 'initialReferralCode'
> {
  ref?: Ref<SheetHandle>;
}

/** Sign-in in a sheet of its own. */
export function LoginSheet({ ref, ...form }: LoginSheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalSheet ref={ref} style={{ paddingVertical: DP._24 }}>
      <LoginUi {...form} paddingBottom={bottom} />
    </ModalSheet>
  );
}
