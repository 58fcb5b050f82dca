/*
 * Draws one pressable message with a title, a short text and a date, and marks unread messages by
 * font weight.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { cardFrame } from '../../corporate/cardFrame';
import { CardText } from '../../corporate/CardText';

interface MessageCardProps {
  title: string;
  message: string;
  /**
   * If this is missing, its text element is still drawn, but empty.
   */
  dateTime?: string | null;
  /** Unread messages have bolder text. */
  isRead?: boolean | null;
  onPress?: PressHandler;
  /**
   * Applied last, so it can override the frame and the card's own margins.
   */
  style?: StyleProp<ViewStyle>;
}

export function MessageCard({
  title,
  message,
  dateTime,
  isRead,
  onPress,
  style,
}: MessageCardProps) {
  // Null and undefined count as unread. The weight applies to the title and the date, while the
  // message text looks the same in both states.
  const type = isRead ? 'regular' : 'medium';
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      testID="messageCard"
      onPress={onPress}
      style={[cardFrame, styles.card, style]}
    >
      <CardText type={type} numberOfLines={1} style={styles.title}>
        {title}
      </CardText>
      <CardText numberOfLines={2} style={styles.message}>
        {message}
      </CardText>
      <CardText type={type} style={styles.date}>
        {dateTime}
      </CardText>
    </FTouchableOpacity>
  );
}

/**
 * The outer margins belong to the card, so stacked cards are 12 apart without help from the list.
 */
const styles = StyleSheet.create({
  card: { padding: 16, marginTop: 12, marginHorizontal: 16 },
  title: { lineHeight: 21 },
  message: { marginTop: 4, lineHeight: 16 },
  date: { marginTop: 8, lineHeight: 14 },
});
