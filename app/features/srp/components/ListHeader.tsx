/*
 * Draws what stands above the hotels: the countdown and, as a heading, the number of hotels found.
 */
import { FText } from '@tarvilo/ui-kit';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { DP, Strings, Utils } from '#/core/constants';
import { useAppSelector } from '#/state/store/hooks';
import { HurryUpTimer } from './HurryUpTimer';

/** Memoised, because the list below it renders again with each new page. */
export const ListHeader = memo(function ListHeader() {
  const totalProperties = useAppSelector(({ srpReducer }) => srpReducer.totalProperties);
  // This covers a count that is not known yet as well as a count of 0. The countdown is then not
  // mounted either, so it runs no timer.
  if (!totalProperties) return null;
  return (
    <>
      <HurryUpTimer />
      <FText
        type="medium"
        role="heading"
        testID={Utils.tID('label-totalProperties')}
        style={styles.count}
      >
        {Strings.FOUND_HOTELS(totalProperties)}
      </FText>
    </>
  );
});

const styles = StyleSheet.create({ count: { marginBottom: DP._12, fontSize: DP._14 } });
