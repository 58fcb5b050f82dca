import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FText } from '../text/FText';

interface FieldNoteProps {
  /** The field names it as its description. */
  id: string;
  color: string;
  numberOfLines?: number;
  children?: ReactNode;
}

/**
 * What is to be said about a field, below it. Its place is there from the start: screen readers read
 * out what changes in a place that they know.
 */
export function FieldNote({ id, color, numberOfLines, children }: FieldNoteProps) {
  const isText = typeof children === 'string';
  return (
    // An element can hold a clock or a button, which nobody wants to hear with each change.
    <View id={id} aria-live={children && !isText ? 'off' : 'polite'}>
      {isText && children ? (
        <FText numberOfLines={numberOfLines} style={[styles.text, { color }]}>
          {children}
        </FText>
      ) : (
        children || null
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 2, fontSize: 11, lineHeight: 12 },
});
