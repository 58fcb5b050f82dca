import { StyleSheet, View } from 'react-native';
import { FText } from '@tarvilo/ui-kit';

/** Stands where a feature is not built yet, and says so. */
export default function ComingLater() {
  return (
    <View style={styles.page}>
      <FText>This page is not built yet.</FText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
