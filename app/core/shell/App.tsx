import { Toast } from '@tarvilo/base';
import { type ComponentProps, useEffect } from 'react';
import { Color } from '#/lib/theme/color';
import { selectHasSeenWalkthrough } from '#/state/app/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { Coverable } from '../components/Coverable';
import { PageBoundary } from '../components/PageBoundary';
import { AppNavigator } from '../navigation/AppNavigator';
import { navigationRef } from '../navigation/navigationRef';
import { PaymentNotice } from '../payment/PaymentNotice';
import { StandInHost } from '../payment/StandInHost';
import { CallSheet } from './CallSheet';
import { LoadingCover } from './LoadingCover';
import { SafeArea } from './SafeArea';
import { SingleImageWalkThrough } from './SingleImageWalkThrough';

const toastColors = {
  infoToastBackgroundColor: Color.BLACK,
  errorToastBackgroundColor: Color.PASTEL_RED,
  infoToastTextColor: Color.WHITE,
  errorToastTextColor: Color.WHITE,
};

export interface AppProps extends ComponentProps<typeof AppNavigator> {
  /** Called when the guest sees the walkthrough, or the navigator can open screens. */
  onReady: () => void;
}

/**
 * The layers from bottom to top: screens, their sheets, toasts, dialogs in windows of their own,
 * and the human check, which `Index` renders.
 */
export function App({ screens, tabs, onReady }: AppProps) {
  const hasSeenWalkthrough = useAppSelector(selectHasSeenWalkthrough);
  const isBlocked = useAppSelector(({ appReducer }) => appReducer.fullScreenLoader);

  useEffect(() => {
    if (!hasSeenWalkthrough || navigationRef.isReady()) onReady();
    else return navigationRef.addListener('ready', onReady);
  }, [hasSeenWalkthrough, onReady]);

  return (
    <SafeArea>
      <PageBoundary>
        {hasSeenWalkthrough ? (
          <>
            <Coverable isCovered={isBlocked}>
              <PaymentNotice>
                <AppNavigator screens={screens} tabs={tabs} />
                {/* Toasts appear at the top, because on most pages the button for the next step
                    is at the bottom. */}
                {Toast.init(toastColors, 'top')}
              </PaymentNotice>
            </Coverable>
            {isBlocked && <LoadingCover />}
            <StandInHost />
            <CallSheet />
          </>
        ) : (
          <SingleImageWalkThrough />
        )}
      </PageBoundary>
    </SafeArea>
  );
}
