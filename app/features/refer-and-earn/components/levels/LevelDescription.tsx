/*
 * Draws the card that lists a level's conditions, one ticked line for each entry of the
 * description. isUnlocked decides the border, the label at the top and the badge, which is a
 * trophy or a grey circle around the level's number. Presses on the link go to the caller through
 * onKnowMore, so the card keeps no state.
 */
import { FImage, FText, Glyph } from '@tarvilo/ui-kit';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, DP, ImageConst } from '#/core/constants';
import { type ReferralLevel } from '../../types';
import { card } from './cardStyle';
import { KnowMore } from './KnowMore';
import { LevelHeader } from './LevelHeader';

interface LevelDescriptionProps {
  level: ReferralLevel;
  /** Number of the level. */
  value: number;
  /**
   * Takes no argument, so the caller has to bind the level itself.
   */
  onKnowMore: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What the guest has to do for a level. */
export function LevelDescription({ level, value, onKnowMore, style }: LevelDescriptionProps) {
  const { isUnlocked, name, description } = level;
  // The confetti comes first because later siblings are painted over it. The caller's style is
  // last and can override the frame and the colours of both states. The ticks are part of each
  // line and do not depend on progress.
  return (
    <View style={[card.frame, isUnlocked ? styles.unlocked : styles.locked, style]}>
      <FImage source={ImageConst.confetti()} resizeMode="cover" style={styles.ground} />
      <LevelHeader isUnlocked={isUnlocked} style={card.header} />
      <View style={styles.content}>
        <View style={styles.texts}>
          <FText weight={700} style={card.name}>
            {name}
          </FText>
          {description.map((line, index) => (
            <View key={index} style={styles.line}>
              <Glyph name="check" size={DP._16} color={Color.GREEN_21} />
              <FText style={[card.small, styles.lineText]}>{line}</FText>
            </View>
          ))}
          <KnowMore level={level} onPress={onKnowMore} />
        </View>
        {isUnlocked ? (
          <View style={styles.badge}>
            <FImage source={ImageConst.trophy()} style={StyleSheet.absoluteFill} />
            <FText weight={700} style={styles.onTrophy}>
              {value}
            </FText>
          </View>
        ) : (
          <View style={[styles.badge, styles.circle]}>
            <FText weight={700} style={styles.inCircle}>
              {value}
            </FText>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The circle replaces the badge's size with 50, and its radius of 25 is half of that. On the
 * trophy, the bottom margin of 16 counts towards the centred height, which lifts the number by 8.
 */
const styles = StyleSheet.create({
  unlocked: { borderColor: Color.GREEN_21 },
  locked: { backgroundColor: Color.TRANSPARENT },
  ground: { ...StyleSheet.absoluteFill, borderRadius: DP._8 },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._12,
    padding: DP._16,
    paddingTop: DP._24,
  },
  texts: { flex: 1, alignSelf: 'flex-start', alignItems: 'flex-start', gap: DP._8 },
  line: { flexDirection: 'row', gap: DP._6 },
  lineText: { flexShrink: 1 },
  badge: { width: DP._52, height: DP._52, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: DP._50,
    height: DP._50,
    borderRadius: DP._25,
    backgroundColor: Color.GREY_LIGHT,
  },
  onTrophy: { marginBottom: DP._16, fontSize: DP._14 },
  inCircle: { fontSize: DP._20, color: Color.WHITE },
});
