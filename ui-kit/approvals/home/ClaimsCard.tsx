/*
 * Draws a coloured card with a number, a text and an arrow, in a large or a small form.
 * `ClaimsCard` builds the pressable frame, the gradient and a triangle over one half of it, then
 * passes its props on to the content for the chosen size. The triangle needs the measured size of
 * the card, so it starts with borders of 0 and gets its real size through the `place` state after
 * the layout event.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import {
  StyleSheet,
  View,
  type LayoutRectangle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { CardText } from '../../corporate/CardText';
import { Dot } from '../../corporate/Dot';
import { PlusCircle } from '../../icons/actions';
import { ChevronRight } from '../../icons/arrows';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils/layout';

export const CLAIM_CARD_TYPE = { LARGE: 'large', SMALL: 'small' } as const;

export interface ClaimsCardProps {
  type?: (typeof CLAIM_CARD_TYPE)[keyof typeof CLAIM_CARD_TYPE];
  /**
   * Used three times: as the background, as the end of the gradient and for the triangle, so the
   * lower right half has one plain colour.
   */
  cardColor: string;
  /** The gradient in the upper left half of the card starts with this colour. */
  cardSecondaryColor: string;
  /**
   * On a large card, the plus icon takes the place of this number if `showAddIcon` is set.
   */
  quantity?: number | string | null;
  /**
   * Large cards show this in lower case, small cards as it is given.
   */
  subText?: string | null;
  /** Already formatted. Shown on small cards only. */
  amount?: number | string | null;
  /** Only large cards show `cardTitle`, `showAddIcon` and `showActionNeeded`. */
  cardTitle?: string | null;
  showAddIcon?: boolean | null;
  showActionNeeded?: boolean | null;
  /**
   * Blocks the press and removes the arrow. The colours stay the same.
   */
  disabled?: boolean | null;
  onPress?: PressHandler;
  style?: StyleProp<ViewStyle>;
}

/** A card with the number of claims or approvals of one kind. The card fills its parent. */
export function ClaimsCard(card: ClaimsCardProps) {
  const { type, cardColor, cardSecondaryColor, disabled, onPress, style } = card;
  // Undefined until the first layout event. A layout with a height of 0 does not count as the
  // first one, so the next event can still replace it.
  const [place, setPlace] = useState<LayoutRectangle>();
  const isLarge = type === CLAIM_CARD_TYPE.LARGE;
  // A card without a known `type` draws nothing. This return must stay below `useState`, because
  // React needs the same hooks in each render.
  if (!isLarge && type !== CLAIM_CARD_TYPE.SMALL) return null;

  return (
    <FTouchableOpacity
      accessibilityRole="button"
      testID={isLarge ? 'claimsCardLarge' : 'claimsCardSmall'}
      onPress={onPress}
      disabled={Boolean(disabled)}
      style={[styles.card, { backgroundColor: cardColor }, style]}
    >
      <LinearGradient
        colors={[cardSecondaryColor, cardColor]}
        locations={[0, 0.6]}
        start={{ x: 1, y: 0 }}
        onLayout={({ nativeEvent }) => {
          // Only the first layout sets the size of the triangle.
          if (!place?.height) setPlace(nativeEvent.layout);
        }}
        style={styles.face}
      >
        <View
          style={[
            styles.triangle,
            {
              borderTopColor: cardColor,
              borderTopWidth: place?.height ?? 0,
              borderRightWidth: place?.width ?? 0,
            },
          ]}
        />
        {isLarge ? <LargeContent {...card} /> : <SmallContent {...card} />}
      </LinearGradient>
    </FTouchableOpacity>
  );
}

/**
 * Returns a fragment, so that its three parts are direct children of `face`, whose `space-between`
 * spreads them over the height of the card. A wrapping view would keep them together.
 */
function LargeContent({
  showAddIcon,
  quantity,
  cardTitle,
  subText,
  showActionNeeded,
  disabled,
}: ClaimsCardProps) {
  return (
    <>
      {showAddIcon ? (
        <PlusCircle width={32} height={32} />
      ) : (
        <CardText type="medium" size={32} color={Color.WHITE} numberOfLines={1}>
          {quantity}
        </CardText>
      )}
      <View>
        <CardText
          type="semiBold"
          size={16}
          color={Color.WHITE}
          numberOfLines={1}
          style={styles.title}
        >
          {cardTitle}
        </CardText>
        <CardText color={Color.WHITE} numberOfLines={1} style={styles.subText}>
          {subText}
        </CardText>
      </View>
      <View style={styles.foot}>
        {showActionNeeded ? (
          <View style={styles.marker}>
            <Dot size={8} color={Color.PASTEL_RED} />
            <CardText size={11} color={Color.WHITE} numberOfLines={1} style={styles.shrinking}>
              {Strings.actionNeeded}
            </CardText>
          </View>
        ) : null}
        {disabled ? null : <Onwards />}
      </View>
    </>
  );
}

/**
 * Also a fragment, for the same spacing. Here the texts have no line limit, so long ones wrap and
 * need more height.
 */
function SmallContent({ quantity, subText, amount, disabled }: ClaimsCardProps) {
  return (
    <>
      <CardText type="medium" size={16} color={Color.WHITE}>
        {quantity}
      </CardText>
      <CardText color={Color.WHITE}>{subText}</CardText>
      <View style={styles.foot}>
        <CardText type="medium" size={14} color={Color.WHITE}>
          {amount}
        </CardText>
        {disabled ? null : <Onwards />}
      </View>
    </>
  );
}

/**
 * The automatic left margin of the circle pushes the arrow to the right edge of the foot, even if
 * no marker stands to its left.
 */
const Onwards = () => (
  <View style={styles.circle}>
    <ChevronRight width={18} height={18} stroke={Color.WHITE} />
  </View>
);

/**
 * The foot is at least 24 high, like the circle, so a disabled card without an arrow keeps the
 * same spacing. The marker and its text can both shrink, so a long label is cut off and does not
 * push the arrow out. `face` repeats the radius of `card` because it is the box that clips the
 * triangle at the rounded corner.
 */
const styles = StyleSheet.create({
  card: { ...shadowObj, flex: 1, borderRadius: 12 },
  face: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 4,
    padding: 16,
    borderRadius: 12,
    overflow: 'hidden',
  },
  // This empty box looks like a triangle, because its two borders meet on the diagonal.
  triangle: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 0,
    height: 0,
    borderStyle: 'solid',
    borderRightColor: 'transparent',
    transform: [{ rotate: '180deg' }],
  },
  title: { textTransform: 'capitalize' },
  subText: { textTransform: 'lowercase' },
  foot: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
  },
  marker: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  shrinking: { flexShrink: 1 },
  circle: {
    width: 24,
    height: 24,
    marginLeft: 'auto',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'rgb(109,157,239)',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
