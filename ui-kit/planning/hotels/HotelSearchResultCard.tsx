/*
 * Draws one hotel of a search result as a card: pictures on top, then stars, name and distance,
 * and below them either the offer or a sold-out strip. The card works out the sold-out state once
 * and hands it to the gallery and the tags, so that they change together. While prices load,
 * placeholders stand in for the price and the button, so a hotel can't be chosen before its price
 * is known. The record of loaded pictures lives outside the components and therefore outlasts a
 * card that is unmounted and mounted again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundButton } from '../../corporate/buttons';
import { cardFrame } from '../../corporate/cardFrame';
import { CardText } from '../../corporate/CardText';
import { Greyed } from '../../corporate/greyed';
import { OutOfPolicyTag } from '../../corporate/OutOfPolicyTag';
import { LoadingPlaceholder } from '../../feedback/LoadingPlaceholder';
import { Clock, ThumbsUp } from '../../icons/status';
import { HotelImageGallery } from '../../images/HotelImageGallery';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { DP } from '../../theme/dp';
import { entriesOf } from '../../utils/records';
import { IMAGE_WIDTH, PICTURE_HEIGHT, pictureStyle } from '../parts/hotelPicture';
import { Stars } from '../parts/Stars';
import { type HotelOption } from '../types';
import { colleaguesRating } from './colleaguesRating';
import { RatingScoreBadge } from './RatingScoreBadge';

const placeholder = require('../../assets/images/hotel-image-placeholder.svg');

/**
 * Created once for the module, so the gallery gets the same object on each render.
 */
const gallerySize = { height: PICTURE_HEIGHT, width: DP.match_width - 16 };

/**
 * The hotels whose pictures are already loaded. This set is necessary because the app's hotel
 * records may be read-only.
 */
const preloaded = new WeakSet<HotelOption>();

/**
 * Marks the hotel in the set and, where possible, on the record itself. Neither step sets React
 * state, so the card does not render again because of it; the mark is read at the next render or
 * mount.
 */
function rememberPreload(hotel: HotelOption) {
  // Membership goes by object identity. A second record with the same `id` counts as a different
  // hotel, and its pictures are preloaded again unless it carries `preloadComplete` itself. The
  // weak set does not keep records alive that the app has dropped.
  preloaded.add(hotel);
  // Modules run in strict mode, where adding a property to a frozen, sealed or non-extensible
  // object throws. Such a record is remembered by the set alone.
  if (Object.isExtensible(hotel)) hotel.preloadComplete = true;
}

interface HotelSearchResultCardProps {
  item: HotelOption;
  /**
   * Called by the "select room" button with the same record that came in as `item`. A tap
   * elsewhere on the card does not lead here, and a hotel that is sold out or still loading has no
   * such button.
   */
  onCardPress?(item: HotelOption): void;
  /** True while the prices are loading. */
  showLoader?: boolean;
}

/**
 * The sold-out strip is a sibling of `Greyed`, not a child, so the greying does not reach it. For
 * a sold-out hotel the whole `Offer` is left out, so there is neither a price nor a button to
 * press, whatever `showLoader` says.
 */
export function HotelSearchResultCard({
  item,
  onCardPress,
  showLoader,
}: HotelSearchResultCardProps) {
  // A missing flag counts as available; the tags below require a real boolean.
  const isSoldOut = Boolean(item.isSoldOut);

  // The optional parts use `? … : null` because React Native throws when a bare empty string or 0
  // lands directly in a `View`, as `&&` would allow. A star rating of 0 therefore simply drops the
  // word after the stars.
  return (
    <View style={styles.card}>
      <Greyed value={isSoldOut}>
        <View style={styles.pictures}>
          <HotelImageGallery
            id={item.id}
            hotelName={item.hotelName ?? undefined}
            hotelImages={item.hotelImages}
            imageWidth={IMAGE_WIDTH}
            imageStyle={pictureStyle(entriesOf(item.hotelImages).length)}
            estimatedListSize={gallerySize}
            placeHolderImage={placeholder}
            greyedOut={isSoldOut}
            ispreloadComplete={item.preloadComplete || preloaded.has(item)}
            onPreloadComplete={() => rememberPreload(item)}
          />
          {item.rateLabel ? <RateLabelTag label={item.rateLabel} isSoldOut={isSoldOut} /> : null}
        </View>
        <View style={styles.body}>
          <View style={styles.stars}>
            <Stars
              count={item.starRating}
              color={isSoldOut ? Color.BLUEY_GREY : Color.DARK_SLATE_BLUE_TWO}
            />
            {item.starRating ? (
              <CardText type="medium" color={Color.TWILIGHT_BLUE}>
                {Strings.hotel}
              </CardText>
            ) : null}
            {item.preferenceText ? (
              <PreferenceTag text={item.preferenceText} isSoldOut={isSoldOut} />
            ) : null}
          </View>
          <CardText type="medium" size={14}>
            {item.hotelName}
          </CardText>
          <CardText color={Color.CHARCOAL_GREY_TWO} numberOfLines={3}>
            {item.landmarkDistance}
          </CardText>
          {isSoldOut ? null : (
            <Offer item={item} showLoader={showLoader} onCardPress={onCardPress} />
          )}
        </View>
      </Greyed>
      {isSoldOut ? (
        <View style={styles.soldOut}>
          <Clock />
          <CardText color={Color.PASTEL_RED}>{Strings.soldOut2}</CardText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Shows the ratings, the cancellation text, the price and the button. `showLoader` replaces just
 * the price and the button; the ratings and the cancellation text stay readable meanwhile. Without
 * `onCardPress` the button is still drawn, but pressing it does nothing.
 */
function Offer({ item, showLoader, onCardPress }: HotelSearchResultCardProps) {
  return (
    <>
      <View style={styles.offer}>
        <View style={styles.opinions}>
          <RatingScoreBadge score={item.ratingScore} reviewsCount={item.reviewsCount} />
          <CardText color={Color.CHARCOAL_GREY_TWO}>{colleaguesRating(item)}</CardText>
          <CardText size={11} color={Color.BATTLESHIP_GREY_TWO} style={styles.cancellation}>
            {item.cancellationText}
          </CardText>
        </View>
        <View style={styles.price}>
          {showLoader ? (
            <>
              <LoadingPlaceholder width={80} height={18} duration={700} delay={0} />
              <LoadingPlaceholder width={66} height={12} duration={700} delay={0} />
            </>
          ) : (
            <Price item={item} />
          )}
        </View>
      </View>
      {showLoader ? (
        <LoadingPlaceholder height={36} radius={24} duration={700} delay={0} />
      ) : (
        <RoundButton
          label={Strings.selectRoom}
          onPress={() => onCardPress?.(item)}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      )}
    </>
  );
}

/**
 * The policy tag and the cost are independent: a hotel without a cost can still show the tag, and
 * then the tax line disappears with the cost. A missing `gstIncluded` is treated like false and
 * gives the text for prices without GST.
 */
const Price = ({ item }: { item: HotelOption }) => (
  <>
    {item.isOutOfPolicy ? <OutOfPolicyTag style={styles.policy} /> : null}
    {item.cost ? (
      <>
        <CardText type="medium" size={16}>
          {item.cost}
          <CardText size={10} color={Color.BATTLESHIP_GREY_TWO}>
            {Strings.perNight2}
          </CardText>
        </CardText>
        <CardText size={10} color={Color.BATTLESHIP_GREY_TWO}>
          {item.gstIncluded ? Strings.inclGSTAndFees : Strings.exGSTAndFees}
        </CardText>
      </>
    ) : null}
  </>
);

/**
 * Lies over the top left corner of the pictures and ignores touches, so that swipes starting on it
 * can reach the gallery. Both props are primitives, so `memo` skips the rendering whenever label
 * and state are unchanged.
 */
const RateLabelTag = memo(function RateLabelTag({
  label,
  isSoldOut,
}: {
  label: string;
  isSoldOut: boolean;
}) {
  // When the hotel is available the second entry is `false`, which React Native ignores in a style
  // list.
  return (
    <View style={[styles.rate, isSoldOut && styles.rateSoldOut]}>
      <CardText type="medium" size={10} color={Color.DARK_SEA_FOAM}>
        {label}
      </CardText>
    </View>
  );
});

/**
 * Sits at the right end of the row of stars, pushed there by its automatic left margin. The tag
 * and its text may both shrink, so a long text is cut to one line instead of running out of the
 * card.
 */
const PreferenceTag = memo(function PreferenceTag({
  text,
  isSoldOut,
}: {
  text: string;
  isSoldOut: boolean;
}) {
  return (
    <View style={[styles.preference, isSoldOut && styles.preferenceSoldOut]}>
      <ThumbsUp width={13} height={13} fill={isSoldOut ? Color.BLUEY_GREY : undefined} />
      <CardText color={Color.WARM_BLUE} numberOfLines={1} style={styles.shrinks}>
        {text}
      </CardText>
    </View>
  );
});

/**
 * In `card` the radius must come after the spread to win over one from `cardFrame`. `pictures`
 * clips its content to the same radius at the top, and `soldOut` rounds its own lower corners, so
 * the three values of 4 belong together.
 */
const styles = StyleSheet.create({
  card: { ...cardFrame, borderRadius: 4 },
  pictures: {
    height: PICTURE_HEIGHT,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    overflow: 'hidden',
  },
  rate: {
    position: 'absolute',
    top: 8,
    left: 8,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: Color.WHITE,
    pointerEvents: 'none',
  },
  rateSoldOut: { borderWidth: 1, borderColor: Color.WHITE_2 },
  body: { paddingTop: 12, paddingHorizontal: 16, paddingBottom: 16 },
  stars: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 12 },
  preference: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginLeft: 'auto',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 8,
    backgroundColor: Color.PURPLE_1,
  },
  preferenceSoldOut: { backgroundColor: Color.GREY_8 },
  shrinks: { flexShrink: 1 },
  offer: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, marginBottom: 16 },
  opinions: { flex: 1 },
  cancellation: { marginTop: 16 },
  price: { alignItems: 'flex-end', gap: 2 },
  policy: { alignSelf: 'flex-end', marginBottom: 2 },
  button: { paddingVertical: 8 },
  buttonText: { lineHeight: 20 },
  soldOut: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 8,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: Color.RED_3,
  },
});
