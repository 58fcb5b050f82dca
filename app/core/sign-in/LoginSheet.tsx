import { type Ref } from 'react';
import { ModalSheet } from '../components/ModalSheet';
import { type SheetHandle } from '../components/sheet.types';
import { DP } from '#/lib/theme/dp';
import { LoginUi } from './LoginUi';
import { type LoginUiProps } from './types';

interface LoginSheetProps extends Pick<
  LoginUiProps,
  'title' | 'subTitle' | 'buttonLabel' | 'labelStyle' | 'style' | 'initialReferralCode'
> {
  ref?: Ref<SheetHandle>;
}

/** Sign-in in a sheet of its own. */
export function LoginSheet({ ref, ...form }: LoginSheetProps) {
  return (
    <ModalSheet ref={ref} style={{ paddingTop: DP._24 }}>
      <LoginUi {...form} paddingBottom={0} />
    </ModalSheet>
  );
}
