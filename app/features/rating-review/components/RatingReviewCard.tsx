import { DateFormat } from '@tarvilo/base';
import { FImage, FText, Separator } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { DP, ImageConst, Strings, Utils } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { selectRatedStay, selectReviewForm, selectStarNames } from '../selectors';
import { changeRating } from '../slice';
import { type RatedStay } from '../types';
import { RatingDetailCard } from './RatingDetailCard';
import { StarRating } from './StarRating';

export function RatingReviewCard() {
  const dispatch = useAppDispatch();
  const stay = useAppSelector(selectRatedStay);
  const starNames = useAppSelector(selectStarNames);
  const { rating } = useAppSelector(selectReviewForm);

  return (
    <>
      {!rating && stay && <Greeting stay={stay} />}
      <StarRating
        rating={rating}
        names={starNames}
        onRate={(stars) => dispatch(changeRating(stars))}
      />
      {rating && <RatingDetailCard rating={rating} />}
    </>
  );
}

const { HOTEL_CHECK_IN_DATE_FORMAT } = DateFormat;
const { NAME_SAULUTATION, RECENT_STAY } = Strings.RATING_REVIEW_SCREEN;

/** Leaves out what the server has not sent. */
function Greeting({ stay: { checkIn, checkOut, property, traveller } }: { stay: RatedStay }) {
  const [from, to] = [checkIn, checkOut].map((day) =>
    Utils.formatDate(day, HOTEL_CHECK_IN_DATE_FORMAT),
  );
  return (
    <View style={styles.greeting}>
      <FImage source={ImageConst.ratingReview()} style={styles.picture} />
      {!!traveller.firstName && (
        <FText type="bold" style={styles.text}>
          {NAME_SAULUTATION(traveller.firstName)}
        </FText>
      )}
      {!!property.city && (
        <FText style={styles.text}>
          {RECENT_STAY}
          <FText type="bold" style={styles.text}>{`${property.city} `}</FText>
          at
        </FText>
      )}
      <FText type="bold" style={styles.text}>
        {property.name}
      </FText>
      {!!from && !!to && <FText style={styles.days}>{`${from} - ${to}`}</FText>}
      <Separator style={styles.divider} />
    </View>
  );
}

const styles = StyleSheet.create({
  greeting: { alignSelf: 'stretch', alignItems: 'center', gap: DP._8, paddingHorizontal: DP._16 },
  picture: { width: DP._240, height: DP._145, marginBottom: DP._8 },
  text: { fontSize: DP._16, textAlign: 'center' },
  days: { fontSize: DP._14 },
  divider: { alignSelf: 'stretch', marginTop: DP._16, marginBottom: DP._24 },
});
