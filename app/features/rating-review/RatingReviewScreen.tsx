import { ConsumerComps, SafeAreaHOC } from '@tarvilo/ui-kit';
import { useEffect } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { CustomError, LoadingSpinner, LoginView } from '#/core/components';
import { Color, DP, Strings } from '#/core/constants';
import { usePageError } from '#/core/errors/usePageError';
import { NavigationService, TABS } from '#/core/navigation';
import { type RouteParams } from '#/core/navigation/routes';
import { useRouteParams } from '#/core/navigation/useRouteParams';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { RatedReviewCard } from './components/RatedReviewCard';
import { RatingReviewCard } from './components/RatingReviewCard';
import { selectIsLoading, selectIsReviewSaved } from './selectors';
import { changeRating, clearRatingReviewData, fetchReviewForm } from './slice';

const texts = Strings.RATING_REVIEW_SCREEN;

type RatingReviewParams = RouteParams['RatingReview'];

/** The page where a guest rates a past stay. */
export default function RatingReview() {
  const stay = useRouteParams<'RatingReview'>();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <SafeAreaHOC disableTop={!isLoggedIn}>
        {isLoggedIn ? (
          // The key mounts the form again if the guest opens a link to another stay while this page
          // is open.
          <StayReview key={`${stay.hash} ${stay.url}`} {...stay} />
        ) : (
          <LoginView
            heading="Login"
            subHeading="Please login to continue"
            showBackButton={false}
            showToastError
          />
        )}
      </SafeAreaHOC>
    </KeyboardAvoidingView>
  );
}

function StayReview({ hash, url, rating }: RatingReviewParams) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoading);
  const isSaved = useAppSelector(selectIsReviewSaved);
  const error = usePageError();

  useEffect(() => {
    if (hash || url) dispatch(fetchReviewForm({ hash, url }));
    if (/^[1-5]$/.test(rating ?? '')) dispatch(changeRating(Number(rating)));
    return () => {
      dispatch(clearRatingReviewData());
    };
  }, [dispatch, hash, url, rating]);

  function drawContent() {
    if (!hash && !url) {
      return (
        <CustomError
          error={{ errorTitle: '', errorMessage: texts.NO_STAY }}
          buttonText={texts.SEE_TRIPS}
          onPressButton={() => NavigationService.navigate(TABS.TRIPS)}
        />
      );
    }
    if (isLoading) {
      return (
        <View style={styles.spinner}>
          <LoadingSpinner />
        </View>
      );
    }
    if (error) return <CustomError error={error} />;
    return (
      <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        <View style={styles.card}>{isSaved ? <RatedReviewCard /> : <RatingReviewCard />}</View>
      </ScrollView>
    );
  }

  return (
    <View style={styles.page}>
      <ConsumerComps.StackHeader
        title={texts.RATE_STAY}
        onBackClick={NavigationService.goBack}
        containerStyle={styles.header}
      />
      <View style={styles.panel}>{drawContent()}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1 },
  header: { paddingBottom: DP._16 + DP._25 },
  panel: {
    flex: 1,
    marginTop: DP.minus_10,
    borderTopLeftRadius: DP._12,
    borderTopRightRadius: DP._12,
    overflow: 'hidden',
    backgroundColor: Color.WHITE,
  },
  spinner: { marginTop: DP._200 },
  card: { alignItems: 'center', paddingVertical: DP._24, backgroundColor: Color.WHITE },
});
