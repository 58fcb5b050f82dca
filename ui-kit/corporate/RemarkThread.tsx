/*
 * Lays out a heading and below it one bubble per remark, in the order of the array. The heading
 * stays even if no remark has a text.
 */
import { StyleSheet, View } from 'react-native';
import { Strings } from '../strings/corporate';
import { Color } from '../theme/color';
import { CardText } from './CardText';

interface Remark {
  /**
   * A remark with null or empty text gets no bubble, even if it has a name. A text of spaces only
   * still gets one.
   */
  text?: string | null;
  /** Name of the author. */
  name?: string | null;
  /** True if the current user has written the remark. */
  own?: boolean;
}

/** The remarks about a trip or an expense, as bubbles. */
export function RemarkThread({ remarks }: { remarks: Remark[] }) {
  // The keys are positions after the filter: the texts "a", "" and "b" give the keys 0 and 1.
  return (
    <View style={styles.thread}>
      <CardText type="medium" size={14} role="heading">
        {Strings.remarks}
      </CardText>
      {remarks
        .filter(({ text }) => text)
        .map(({ text, name, own }, index) => (
          <View key={index} style={[styles.bubble, own && styles.own]}>
            <CardText size={14} style={styles.text}>
              {text}
            </CardText>
            {name ? <CardText type="medium">{name}</CardText> : null}
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  thread: { padding: 16, gap: 16, backgroundColor: Color.WHITE },
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '80%',
    padding: 12,
    gap: 4,
    borderRadius: 12,
    backgroundColor: `${Color.DODGER_BLUE}1a`,
  },
  own: { alignSelf: 'flex-end', backgroundColor: Color.WHITE_3 },
  text: { lineHeight: 20 },
});
