import { ConsumerComps, FImage, FText } from '@tarvilo/ui-kit';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst } from '#/core/constants';
import { useAppSelector } from '#/state/store/hooks';

/** Memoised, since the list above it grows page by page. */
export const ListFooter = memo(function ListFooter({ isMoreToCome }: { isMoreToCome: boolean }) {
  const quote = useAppSelector(({ srpReducer }) => srpReducer.viruVivov);
  if (isMoreToCome) return <ConsumerComps.SrpCardLoading />;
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
