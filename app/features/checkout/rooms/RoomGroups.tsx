import { FImage, FText } from '@tarvilo/ui-kit';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';

/** Shows how many rooms are chosen for one adult, for two, and so on. */
export function RoomGroups({ occupancy }: { occupancy: number[] }) {
  if (occupancy.length === 0) return null;
  return (
    <View style={styles.row}>
      {Utils.countOccurrences(occupancy).map(([adults, rooms], index) => (
        <Fragment key={adults}>
          {index === 1 && <View style={styles.dot} />}
          <View
            accessible
            accessibilityRole="image"
            accessibilityLabel={`${rooms} × ${CONSTANTS.MAX_OCCUPANCY(adults)}`}
            style={styles.group}
          >
            <FText style={styles.text}>{`${rooms} ×`}</FText>
            <FImage
              source={pictures[adults]?.()}
              width={Math.min(8 * adults + 8, 32)}
              height={DP._16}
              resizeMode="contain"
            />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const pictures: Record<number, typeof ImageConst.occupancy1Icon | undefined> = {
  1: ImageConst.occupancy1Icon,
  2: ImageConst.occupancy2Icon,
  3: ImageConst.occupancy3Icon,
};

const styles = StyleSheet.create({
  // This row appears only when the price has loaded, and moves the content below it down. The
  // negative margin makes this movement smaller.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._6,
    marginTop: DP._6,
    marginBottom: -DP._6,
  },
  group: { flexDirection: 'row', alignItems: 'center', gap: DP._2 },
  text: { fontSize: DP._12, color: Color.GREY_7C },
  dot: { width: DP._4, height: DP._4, borderRadius: DP._2, backgroundColor: Color.GREY_A9 },
});
