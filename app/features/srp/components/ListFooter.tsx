/*
 * Draws the end of the hotel list in one of two forms. While hotels load, more are expected or a
 * retry is offered, it leaves the drawing to `ListEnd`. Otherwise the list is complete, and a
 * quote from the store is shown over a picture.
 */
import { FImage, FText } from '@tarvilo/ui-kit';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListEnd, useTryAgain } from '#/core/components';
import { Color, DP, ImageConst } from '#/core/constants';
import { SCREENS } from '#/core/navigation';
import { useAppSelector } from '#/state/store/hooks';

interface ListFooterProps {
  isLoading: boolean;
  isMoreToCome: boolean;
}

/** Memoised, because the list above it renders again with each new page. */
export const ListFooter = memo(function ListFooter({ isLoading, isMoreToCome }: ListFooterProps) {
  const quote = useAppSelector(({ srpReducer }) => srpReducer.viruVivov);
  const tryAgain = useTryAgain(SCREENS.SRP);
  if (isLoading || isMoreToCome || tryAgain) {
    // `isMoreToCome` is enough to get here, so the quote does not flash up between two pages.
    return <ListEnd isLoading={isLoading} tryAgain={tryAgain} />;
  }
  return (
    <View style={styles.footer}>
      <FImage source={ImageConst.homeFooter()} style={StyleSheet.absoluteFill} />
      <FText style={styles.quote}>{quote}</FText>
    </View>
  );
});

const styles = StyleSheet.create({
  footer: { height: DP._80, alignItems: 'center', justifyContent: 'flex-end' },
  quote: {
    marginBottom: DP._20,
    fontSize: DP._12,
    textAlign: 'center',
    color: Color.GREY_4A,
  },
});
