import { Toast } from '@tarvilo/base';
import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PdpLoginCtaClicked, PdpViewOnMapClicked } from '#/core/analytics/bookingEvents';
import { LoginSheet, type SheetHandle } from '#/core/components';
import { Color, DP, Strings } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { CONSTANTS } from '#/state/property/constants';
import {
  selectAvailabilityText,
  selectMembersDiscount,
  selectMetaAddress,
  selectNearBy,
  selectPropertyAddress,
  selectPropertyFeatures,
  selectPropertyId,
  selectPropertyName,
  selectShowPriceLoader,
} from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { DescriptionShellLoader } from '../placeholders/DescriptionShellLoader';
import { PriceSection } from './PriceSection';

/** Name, address and features of the hotel, and the price of the stay. */
export function HotelDescription() {
  const availabilityText = useAppSelector(selectAvailabilityText);
  const propertyName = useAppSelector(selectPropertyName);
  return (
    <View style={styles.card}>
      <View style={styles.content}>
        {!!availabilityText && (
          <View style={styles.line}>
            <Glyph name="fire" size={16} color={Color.LIGHT_RED} />
            <FText weight={700} style={styles.scarcity}>
              {availabilityText}
            </FText>
          </View>
        )}
        <FText role="heading" aria-level={1} weight={700} style={styles.name}>
          {propertyName}
        </FText>
        <Address />
        <Landmark />
        <View style={styles.offer}>
          <Features />
          <PriceSection />
        </View>
      </View>
      <SignInStrip />
    </View>
  );
}

function Address() {
  const propertyId = useAppSelector(selectPropertyId);
  const addressLine = useAppSelector(selectPropertyAddress)?.addressLine;
  const openersAddress = useAppSelector(selectMetaAddress);
  const address = addressLine ?? openersAddress;
  if (!address) return null;

  function openMap() {
    NavigationService.navigate(SCREENS.HOTEL_MAP, {});
    PdpViewOnMapClicked({ action: 'View on Map Clicked', label: 'View on Map', PID: propertyId });
  }

  return (
    <View style={styles.line}>
      <Glyph name="map-marker-outline" size={16} color={Color.GREY_7C} style={styles.sign} />
      <FText style={styles.detail}>
        {`${address} - `}
        <FText role="link" weight={700} onPress={openMap} style={styles.link}>
          {CONSTANTS.VIEW_ON_MAP}
        </FText>
      </FText>
    </View>
  );
}

function Landmark() {
  const landmark = useAppSelector(selectNearBy)?.landmark;
  if (!landmark) return null;

  const { NOTE } = Strings.HOTEL_MAP_SCREEN;
  const explain = () => Toast.show(`${NOTE}: ${CONSTANTS.DRIVING_DISTANCE_VARY}`);

  return (
    <FTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      hitSlop={4}
      onPress={explain}
      style={styles.line}
    >
      <Glyph name="compass-outline" size={16} color={Color.GREY_7C} style={styles.sign} />
      <FText style={[styles.detail, styles.landmark]}>{landmark}</FText>
      <Glyph name="information-outline" size={14} color={Color.LINK} style={styles.sign} />
    </FTouchableOpacity>
  );
}

function Features() {
  const features = useAppSelector(selectPropertyFeatures);
  const isPricing = useAppSelector(selectShowPriceLoader);
  if (isPricing && !features) return <DescriptionShellLoader />;
  return (
    // `collapsable={false}` makes screen readers on phones read all features before the price.
    <View collapsable={false} style={styles.features}>
      {features?.map(({ name }) => (
        <View key={name} style={styles.line}>
          <Glyph name="check" size={16} color={Color.GREEN_1A} />
          <FText style={styles.detail}>{name}</FText>
        </View>
      ))}
    </View>
  );
}

function SignInStrip() {
  const sheet = useRef<SheetHandle>(null);
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const discount = useAppSelector(selectMembersDiscount);
  const propertyId = useAppSelector(selectPropertyId);

  function signIn() {
    PdpLoginCtaClicked({ action: 'Login CTA Clicked', label: propertyId });
    sheet.current?.present();
  }

  return (
    <>
      {!isLoggedIn && !!discount && (
        <FTouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.7}
          onPress={signIn}
          style={styles.strip}
        >
          <FText style={styles.stripText}>
            <FText weight={700} style={styles.link}>
              {CONSTANTS.LOGIN}
            </FText>
            {CONSTANTS.TO_GET_EXTRA}
            <FText weight={700} style={styles.stripText}>
              {discount + CONSTANTS.PERCENT_OFF}
            </FText>
          </FText>
        </FTouchableOpacity>
      )}
      <LoginSheet
        ref={sheet}
        title={CONSTANTS.LOGIN_FOR_LOWEST_PRICES}
        subTitle={CONSTANTS.ALSO_UNLOCK_EXCLUSIVE_OFFERS}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    borderBottomLeftRadius: DP._12,
    borderBottomRightRadius: DP._12,
    backgroundColor: Color.WHITE,
  },
  content: { gap: DP._8, padding: DP._16 },
  line: { flexDirection: 'row', gap: DP._6 },
  // Aligns the icon with the first line of a longer text.
  sign: { marginTop: DP._2 },
  scarcity: { fontSize: DP._13, color: Color.LIGHT_RED },
  name: { fontSize: DP._18, lineHeight: DP._24, color: Color.DARK_BLUE_GREY },
  detail: { flexShrink: 1, fontSize: DP._13, lineHeight: DP._18, color: Color.GREY_7C },
  landmark: { color: Color.DARK_BLUE_GREY },
  link: { fontSize: DP._13, color: Color.LINK },
  offer: { flexDirection: 'row', justifyContent: 'space-between', gap: DP._16, marginTop: DP._4 },
  features: { flexShrink: 1, gap: DP._6 },
  strip: {
    paddingVertical: DP._10,
    paddingHorizontal: DP._16,
    borderBottomLeftRadius: DP._12,
    borderBottomRightRadius: DP._12,
    backgroundColor: Color.PALE_YELLOW,
  },
  stripText: { fontSize: DP._13 },
});
