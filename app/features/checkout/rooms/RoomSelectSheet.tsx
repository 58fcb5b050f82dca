import { Button, FText } from '@tarvilo/ui-kit';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { RoomSelectEvent } from '#/core/analytics/bookingEvents';
import { getArrowKeys } from '#/core/components/choiceKeys';
import { Color, DP } from '#/core/constants';
import { CONSTANTS, PDPBottomSheetType } from '#/state/property/constants';
import { selectPropertyId, selectRoomTypeMeta, selectRoomUpdate } from '#/state/property/selectors';
import { updatePDPSheet, updateRoomData } from '#/state/property/slice';
import { useAppSelector, useAppStore } from '#/state/store/hooks';
import { BookingOption } from './BookingOption';
import { canAddRoom } from './roomLimits';

const arrowKeys = getArrowKeys({ ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 });

/** Asks for the number of adults in the new room. */
export default function RoomSelectSheet() {
  const { dispatch, getState } = useAppStore();
  const edited = useAppSelector(selectRoomUpdate);
  const { maxOccupancyOnRoom, occupancy, prices, ratePlan, rooms, roomTypeId } = edited;
  const [adults, setAdults] = useState(1);

  function addRoom() {
    const state = getState();
    if (!canAddRoom(occupancy.length, rooms, state)) return;
    dispatch(updateRoomData([...occupancy, adults]));
    const roomType = selectRoomTypeMeta(state)?.[`room_${roomTypeId}`];
    const plan = roomType?.ratePlans.find(({ ratePlanCode }) => ratePlanCode === ratePlan);
    RoomSelectEvent({
      action: 'ADD ROOM',
      label: 'ADD ROOM',
      PID: selectPropertyId(state),
      rate_plan_name: plan?.description ?? ratePlan,
      number_of_adults: adults,
      room_name: roomType?.roomTypeTitle ?? roomTypeId,
    });
    dispatch(updatePDPSheet({ type: PDPBottomSheetType.ADD_ROOMS, open: false }));
  }

  return (
    <>
      <FText role="heading" weight={700} style={styles.title}>
        Select price
      </FText>
      <ScrollView
        accessibilityRole="radiogroup"
        {...arrowKeys}
        style={styles.list}
        contentContainerStyle={styles.options}
      >
        {Object.values(prices)
          .slice(0, maxOccupancyOnRoom)
          .map((price, index) => (
            <BookingOption
              key={index}
              adults={index + 1}
              price={price}
              isChosen={adults === index + 1}
              onPress={() => setAdults(index + 1)}
            />
          ))}
      </ScrollView>
      <Button textFont="bold" onPress={addRoom} style={styles.button}>
        {CONSTANTS.ADD_ROOM}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: DP._12, fontSize: DP._16, color: Color.DARK_BLUE_GREY },
  // Browsers draw a ring around the focused option. Without this padding, the list would cut off
  // the ring.
  list: { flexGrow: 0, flexShrink: 1, margin: -DP._4 },
  options: { padding: DP._4 },
  button: { marginTop: DP._8 },
});
