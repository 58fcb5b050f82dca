/*
 * Draws the card of a level that counts as unlocked: target, friends, points still available and a
 * bar for the points already earned. The upper area is one large touch target that collapses the
 * card, while the foot holds separate buttons for the rewards and the friends. Each card owns its
 * friend sheet and opens it through a ref, whereas the reward sheet belongs to the caller and is
 * reached through onKnowMore.
 */
import { Button, FImage, FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FBottomSheet, type SheetHandle } from '#/core/components';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { type ReferralLevel } from '../../types';
import { TrackFriend } from '../rewards/TrackFriend';
import { AvatarRow } from './AvatarRow';
import { card } from './cardStyle';
import { KnowMore } from './KnowMore';
import { LevelHeader } from './LevelHeader';

const texts = Strings.REFER_AND_EARN_SCREEN;

interface LevelStatusProps {
  level: ReferralLevel;
  /**
   * Called from the foot, which lies outside the collapsing area, so a press on it does not also
   * collapse the card.
   */
  onKnowMore: () => void;
  /** Undefined if the card cannot be collapsed. */
  onCollapse?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The guest's progress in a level, and the friends they have invited. */
export function LevelStatus({ level, onKnowMore, onCollapse, style }: LevelStatusProps) {
  // pointsSummary may be missing. The coin and its text are then left out, and the bar stays
  // empty.
  const { name, targetSummary, rewardSummary, pointsSummary, referredUsersCount } = level;
  // The same ref opens the sheet from the Track button and lets TrackFriend close it through its
  // close function.
  const friendSheet = useRef<SheetHandle>(null);
  // Without onCollapse the upper area stays in place but is announced as text, cannot take focus
  // and does nothing when pressed. Its expanded state is a constant true, because this card is
  // itself the expanded form. The Track button needs at least one invited friend, and its label
  // names the level to tell it apart from those on other cards.
  return (
    <View style={[card.frame, style]}>
      <LevelHeader isUnlocked style={card.header} />
      <FTouchableOpacity
        focusable={!!onCollapse}
        accessibilityRole={onCollapse ? 'button' : 'text'}
        accessibilityState={onCollapse && { expanded: true }}
        onPress={onCollapse}
        style={styles.content}
      >
        <View style={styles.row}>
          <View style={styles.texts}>
            <FText weight={700} style={card.name}>
              {name}
            </FText>
            <View style={styles.target}>
              <Glyph name="information-outline" size={DP._16} color={Color.GREY_75} />
              <FText numberOfLines={2} style={[card.small, styles.targetText]}>
                {targetSummary}
              </FText>
            </View>
          </View>
          <AvatarRow {...level} />
        </View>
        <View style={styles.row}>
          <FText style={[card.small, styles.texts]}>{rewardSummary}</FText>
          {pointsSummary && (
            <>
              <FImage source={ImageConst.tarvCreditsCoin()} width={DP._16} height={DP._16} />
              <FText weight={500} style={card.small}>
                {texts.POINTS_MORE_TO_EARN(pointsSummary.availablePoints)}
              </FText>
            </>
          )}
        </View>
        <View style={styles.track}>
          <View style={[styles.fill, { width: `${getEarnedShare(pointsSummary)}%` }]} />
        </View>
      </FTouchableOpacity>
      <View style={styles.foot}>
        <KnowMore level={level} onPress={onKnowMore} style={styles.texts} />
        {referredUsersCount > 0 && (
          <Button
            type="NO_COLOR"
            accessibilityLabel={`Track friends of ${name}`}
            textStyle={styles.trackText}
            style={styles.trackButton}
            onPress={() => friendSheet.current?.present()}
          >
            {texts.TRACK}
          </Button>
        )}
      </View>
      <FBottomSheet ref={friendSheet}>
        <TrackFriend levelId={level.levelId} close={() => friendSheet.current?.dismiss()} />
      </FBottomSheet>
    </View>
  );
}

/** In per cent. */
function getEarnedShare(points: ReferralLevel['pointsSummary']) {
  // Earned 30 of 120 gives 25, which becomes a width of "25%". A missing summary or a total of 0
  // gives 0, which avoids a division by zero that would produce an invalid width.
  return points?.totalPoints ? (points.earnedPoints / points.totalPoints) * 100 : 0;
}

/**
 * The track hides its overflow, so a share above 100 would still end at the edge of the bar.
 */
const styles = StyleSheet.create({
  content: { gap: DP._12, padding: DP._16, paddingTop: DP._24 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: DP._6 },
  texts: { flex: 1, gap: DP._4 },
  target: { flexDirection: 'row', gap: DP._4 },
  targetText: { flexShrink: 1 },
  track: {
    height: DP._8,
    borderRadius: DP._4,
    overflow: 'hidden',
    backgroundColor: Color.GREY_E8,
  },
  fill: { height: DP._8, borderRadius: DP._4, backgroundColor: Color.GREEN_21 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: DP._16,
    paddingVertical: DP._10,
    borderTopWidth: 1,
    borderTopColor: Color.GREY_E8,
  },
  trackButton: { paddingHorizontal: DP._16, paddingVertical: DP._6, borderRadius: DP._4 },
  trackText: { fontSize: DP._12 },
});
