import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { DP } from '#/lib/theme/dp';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { ModalSheet } from '../components/ModalSheet';
import { type SheetHandle } from '../components/sheet.types';
import { LoginUi } from './LoginUi';
import { type LoginUiProps } from './types';

interface LoginSheetProps extends Pick<
  LoginUiProps,
  'title' | 'subTitle' | 'buttonLabel' | 'labelStyle' | 'style' | 'initialReferralCode'
> {
  ref?: Ref<SheetHandle>;
}

/** The sign-in form in a sheet, which closes when the guest has signed in. */
export function LoginSheet({ ref, ...form }: LoginSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.present(),
    dismiss: () => sheet.current?.dismiss(),
  }));

  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  useEffect(() => {
    if (isLoggedIn) sheet.current?.dismiss();
  }, [isLoggedIn]);

  return (
    <ModalSheet ref={sheet} style={{ paddingTop: DP._24 }}>
      <LoginUi {...form} paddingBottom={0} />
    </ModalSheet>
  );
}
