import { StyleSheet } from 'react-native';
import { FText, type FTextProps } from '../text/FText';

interface HelperTextProps extends FTextProps {
  color: string;
}

/** The line under a field. Screen readers read it out when it changes. */
export function HelperText({ color, ...rest }: HelperTextProps) {
  return <FText aria-live="polite" style={[styles.text, { color }]} {...rest} />;
}

const styles = StyleSheet.create({
  text: { marginTop: 2, fontSize: 11, lineHeight: 12 },
});
