import { ConsumerComps, SafeAreaHOC } from '@tarvilo/ui-kit';
import { type ComponentProps, type ReactElement } from 'react';
import { usePageError } from '../errors/usePageError';
import { NavigationService } from '../navigation/NavigationService';
import { CustomError } from './CustomError';

interface SafeAreaWrapperProps extends ComponentProps<typeof SafeAreaHOC> {
  header?: ReactElement;
  headerTitle?: string;
  /** Takes the place of trying again, when the screen has failed. */
  errorButton?: Pick<ComponentProps<typeof CustomError>, 'buttonText' | 'onPressButton'>;
}

/** The frame of a screen. When the screen has failed, its error takes the place of the content. */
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
