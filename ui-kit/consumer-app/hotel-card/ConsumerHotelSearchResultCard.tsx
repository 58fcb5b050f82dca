/*
 * Draws one search result as a card: pictures with rating and tag on top, then name, location,
 * price and messages, and a login strip for guests who are not logged in. The raw record passes
 * through readHotel first, and the parts get their values from that result, while the ID and the
 * sold-out flags come straight from the record. A sold-out hotel leaves early through
 * HotelSoldOutCard, which gets the same gallery as a function. The set of preloaded records
 * belongs to the module, so it outlives each mounted card.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { HotelImageGallery } from '../../images/HotelImageGallery';
import { type FImageProps } from '../../images/types';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { DP } from '../../theme/dp';
import { tID } from '../../utils';
import { type HotelSearchResult } from '../types';
import { cardBox } from './cardBox';
import { HotelAdmissionInfo } from './HotelAdmissionInfo';
import { HotelSoldOutCard } from './HotelSoldOutCard';
import { LocationDetails } from './LocationDetails';
import { MembersStrip } from './MembersStrip';
import { PersuasionLine } from './PersuasionLine';
import { PersuasionTag } from './PersuasionTag';
import { PictureArea } from './PictureArea';
import { PointsMessage } from './PointsMessage';
import { PriceBlock } from './PriceBlock';
import { readHotel, type ShownHotel } from './readHotel';

const hotelPlaceholder = require('../../assets/images/hotel-image-placeholder.svg');

/**
 * Width of each picture if a hotel has several. The guest also sees a part of the next picture, and
 * so knows that there are more.
 */
export const IMAGE_WIDTH = Math.round(DP.match_width * 0.7);

const galleryHeight = 128;
/**
 * Handed to the gallery as its estimated size: 344 by 128 for a match_width of 360. The picture
 * styles use the same height, so change it only in galleryHeight.
 */
const gallerySize = { height: galleryHeight, width: DP.match_width - 16 };

/**
 * Hotels whose pictures have all been preloaded. This set stores them, because the records of the
 * hotels are read-only.
 */
const preloaded = new WeakSet<HotelSearchResult>();

interface HotelCardProps {
  data: HotelSearchResult;
  onPress?: () => void;
  /**
   * Query string for the size of the pictures. The card adds it to every picture URL but
   * `imageUrl`.
   */
  imageDimension?: string;
  formattedCheckinDate?: string;
  /**
   * Receives the hotel's brandType. Without this function the persuasion line cannot be pressed.
   */
  toggleBrandModal?: (brandType: string) => void;
  runOnGalleryScroll?: () => void;
  placeHolderImage?: FImageProps['defaultSource'];
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Undefined counts as logged out, so a discount is then enough to show the login strip.
   */
  isLoggedIn?: boolean;
  /** Discount for members in per cent, in addition to all other discounts. */
  membersDiscount?: number;
  loginPressed?: PressHandler;
}

export function ConsumerHotelSearchResultCard({
  data,
  onPress,
  imageDimension = '',
  formattedCheckinDate,
  toggleBrandModal,
  runOnGalleryScroll,
  placeHolderImage = hotelPlaceholder,
  containerStyle,
  isLoggedIn,
  membersDiscount,
  loginPressed,
}: HotelCardProps) {
  // Read optional fields from this result and not from the record, where they may be null, empty
  // or of the wrong shape.
  const hotel = readHotel(data);
  const { name, rating, admissionInfo, pointsMsg, primaryPersuasion } = hotel;

  // Both layouts call this function, so they share one gallery with the same handlers. The lookup
  // in the preloaded set compares objects, so a copy of the record with equal values counts as not
  // yet preloaded. Adding a record causes no render; the next render reads the new state.
  const renderImageGallery = () => {
    const pictures = picturesOf(hotel, imageDimension);
    return (
      <HotelImageGallery
        id={data.id}
        hotelName={name}
        hotelImages={pictures}
        imageWidth={IMAGE_WIDTH}
        imageStyle={pictures.length < 2 ? styles.onlyPicture : styles.picture}
        estimatedListSize={gallerySize}
        placeHolderImage={placeHolderImage}
        greyedOut={data.soldOut}
        onPress={onPress}
        ispreloadComplete={preloaded.has(data)}
        onPreloadComplete={() => preloaded.add(data)}
        runOnGalleryScroll={runOnGalleryScroll}
      />
    );
  };

  // Returns before the tag, the price and the login strip, so none of them can appear for a
  // sold-out hotel.
  if (data.soldOut) {
    return (
      <HotelSoldOutCard
        renderImageGallery={renderImageGallery}
        hotelName={name}
        locality={hotel.location?.locality}
        rating={rating}
        soldOutInterjected={data.soldOutInterjected}
        formattedCheckinDate={formattedCheckinDate}
        onPressed={onPress}
        containerStyle={containerStyle}
      />
    );
  }

  // The pictures and the login strip lie beside the details button and not inside it, so each
  // handles its own presses. The caller's containerStyle comes last and overrides cardBox.
  return (
    <View testID={tID('container-hotelCard')} style={[cardBox, containerStyle]}>
      <PictureArea rating={rating}>
        {renderImageGallery()}
        {primaryPersuasion?.title ? <PersuasionTag {...primaryPersuasion} /> : null}
      </PictureArea>
      <FTouchableOpacity
        testID={tID('button-hotelCard')}
        accessibilityRole="button"
        activeOpacity={0.7}
        onPress={onPress}
        style={styles.details}
      >
        <FText weight={500} testID={tID('label-hotelName')} style={styles.name}>
          {name}
        </FText>
        <LocationDetails {...hotel.location} />
        <View style={styles.offer}>
          {admissionInfo?.length ? <HotelAdmissionInfo hotelAdmissionInfo={admissionInfo} /> : null}
          <PriceBlock {...hotel} />
        </View>
        <View testID={tID('container-bookingContainer')} style={styles.lowerRow}>
          {hotel.secondaryPersuasion ? (
            <PersuasionLine hotel={hotel} toggleBrandModal={toggleBrandModal} />
          ) : null}
          {pointsMsg ? <PointsMessage pointsMsg={pointsMsg} /> : null}
        </View>
      </FTouchableOpacity>
      {!isLoggedIn && membersDiscount ? (
        <MembersStrip discount={membersDiscount} onPress={loginPressed} />
      ) : null}
    </View>
  );
}

function picturesOf({ imageUrl, furtherPictures }: ShownHotel, imageDimension: string): string[] {
  // The suffix is joined as it is and has to bring its own separator: "img/4.jpg" and ":w-450"
  // give "img/4.jpg:w-450".
  const further = furtherPictures.map((address) => address + imageDimension);
  // The set keeps the first of equal addresses and their order, so imageUrl stays in front. One
  // main picture and further pictures 1, 2, 1, 3, 4 give five addresses. The filter drops an empty
  // imageUrl.
  return [...new Set([imageUrl, ...further])].filter(Boolean);
}

/**
 * The rating badge hangs 10 below the pictures, so a paddingTop of 20 leaves 10 between the badge
 * and the name.
 */
const styles = StyleSheet.create({
  picture: { width: IMAGE_WIDTH, height: galleryHeight, marginRight: 2 },
  onlyPicture: { width: DP.match_width, height: galleryHeight, marginRight: 2 },
  details: { paddingTop: 20, paddingBottom: 16, paddingHorizontal: 16 },
  name: { fontSize: 14, lineHeight: 16, color: Color.DARK_BLUE_GREY_TWO },
  offer: { flexDirection: 'row', gap: 12, marginTop: 11 },
  lowerRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
});
