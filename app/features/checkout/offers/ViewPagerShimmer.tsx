import { Block } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { LoadingBand } from '#/core/components';
import { Color, DP } from '#/core/constants';

/** A placeholder for two categories of offers, shown while the offers load. */
export const ViewPagerShimmer = () => (
  <LoadingBand style={styles.list}>
    <Category />
    <Category />
  </LoadingBand>
);

const Category = () => (
  <>
    <Block width={100} height={22} color={Color.GREY_EE} />
    <Card />
    <Card />
  </>
);

const Card = () => (
  <View style={styles.card}>
    <Block width="100%" height={22} color={Color.GREY_EE} />
    <Block width="40%" height={22} color={Color.GREY_EE} />
    <Block width="30%" height={22} color={Color.GREY_EE} />
  </View>
);

const styles = StyleSheet.create({
  list: { gap: DP._12, padding: DP._16 },
  card: {
    gap: DP._8,
    justifyContent: 'center',
    height: DP._100,
    paddingHorizontal: DP._16,
    borderRadius: DP._8,
    backgroundColor: Color.WHITE,
  },
});
