import { StyleSheet, View } from 'react-native';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';

/** The handle at the top of a sheet. The guest drags the sheet by this handle. */
export function SheetGrip() {
  return (
    <View style={styles.strip}>
      <View style={styles.grip} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { alignItems: 'center', padding: DP._10 },
  grip: { width: DP._56, height: DP._5, borderRadius: DP._5, backgroundColor: Color.GREY_9 },
});
