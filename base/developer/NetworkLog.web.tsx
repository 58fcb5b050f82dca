/*
 * Stands in for the native request viewer on the web and points to the browser's tools instead.
 */
import { StyleSheet, Text } from 'react-native';
import { colors } from './colors';

export function NetworkLog() {
  return (
    <Text style={styles.text}>The browser lists the requests in its own developer tools.</Text>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, padding: 16, color: colors.white, backgroundColor: colors.logBackground },
});
