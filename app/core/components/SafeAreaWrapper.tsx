import { ConsumerComps, SafeAreaHOC } from '@tarvilo/ui-kit';
import { type ComponentProps, type ReactElement } from 'react';
import { usePageError } from '../errors/usePageError';
import { NavigationService } from '../navigation/NavigationService';
import { CustomError } from './CustomError';

interface SafeAreaWrapperProps extends ComponentProps<typeof SafeAreaHOC> {
  header?: ReactElement;
  headerTitle?: string;
  /** Replaces the "Try again" button of the error view. */
  errorButton?: Pick<ComponentProps<typeof CustomError>, 'buttonText' | 'onPressButton'>;
}

/**
 * The frame of a screen. If loading the screen has failed, it shows the error instead of the
 * content.
 */
export function SafeAreaWrapper({
  header,
  headerTitle,
  errorButton,
  children,
  ...safeArea
}: SafeAreaWrapperProps) {
  const error = usePageError();

  return (
    <SafeAreaHOC {...safeArea}>
      {header ??
        (!!headerTitle && (
          <ConsumerComps.StackHeader title={headerTitle} onBackClick={NavigationService.goBack} />
        ))}
      {error ? <CustomError error={error} {...errorButton} /> : children}
    </SafeAreaHOC>
  );
}
