import { Block, Shimmer } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';

/** Stands for two categories of offers. */
export const ViewPagerShimmer = () => (
  <Shimmer
    colors={[Color.GREY_EE, Color.GREY_DD, Color.GREY_EE]}
    bandWidth={120}
    duration={700}
    delay={10}
    style={styles.list}
  >
    <Category />
    <Category />
  </Shimmer>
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
