import { DateFormat, date } from '@tarvilo/base';
import { FImage, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { DotLoader } from '#/core/components';
import { Color, DP, ImageConst, Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';
import {
  selectAvailable,
  selectDirectLanding,
  selectPriceMsg,
  selectShowPriceLoader,
  selectSoldOut,
  selectTotalMarkupPrice,
  selectTotalRooms,
} from '#/state/property/selectors';
import { selectStay } from '#/state/property/stay';
import { useAppSelector } from '#/state/store/hooks';

/** Logos of the sites through which guests find hotels. */
const partnerLogos: Record<string, (() => number) | undefined> = {
  GHA: ImageConst.googleLogo,
  TRIVAGO: ImageConst.trivago,
  TA: ImageConst.ta,
};

/** The price of the stay, or why there is none. */
export function PriceSection() {
  const price = useAppSelector(selectTotalMarkupPrice) ?? 0;
  const isPricing = useAppSelector(selectShowPriceLoader);
  const soldOut = useAppSelector(selectSoldOut);
  const available = useAppSelector(selectAvailable);
  const totalRooms = useAppSelector(selectTotalRooms) ?? 0;
  const priceMsg = useAppSelector(selectPriceMsg);
  const hasPartner = !!useAppSelector(selectDirectLanding)?.source;

  if (price < 0 || isPricing) {
    return (
      <View
        accessibilityLiveRegion="polite"
        style={[styles.section, styles.yielding, hasPartner && styles.belowPartner]}
      >
        <View style={styles.loader}>
          <DotLoader color={Color.THEME_BLUE} />
        </View>
        <FText style={[styles.note, styles.right]}>{CONSTANTS.LOADING_TEXT}</FText>
      </View>
    );
  }

  // The price failed to load, and the page shows the error. Don't say that no room is free.
  if (available === undefined) return null;

  if (soldOut || !available) {
    return (
      <View style={[styles.section, styles.yielding]}>
        <FText weight={700} style={[styles.main, styles.right, soldOut && styles.soldOut]}>
          {soldOut ? CONSTANTS.SOLD_OUT : getRoomsLeftMessage(totalRooms)}
        </FText>
        <UnavailableDay />
      </View>
    );
  }

  return (
    <View style={styles.section}>
      <Partner />
      <FText weight={700} style={styles.main}>
        {CONSTANTS.RUPEE + Utils.convertPriceToLocaleString(Math.ceil(price))}
      </FText>
      <FText style={styles.note}>{priceMsg}</FText>
    </View>
  );
}

const getRoomsLeftMessage = (count: number) => `${count} ROOM${count > 1 ? 'S' : ''} LEFT`;

function UnavailableDay() {
  const checkIn = useAppSelector((state) => selectStay(state).checkIn);
  const day = date(checkIn, DateFormat.API_FORMAT).format(DateFormat.DD_MMM);
  return <FText style={[styles.day, styles.right]}>{`Unavailable for ${day}`}</FText>;
}

function Partner() {
  const source = useAppSelector(selectDirectLanding)?.source;
  if (!source) return null;
  const logo = partnerLogos[source.toUpperCase()];
  return (
    <View style={styles.partner}>
      <FText style={styles.note}>{CONSTANTS.AS_SEEN_ON}</FText>
      {logo && <FImage source={logo()} resizeMode="contain" style={styles.logo} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { flexShrink: 0, alignItems: 'flex-end', justifyContent: 'flex-end', gap: DP._4 },
  // The text that replaces the price may wrap, so that the features beside it have enough space.
  yielding: { flexShrink: 1 },
  right: { textAlign: 'right' },
  main: { fontSize: DP._20, lineHeight: DP._24, color: Color.THEME_BLUE },
  // The loader is as high as the partner and the price, so that nothing moves when they appear.
  loader: { height: DP._24, justifyContent: 'center' },
  belowPartner: { paddingTop: DP._24 },
  soldOut: { color: Color.REDDISH },
  note: { fontSize: DP._12, color: Color.GREY_7C },
  day: { fontSize: DP._14, color: Color.GREY_7C },
  partner: { flexDirection: 'row', alignItems: 'center', gap: DP._4 },
  logo: { width: 60, height: DP._20 },
});
