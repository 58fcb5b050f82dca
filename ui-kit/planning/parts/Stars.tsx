/*
 * Draws one star for each whole unit of `count`, so 4.5 gives four stars, and null or undefined
 * gives none.
 */
import { StyleSheet, View } from 'react-native';
import { RatingStar } from '../../icons/status';

export function Stars({ count, color }: { count?: number | null; color?: string }) {
  return (
    <View style={styles.row}>
      {Array.from({ length: count ?? 0 }, (_, index) => (
        <RatingStar key={index} width={16} height={16} fill={color} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4 } });
