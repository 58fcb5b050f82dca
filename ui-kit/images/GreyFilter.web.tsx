/*
 * Greys out and fades its children with a CSS filter on a wrapping view, or returns them
 * unwrapped.
 */
import { StyleSheet, View } from 'react-native';
import { type GreyFilterProps } from './types';

export function GreyFilter({ greyedOut, children }: GreyFilterProps) {
  return greyedOut ? <View style={styles.grey}>{children}</View> : children;
}

const styles = StyleSheet.create({
  grey: { filter: 'grayscale(1) opacity(0.6)' },
});
