/*
 * Shows one referral level in one of three forms: a collapsed row, a card that describes the
 * level, or a card with the guest's status. The flags of the level and the two optional switches
 * decide which form is drawn. Whether the card is collapsed is its own state: pressing the row
 * opens it, and the status card may get a callback that collapses it again.
 */
import { FImage, FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { type ReferralLevel } from '../../types';
import { card } from './cardStyle';
import { LevelDescription } from './LevelDescription';
import { LevelStatus } from './LevelStatus';

interface UserRewardLevelCardProps {
  levelInfo: ReferralLevel;
  /** Number of the level. */
  levelValue: number;
  onKnowMore: (level: ReferralLevel) => void;
  /** Added to the style of the open card. */
  expandedCardStyle?: StyleProp<ViewStyle>;
  /** Show the guest's progress if the level is unlocked. */
  showLevelStatus?: boolean;
  /** Let a completed level collapse to one row. */
  allowCollapse?: boolean;
}

export function UserRewardLevelCard({
  levelInfo,
  levelValue,
  onKnowMore,
  expandedCardStyle,
  showLevelStatus = false,
  allowCollapse = false,
}: UserRewardLevelCardProps) {
  const { isCompleted, isCurrentLevel, isUnlocked } = levelInfo;
  // Read on the first render only, so a level that is completed while its card is mounted stays
  // open. A completed level that is still the current one starts open too.
  const [isCollapsed, setIsCollapsed] = useState(isCompleted && !isCurrentLevel);

  // The state can be true even where collapsing is not allowed, as in the carousel, so both must
  // be checked.
  if (allowCollapse && isCollapsed) {
    return <CollapsedLevel level={levelInfo} onPress={() => setIsCollapsed(false)} />;
  }
  const shared = {
    level: levelInfo,
    onKnowMore: () => onKnowMore(levelInfo),
    style: expandedCardStyle,
  };
  // A locked level gets the description even if `showLevelStatus` is true.
  if (!isUnlocked || !showLevelStatus) return <LevelDescription {...shared} value={levelValue} />;
  const canCollapse = allowCollapse && isCompleted;
  return (
    <LevelStatus {...shared} onCollapse={canCollapse ? () => setIsCollapsed(true) : undefined} />
  );
}

/**
 * Without `pointsSummary` the text on the right is empty but keeps its minimum width.
 */
function CollapsedLevel({ level, onPress }: { level: ReferralLevel; onPress: () => void }) {
  const { name, pointsSummary } = level;
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ expanded: false }}
      onPress={onPress}
      style={styles.row}
    >
      <FImage source={ImageConst.greenTick()} width={DP._16} height={DP._16} />
      <FText weight={500} numberOfLines={1} style={styles.name}>
        {name}
      </FText>
      <FText style={[card.small, styles.points]}>
        {pointsSummary &&
          Strings.REFER_AND_EARN_SCREEN.POINTS_MORE_TO_EARN(pointsSummary.availablePoints)}
      </FText>
      <Glyph name="chevron-down" size={DP._20} color={Color.GREY_75} />
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: DP._40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._8,
    paddingHorizontal: DP._12,
    borderWidth: 1,
    borderRadius: DP._8,
    borderColor: Color.GREY_D3,
    backgroundColor: Color.WHITE,
  },
  name: { flexGrow: 1, flexShrink: 1 },
  // The text of the points wraps, so that the name beside it is not cut off.
  points: { flexShrink: 9, minWidth: DP._80, textAlign: 'right' },
});
