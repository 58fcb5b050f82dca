import { ConsumerComps, SafeAreaHOC } from '@tarvilo/ui-kit';
import { type PropsWithChildren } from 'react';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { CustomError } from './CustomError';
import { ErrorBoundary } from './ErrorBoundary';

interface PageBoundaryProps extends PropsWithChildren {
  /** Adds a back button, which pages without a tab bar need. */
  goBack?: () => void;
}

const failure = {
  errorTitle: ERROR_MESSAGE.SOMETHING_WENT_WRONG,
  errorMessage: ERROR_MESSAGE.TRY_AGAIN,
};

/**
 * If the page throws while rendering, shows the usual error view instead. Other pages keep working.
 */
export function PageBoundary({ goBack, children }: PageBoundaryProps) {
  return (
    <ErrorBoundary
      renderFailure={(tryAgain) => (
        <SafeAreaHOC>
          {goBack && <ConsumerComps.StackHeader onBackClick={goBack} />}
          <CustomError error={failure} onPressButton={tryAgain} />
        </SafeAreaHOC>
      )}
    >
      {children}
    </ErrorBoundary>
  );
}
