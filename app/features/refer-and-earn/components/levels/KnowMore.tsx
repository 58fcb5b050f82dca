import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { type StyleProp, type ViewStyle } from 'react-native';
import { Strings } from '#/core/constants';
import { type ReferralLevel } from '../../types';
import { card } from './cardStyle';

const texts = Strings.REFER_AND_EARN_SCREEN;

interface KnowMoreProps {
  level: ReferralLevel;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The button that shows the rewards of a level. Its name for screen readers contains the level,
 * because every card has such a button.
 */
export function KnowMore({ level: { isUnlocked, name }, onPress, style }: KnowMoreProps) {
  const text = isUnlocked ? texts.EXPLORE_MORE_REWARDS : texts.KNOW_MORE;
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${text}: ${name}`}
      hitSlop={8}
      onPress={onPress}
      style={style}
    >
      <FText weight={500} style={card.link}>
        {text}
      </FText>
    </FTouchableOpacity>
  );
}
