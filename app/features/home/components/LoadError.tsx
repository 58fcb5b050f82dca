import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, Strings, Utils } from '#/core/constants';

/** Shown below the search, so that the guest can still search. */
export const LoadError = ({ onRefresh }: { onRefresh: () => void }) => (
  <View style={styles.error}>
    <FText role="alert" testID={Utils.tID('label-error-msg')} style={styles.text}>
      {Strings.HOME.SOMETHING_WENT_WRONG}
    </FText>
    <FTouchableOpacity
      testID={Utils.tID('btn-refresh')}
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={onRefresh}
      style={styles.refresh}
    >
      <FText testID={Utils.tID('label-refresh')} style={styles.text}>
        {Strings.HOME.REFRESH}
      </FText>
    </FTouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  error: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: DP._16,
    height: 200,
    marginTop: DP._20,
  },
  text: { fontSize: DP._14, textAlign: 'center', color: Color.WHITE },
  refresh: {
    alignItems: 'center',
    width: DP._80,
    paddingVertical: DP._8,
    borderWidth: DP._1,
    borderRadius: DP._8,
    borderColor: Color.WHITE,
  },
});
