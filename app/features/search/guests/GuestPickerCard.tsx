import { Button, FImage, FText } from '@tarvilo/ui-kit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getArrowKeys, getTabStop } from '#/core/components/choiceKeys';
import { Color, DP, ImageConst, Strings, Utils } from '#/core/constants';
import { MAX_GUESTS } from '#/state/search/stay';

interface GuestPickerCardProps {
  valueToBeShown?: number | null;
  onSelectGuest: (guests: number) => void;
}

const { GUEST } = Strings.CALENDAR.SEARCH_CARD;
const { HOW_MANY_GUESTS_STAY, SELECT_GUESTS } = Strings.CALENDAR;

const counts = Array.from({ length: MAX_GUESTS }, (_, index) => index + 1);
const arrowKeys = getArrowKeys({ ArrowLeft: -1, ArrowRight: 1 });

/** One picture for each number of guests up to six, and one for all larger groups. */
const pictures = [
  ImageConst.guest1,
  ImageConst.guest2,
  ImageConst.guest3,
  ImageConst.guest4,
  ImageConst.guest5,
  ImageConst.guest6,
  ImageConst.guest7,
];

export function GuestPickerCard({ valueToBeShown, onSelectGuest }: GuestPickerCardProps) {
  const [selected, setSelected] = useState(valueToBeShown || 1);
  const row = useRef<ScrollView>(null);
  const { width } = useWindowDimensions();
  const rowWidth = width - 2 * MARGIN;
  // Only half of the last number is visible, so that the guest sees that the row goes on.
  const pitch = rowWidth / (Math.floor(rowWidth / (CIRCLE + DP._5)) + 0.5);
  const { bottom } = useSafeAreaInsets();

  /** Scrolls the number to the middle, so that its neighbours are visible too. */
  function reveal(count: number) {
    const middle = (rowWidth - CIRCLE) / 2;
    if (count <= counts.length) row.current?.scrollTo({ x: (count - 1) * pitch - middle });
  }

  const revealSelected = useEffectEvent(() => {
    console.log('Guests', selected - 1);
    reveal(selected);
  });
  useEffect(() => {
    // Wait until the sheet is open, so that the guest sees the row move and knows that it scrolls.
    const timer = setTimeout(() => revealSelected(), 500);
    return () => clearTimeout(timer);
  }, []);

  function choose(count: number) {
    setSelected(count);
    reveal(count);
  }

  return (
    <View style={[styles.card, { paddingBottom: DP._20 + bottom }]}>
      <Party guests={selected} />
      <FText
        role="heading"
        weight={500}
        testID={Utils.tID('label-howManyGuestsStay')}
        style={styles.title}
      >
        {HOW_MANY_GUESTS_STAY}
      </FText>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        overScrollMode="never"
        style={styles.row}
        contentContainerStyle={[styles.counts, { gap: pitch - CIRCLE }]}
        {...arrowKeys}
      >
        {counts.map((count) => {
          const isSelected = count === selected;
          return (
            <Pressable
              key={count}
              testID={Utils.tID(`button-guest-${count}`)}
              accessibilityRole="button"
              accessibilityLabel={Utils.getPluralText(count, GUEST, false, true)}
              accessibilityState={{ selected: isSelected }}
              aria-pressed={isSelected}
              onPress={() => choose(count)}
              style={[styles.count, isSelected && styles.selected]}
              {...getTabStop(count === Math.min(selected, counts.length))}
            >
              <FText
                testID={Utils.tID(`label-guest-${count}`)}
                style={[styles.number, isSelected && styles.selectedNumber]}
              >
                {count}
              </FText>
            </Pressable>
          );
        })}
      </ScrollView>
      <Button
        testID={Utils.tID('button-selectGuest')}
        onPress={() => onSelectGuest(selected)}
        style={styles.button}
      >
        <FText weight={700} testID={Utils.tID('label-selectGuest')}>
          {SELECT_GUESTS}
        </FText>
      </Button>
    </View>
  );
}

/** Loads all pictures at once. Otherwise, on a slow connection, a choice would show a gap. */
function Party({ guests }: { guests: number }) {
  const shown = Math.min(guests, pictures.length) - 1;
  const window = useWindowDimensions();
  // The picture is square. In a low window, it takes only half of the height.
  const height = Math.min(window.width - 2 * (MARGIN + DP._20), window.height / 2);
  return (
    <View testID={Utils.tID(`image-guest${guests}`)} style={[styles.picture, { height }]}>
      {pictures.map((getPicture, index) => (
        <FImage
          key={index}
          source={getPicture()}
          resizeMode="contain"
          style={[StyleSheet.absoluteFill, index !== shown && styles.hidden]}
        />
      ))}
    </View>
  );
}

const MARGIN = DP._16;
const CIRCLE = DP._40;

const styles = StyleSheet.create({
  card: { paddingHorizontal: MARGIN },
  picture: { margin: DP._20 },
  hidden: { opacity: 0 },
  title: { textAlign: 'center', fontSize: DP._16 },
  // The row is higher than its numbers, because it would otherwise cut off the browser's focus
  // ring.
  row: { height: CIRCLE + DP._8, marginTop: DP._20, marginBottom: -DP._4, marginLeft: -DP._4 },
  counts: { padding: DP._4, paddingRight: DP._32 },
  count: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { backgroundColor: Color.THEME_BLUE },
  number: { fontSize: DP._14, color: Color.BLACK, opacity: 0.87 },
  selectedNumber: { color: Color.WHITE, opacity: 1 },
  button: {
    minHeight: DP._44,
    marginTop: DP._16,
    borderRadius: DP._22,
    backgroundColor: Color.LIGHT_GOLD,
  },
});
