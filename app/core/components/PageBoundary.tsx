import { ConsumerComps, SafeAreaHOC } from '@tarvilo/ui-kit';
import { type PropsWithChildren } from 'react';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { CustomError } from './CustomError';
import { ErrorBoundary } from './ErrorBoundary';

interface PageBoundaryProps extends PropsWithChildren {
  /** Where no tab bar leads away from the page. */
  goBack?: () => void;
}

const failure = {
  errorTitle: ERROR_MESSAGE.SOMETHING_WENT_WRONG,
  errorMessage: ERROR_MESSAGE.TRY_AGAIN,
};

/** A page that cannot be drawn shows the usual error view, and leaves the other pages alone. */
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
