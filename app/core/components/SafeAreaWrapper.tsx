import { useRoute } from '@react-navigation/native';
import { ConsumerComps, SafeAreaHOC } from '@tarvilo/ui-kit';
import { type ComponentProps, type ReactElement, useEffect } from 'react';
import { resetErrorInfo } from '#/state/app/slice';
import { NavigationService } from '../navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { CustomError } from './CustomError';

interface SafeAreaWrapperProps extends ComponentProps<typeof SafeAreaHOC> {
  header?: ReactElement;
  headerTitle?: string;
  /** The way on from an error that has no action to try again. */
  onPressErrorButton?: ComponentProps<typeof CustomError>['onPressButton'];
}

/** The frame of a screen. An error that is meant for this screen takes the place of its content. */
export function SafeAreaWrapper({
  header,
  headerTitle,
  onPressErrorButton,
  children,
  ...safeArea
}: SafeAreaWrapperProps) {
  const { name } = useRoute();
  const dispatch = useAppDispatch();
  const errorInfo = useAppSelector(({ appReducer }) => appReducer.errorInfo);
  const hasFailed = !!errorInfo.errorTitle && errorInfo.onScreen === name;

  useEffect(
    () => () => {
      dispatch(resetErrorInfo());
    },
    [dispatch],
  );

  return (
    <SafeAreaHOC {...safeArea}>
      {header ??
        (!!headerTitle && (
          <ConsumerComps.StackHeader title={headerTitle} onBackClick={NavigationService.goBack} />
        ))}
      {hasFailed ? <CustomError error={errorInfo} onPressButton={onPressErrorButton} /> : children}
    </SafeAreaHOC>
  );
}
