import { type ComponentType, type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FBottomSheet, LoadingSpinner, type SheetHandle } from '#/core/components';
import { DP } from '#/core/constants';
import { PDPBottomSheetType } from '#/state/property/constants';
import { updatePDPSheet } from '#/state/property/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { PriceBreakUpSheet, RoomSelectSheet } from '../../checkout';
import { AboutHotelSheet } from './AboutHotelSheet';
import { AmenitiesSheet } from './AmenitiesSheet';
import { HotelPolicySheet } from './HotelPolicySheet';

const { ABOUT_HOTEL, ADD_ROOMS, AMENITIES, HOTEL_POLICY, NONE, PRICE_BREAKUP } = PDPBottomSheetType;

type Body = ComponentType<{ placeholder?: ReactNode }>;

const bodies: Partial<Record<PDPBottomSheetType, Body>> = {
  [AMENITIES]: AmenitiesSheet,
  [HOTEL_POLICY]: HotelPolicySheet,
  [ABOUT_HOTEL]: AboutHotelSheet,
  [ADD_ROOMS]: RoomSelectSheet,
  [PRICE_BREAKUP]: PriceBreakUpSheet,
};

/** The only sheet of the page. To open it, set `customPDPSheet` in the store. */
export function CustomPDPSheet() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const { open, type } = useAppSelector(({ pdpReducer }) => pdpReducer.uiState.customPDPSheet);

  useEffect(() => {
    if (open) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [open]);

  if (type === NONE) return null;

  const Body = bodies[type];
  const reset = () => dispatch(updatePDPSheet({ type: NONE, open: false }));

  return (
    <FBottomSheet ref={sheet} onDismiss={reset}>
      <View style={[styles.content, { paddingBottom: bottom || DP._24 }]}>
        {Body && <Body placeholder={<Waiting />} />}
      </View>
    </FBottomSheet>
  );
}

const Waiting = () => (
  <View style={styles.waiting}>
    <LoadingSpinner />
  </View>
);

const styles = StyleSheet.create({
  content: { maxHeight: DP.match_height * 0.7, paddingHorizontal: DP._16 },
  waiting: { justifyContent: 'center', height: DP._160 },
});
