/*
 * Draws a horizontal strip of passenger chips, each with a name, the current choice and, if
 * something is chosen, a button that removes it. The caller owns the selection, and presses only
 * report the passenger's id through `onClick`. When the active passenger or a shown choice
 * changes, an effect scrolls the strip to the active chip.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { cardRole } from '../../corporate/cardRole';
import { CardText } from '../../corporate/CardText';
import { OutOfPolicyTag } from '../../corporate/OutOfPolicyTag';
import { SheetScrollView } from '../../corporate/sheetLists';
import { TrashButton } from '../../corporate/TrashButton';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { type SelectablePassenger } from '../types';

/**
 * The styles and the scroll position both use this width and the gap below. Change them here,
 * otherwise the strip would scroll to the wrong place.
 */
const CHIP_WIDTH = 150;
const GAP = 8;

interface TravellerSelectionProps {
  travellersInfo: SelectablePassenger[];
  /** `isRemoval` is true if the user wants to remove the passenger's choice. */
  onClick: (passengerId: string, isRemoval?: true) => void;
  /** All chips have this test id. */
  testId?: string;
}

/** Shows the passengers side by side, and scrolls to the active passenger. */
export function TravellerSelection({ travellersInfo, onClick, testId }: TravellerSelectionProps) {
  const strip = useRef<ScrollView>(null);
  const passengers = entriesOf(travellersInfo);
  // If several passengers are selected, the first one is the target. If none is, the result is -1
  // and the strip does not scroll.
  const active = passengers.findIndex(({ isSelected }) => isSelected);
  // Effects compare their dependencies by identity, so a new array would trigger a scroll in each
  // render. Equal contents give an equal text, which does not.
  const choices = JSON.stringify(
    passengers.map(({ info, infoText, price }) => [info, infoText, price]),
  );

  // Scroll to the active passenger after each choice. Do not scroll when the app only re-renders,
  // for example for a countdown, because the user may have scrolled to another passenger.
  useEffect(() => {
    if (active < 0) return;
    // For index 2 this is 2 * (150 + 8) = 316. The strip's padding of 16 is not added, so the chip
    // stops 16 from the edge, unless the strip ends earlier.
    const x = active * (CHIP_WIDTH + GAP);
    // The scroll runs in a later task, after this effect has returned. The strip may be gone by
    // then, hence the `?.`.
    const timer = setTimeout(() => strip.current?.scrollTo({ x, animated: true }));
    // Cancels a scroll that is still waiting if the target changes or the strip unmounts.
    return () => clearTimeout(timer);
  }, [active, choices]);

  return (
    <SheetScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
      contentContainerStyle={styles.strip}
    >
      {passengers.map((passenger, index) => (
        <Chip key={index} passenger={passenger} onClick={onClick} testId={testId} />
      ))}
    </SheetScrollView>
  );
}

interface ChipProps extends Omit<TravellerSelectionProps, 'travellersInfo'> {
  passenger: SelectablePassenger;
}

function Chip({ passenger, onClick, testId }: ChipProps) {
  const { passengerId, fullName, isSelected, isOutOfPolicy, info, infoText } = passenger;
  // `price` does not count, so a passenger with only a price gets no remove button.
  const canBeRemoved = Boolean(info || infoText);
  return (
    <FTouchableOpacity
      testID={testId}
      {...cardRole(canBeRemoved, 'radio')}
      aria-checked={Boolean(isSelected)}
      onPress={() => onClick(passengerId)}
      style={[styles.chip, isSelected && styles.active]}
    >
      <View style={styles.lines}>
        <CardText size={14} numberOfLines={1}>
          {fullName}
        </CardText>
        <Choice passenger={passenger} />
        {isOutOfPolicy ? <OutOfPolicyTag /> : null}
      </View>
      {canBeRemoved ? (
        <TrashButton
          entry={fullName}
          ring={Color.VERY_LIGHT_PINK_3}
          hitSlop={4}
          onPress={() => onClick(passengerId, true)}
        />
      ) : null}
    </FTouchableOpacity>
  );
}

function Choice({
  passenger: { info, infoText, placeholder, price },
}: Pick<ChipProps, 'passenger'>) {
  // Here an empty `info` differs from a missing one: with an `infoText`, null counts as chosen,
  // but an empty text does not.
  const isChosen = Boolean(info || (info == null && infoText));
  // `infoText` empties the left text and appears on the right, unless a price takes its place
  // there. With `info` "12A", a price of "300" and no `infoText`, the row reads "12A", divider,
  // "300".
  return (
    <View style={styles.choice}>
      <CardText
        numberOfLines={1}
        color={info || infoText ? Color.BLACK : Color.GREYISH_PURPLE}
        style={styles.shrinks}
      >
        {infoText ? '' : info || placeholder}
      </CardText>
      {price ? <View style={styles.divider} /> : null}
      {price || infoText ? (
        <CardText
          type="medium"
          numberOfLines={1}
          color={isChosen ? Color.BLACK : Color.GREYISH_PURPLE}
          style={styles.shrinks}
        >
          {price ?? infoText}
        </CardText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // The list must not shrink when the content below it needs room, otherwise its chips would be cut
  // off.
  scroller: { flexGrow: 0, flexShrink: 0 },
  strip: { gap: GAP, paddingHorizontal: 16 },
  chip: {
    width: CHIP_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Color.LIGHT_PERIWINKLE,
    backgroundColor: Color.WHITE,
  },
  active: { borderColor: Color.DODGER_BLUE, backgroundColor: Color.ALICE_BLUE },
  lines: { flex: 1, gap: 4 },
  choice: { flexDirection: 'row', alignItems: 'center', minHeight: 16 },
  shrinks: { flexShrink: 1 },
  divider: { width: 1, height: 10, marginHorizontal: 6, backgroundColor: Color.GREY_9 },
});
