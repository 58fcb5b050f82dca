import { FImage, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';
import { useOwnRoute } from '#/core/navigation/useOwnRoute';
import { resetSelectedBooking } from '#/state/booking/slice';
import { useAppDispatch } from '#/state/store/hooks';

/** The hotel's picture at the top of the page, darkened so that white icons are visible. */
export function PictureBand({ image }: { image?: string }) {
  return (
    <View style={styles.band}>
      {!!image && <FImage source={{ uri: image }} resizeMode="cover" style={styles.picture} />}
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
    </View>
  );
}

export function BackArrow() {
  const leave = useLeave();
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Go back"
      activeOpacity={0.6}
      hitSlop={DP._10}
      onPress={leave}
      style={styles.arrow}
    >
      <Glyph name="keyboard-backspace" size={DP._35} color={Color.WHITE} />
    </FTouchableOpacity>
  );
}

/** Returns a function that closes the page and clears the selected booking. */
export function useLeave() {
  const dispatch = useAppDispatch();
  // `close` closes only this page. If the guest pressed twice, `goBack` would also close the list
  // below this page.
  const { close } = useOwnRoute();
  return () => {
    dispatch(resetSelectedBooking());
    close();
  };
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: DP._227,
    overflow: 'hidden',
    backgroundColor: Color.GREY_7C,
  },
  // The picture is moved up, because its upper half is mostly sky, and a card covers its lower
  // half.
  picture: { ...StyleSheet.absoluteFill, top: -DP._60 },
  shade: { backgroundColor: Color.BLACK_50 },
  arrow: { alignSelf: 'flex-start', marginTop: DP._12, marginLeft: DP._16 },
});
