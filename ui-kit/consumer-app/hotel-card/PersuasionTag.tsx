/*
 * Draws a small coloured label over the top left corner of the pictures. The colour and the icon
 * follow from propertyTag through setPersuasionTheme, and the card renders the tag only for a
 * title that is not empty.
 */
import { StyleSheet, View } from 'react-native';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';
import { setPersuasionTheme } from './persuasions';

interface PersuasionTagProps {
  title: string;
  propertyTag: string;
}

export function PersuasionTag({ title, propertyTag }: PersuasionTagProps) {
  const { color, icon } = setPersuasionTheme(propertyTag);
  return (
    <View testID={tID('container-persuasionTag')} style={[styles.tag, { backgroundColor: color }]}>
      {icon}
      <FText testID={tID('lable-persuasionTagText')} style={styles.title}>
        {title}
      </FText>
    </View>
  );
}

/**
 * The tag takes no presses, so they reach the picture under it. A text line of 14 plus padding
 * makes 20, so a radius of 11 rounds the ends fully.
 */
const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 8,
    left: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 3,
    paddingHorizontal: 6,
    borderRadius: 11,
    pointerEvents: 'none',
  },
  title: { fontSize: 10, lineHeight: 14, color: Color.WHITE },
});
