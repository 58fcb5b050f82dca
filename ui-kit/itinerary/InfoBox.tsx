import { StyleSheet } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { type PressHandler } from '../button/types';
import { CardText } from '../corporate/CardText';
import { CheckCircle } from '../icons/actions';
import { ChevronRight } from '../icons/arrows';
import { Info } from '../icons/status';
import { Color } from '../theme/color';

interface InfoBoxProps {
  /** True if the text asks the user to do something, false if it confirms something. */
  isAlert?: boolean;
  text?: string | null;
  onPress?: PressHandler;
  disablePressEvent?: boolean;
  showChevron?: boolean;
  /**
   * True if the card has a bar of actions below this box. If false, the box is the end of the card
   * and has round corners.
   */
  actionsVisible?: boolean;
}

export function InfoBox({
  isAlert,
  text,
  onPress,
  disablePressEvent,
  showChevron,
  actionsVisible,
}: InfoBoxProps) {
  const Icon = isAlert ? Info : CheckCircle;
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      disabled={disablePressEvent}
      onPress={onPress}
      style={[styles.strip, isAlert && styles.alert, !actionsVisible && styles.end]}
    >
      <Icon width={16} height={16} stroke={isAlert ? Color.DODGER_BLUE : Color.DARK_SEA_FOAM} />
      <CardText
        greyedOut={false}
        color={isAlert ? Color.TWILIGHT_BLUE : Color.DARK}
        style={styles.text}
      >
        {text}
      </CardText>
      {showChevron ? <ChevronRight stroke={Color.DODGER_BLUE} /> : null}
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: Color.DARK_SEA_FOAM_10,
  },
  alert: { backgroundColor: `${Color.DODGER_BLUE}12` },
  end: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  text: { flex: 1 },
});
