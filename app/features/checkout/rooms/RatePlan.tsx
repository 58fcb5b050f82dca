import { Toast } from '@tarvilo/base';
import { FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { RoomSelectEvent } from '#/core/analytics/bookingEvents';
import { DotLoader } from '#/core/components';
import { Color, DP } from '#/core/constants';
import { CONSTANTS, PDPBottomSheetType } from '#/state/property/constants';
import {
  selectPropertyId,
  selectRoomUpdate,
  selectShowPriceLoader,
  selectTotalOccupancy,
} from '#/state/property/selectors';
import { selectRooms, updatePDPSheet, updateRoomData } from '#/state/property/slice';
import { selectIsPriceOutdated } from '#/state/property/stay';
import { type RatePlan as RatePlanRecord, type RoomType } from '#/state/property/types';
import { useAppSelector, useAppStore } from '#/state/store/hooks';
import { rupees } from '../rupees';
import { AddButton } from './AddButton';
import { Features } from './Features';
import { RoomGroups } from './RoomGroups';
import { canAddRoom } from './roomLimits';

interface RatePlanProps {
  roomType: RoomType;
  ratePlan: RatePlanRecord;
}

/** One rate plan of a room type, and the rooms that the guest has chosen with it. */
export function RatePlan({ roomType, ratePlan }: RatePlanProps) {
  const { dispatch, getState } = useAppStore();
  const { roomTypeId, roomTypeTitle, maxOccupancy = 0, rooms = 0 } = roomType;
  const { description, details, occupancy = [], ratePlanCode } = ratePlan;
  const { nonRefundableTextKey: termsKey, nonRefundableTextValue: terms } = ratePlan;

  const isPricing = useAppSelector(selectShowPriceLoader);
  const edited = useAppSelector(selectRoomUpdate);
  const isEdited = edited.ratePlan === ratePlanCode && edited.roomTypeId === roomTypeId;

  const edit = () =>
    dispatch(
      selectRooms({
        roomTypeId,
        ratePlan: ratePlanCode,
        occupancy,
        rooms,
        prices: ratePlan.sumPriceDetails ?? {},
        maxOccupancy,
      }),
    );

  function addRoom() {
    const chosen = roomType.ratePlans.flatMap((plan) => plan.occupancy ?? []);
    if (!canAddRoom(chosen.length, rooms, getState())) return;
    edit();
    dispatch(updatePDPSheet({ type: PDPBottomSheetType.ADD_ROOMS, open: true }));
  }

  function removeRoom() {
    const adults = occupancy.at(-1) ?? 0;
    edit();
    if (occupancy.length === 1 && (selectTotalOccupancy(getState()) ?? 0) - adults < 1) {
      Toast.show('Please select at least one room', true);
    }
    dispatch(updateRoomData(occupancy.slice(0, -1)));
    RoomSelectEvent({
      action: 'REMOVE ROOM',
      label: 'REMOVE ROOM',
      PID: selectPropertyId(getState()),
      rate_plan_name: description,
      number_of_adults: adults,
      room_name: roomTypeTitle,
    });
  }

  return (
    <View style={styles.row}>
      {/* `collapsable={false}` makes screen readers on phones read all terms before the price. */}
      <View collapsable={false} style={styles.terms}>
        <FText weight={500}>{description}</FText>
        {!!termsKey && !!terms && (
          <FText style={styles.term}>
            {`${termsKey}: `}
            <FText style={[styles.term, styles.termValue]}>{terms}</FText>
          </FText>
        )}
        <Features features={details} style={styles.features} />
      </View>
      <View style={styles.choice}>
        <Price ratePlan={ratePlan} />
        <FText style={styles.perNight}>{CONSTANTS.PER_NIGHT}</FText>
        <AddButton
          name={[roomTypeTitle, description].filter(Boolean).join(', ')}
          count={occupancy.length}
          isLoading={isPricing && isEdited}
          onAdd={isPricing ? undefined : addRoom}
          onRemove={isPricing ? undefined : removeRoom}
        />
        <RoomGroups occupancy={occupancy} />
      </View>
    </View>
  );
}

/** The price for one adult, and the usual price. */
function Price({
  ratePlan: { sumPriceDetails, sumRackPriceDetails },
}: {
  ratePlan: RatePlanRecord;
}) {
  const price = sumPriceDetails?.[1];
  const usualPrice = sumRackPriceDetails?.[1];
  const isPricing = useAppSelector(selectShowPriceLoader);
  const isOutdated = useAppSelector(selectIsPriceOutdated);
  if (isOutdated || (!price && isPricing)) {
    return (
      <View style={styles.loader}>
        <DotLoader size={DP._8} color={Color.GREY_A9} />
      </View>
    );
  }
  return (
    <>
      {!!usualPrice && (
        <FText accessibilityLabel={`instead of ${rupees(usualPrice)}`} style={styles.usualPrice}>
          {rupees(usualPrice)}
        </FText>
      )}
      <FText weight={700} style={styles.price}>
        {rupees(price)}
      </FText>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: DP._12, paddingVertical: DP._16 },
  terms: { flex: 1, gap: DP._6 },
  term: { fontSize: DP._12, color: Color.GREY_7C },
  termValue: { color: Color.DARK_SEAFOAM },
  features: { gap: DP._6 },
  choice: { alignItems: 'flex-end' },
  // The loader is as high as both prices together, so that nothing moves when the prices appear.
  loader: { height: DP._40, justifyContent: 'center' },
  usualPrice: {
    fontSize: DP._12,
    lineHeight: DP._16,
    color: Color.GREY_A9,
    textDecorationLine: 'line-through',
  },
  price: { fontSize: DP._20, lineHeight: DP._24, color: Color.DARK_BLUE_GREY },
  perNight: { marginBottom: DP._10, fontSize: DP._12, color: Color.GREY_7C },
});
