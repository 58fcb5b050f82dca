/*
 * Fills the results page with a header bar and two card placeholders while it loads.
 */
import { StyleSheet, View } from 'react-native';
import { Block, Shimmer } from '../../feedback/Shimmer';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils';
import { band, SrpCardLoading } from './SrpCardLoading';

/** The placeholder of the results page, until its first hotels arrive. */
export function SrpScreenLoading() {
  // The role and label are on the outer view, because the grey blocks have no text that could tell
  // screen readers about the loading.
  return (
    <View accessibilityRole="progressbar" accessibilityLabel="Loading">
      <Shimmer {...band} style={styles.header}>
        <Block height={70} radius={4} color={Color.GREY_E8} />
      </Shimmer>
      <SrpCardLoading />
      <SrpCardLoading />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { ...shadowObj, marginBottom: 16, borderRadius: 4, backgroundColor: Color.WHITE },
});
