import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLiveText } from '../text/announcing';
import { FText } from '../text/FText';

interface FieldNoteProps {
  /** The field refers to this id with `aria-describedby`. */
  id: string;
  color: string;
  numberOfLines?: number;
  children?: ReactNode;
}

/**
 * The note below a field. The element is rendered even if the note is empty, because screen readers
 * announce changes only in an element that already exists.
 */
export function FieldNote({ id, color, numberOfLines, children }: FieldNoteProps) {
  const isText = typeof children === 'string';
  useLiveText(isText ? children : '');
  return (
    // A note that is not a text may contain a countdown or a button. Screen readers must not
    // announce each of its changes.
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
