import { FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { PartBoundary } from '#/core/components';
import { Announcement } from '#/core/components/Announcement';
import { Color, DP, ImageConst, Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';
import {
  selectInitialHotelRoomShowOnPDP,
  selectRoomTypeMeta,
  selectTotalRoomCount,
} from '#/state/property/selectors';
import { updateInitRoomShow } from '#/state/property/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { RoomType } from './RoomType';

/** The rooms of a hotel. Here the guest chooses how many they need, and for how many adults. */
export default function RoomsSection() {
  const dispatch = useAppDispatch();
  const roomTypes = Object.entries(useAppSelector(selectRoomTypeMeta) ?? {});
  const shownCount = useAppSelector(selectInitialHotelRoomShowOnPDP);
  /** Undefined until the first price has loaded. */
  const chosenCount = useAppSelector(selectTotalRoomCount);
  return (
    <View style={styles.section}>
      <FText role="heading" weight={700} style={styles.heading}>
        {CONSTANTS.SELECT_ROOM}
      </FText>
      {chosenCount !== undefined && (
        <Announcement
          text={chosenCount > 0 ? Utils.getPluralText(chosenCount, 'room', false, true) : ''}
        />
      )}
      {roomTypes.slice(0, shownCount).map(([key, roomType]) => (
        <PartBoundary key={key} of={roomType}>
          <RoomType roomType={roomType} />
        </PartBoundary>
      ))}
      {shownCount < roomTypes.length && (
        <FTouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.6}
          onPress={() => dispatch(updateInitRoomShow(roomTypes.length))}
          style={styles.showAll}
        >
          <FText weight={500} style={styles.showAllText}>
            {CONSTANTS.SHOW_ALL_ROOM_TYPE(false)}
          </FText>
          <FImage source={ImageConst.chevronDoubleDown()} width={DP._20} height={DP._20} />
        </FTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: DP._8, marginTop: DP._8 },
  heading: {
    paddingTop: DP._8,
    paddingHorizontal: DP._16,
    fontSize: DP._16,
    color: Color.DARK_BLUE_GREY,
  },
  showAll: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DP._6,
    paddingVertical: DP._14,
    backgroundColor: Color.WHITE,
  },
  showAllText: { color: Color.LINK },
});
