/*
 * Holds two sections of the welcome state: a strip that congratulates the guest, and a box that
 * leads on to a search. The strip depends only on its prop. The box reads the popular cities from
 * the store, and both ways out of it, a city or the button, also set the welcome flag in the store
 * to false.
 */
import { Button, ConsumerComps, FImage, FText, useAnnouncement } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { DP, ImageConst, Strings } from '#/core/constants';
import { NavigationService, TABS } from '#/core/navigation';
import { updateSearchData } from '#/state/search/slice';
import { ProductSearchType } from '#/state/search/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { updateShowWelcomeScreen } from '../../slice';
import { box } from './boxStyle';

const texts = Strings.REFER_AND_EARN_SCREEN;

/** Welcomes a guest who has signed up with a friend's code. */
export function WelcomeStrip({ signupPoints = 0 }: { signupPoints?: number }) {
  // Zero or missing points give an empty string, which also leaves out the second line of the
  // strip.
  const reward = signupPoints > 0 ? texts.YOU_JUST_EARNED_TARV_CREDITS(signupPoints) : '';
  useAnnouncement(`${texts.CONGRATULATIONS}\n${reward}`);
  return (
    <View role="status" style={styles.strip}>
      <FImage
        source={ImageConst.confettiBackground()}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <FImage source={ImageConst.tarvCreditsCoin()} width={DP._50} height={DP._50} />
      <View style={styles.texts}>
        <FText weight={700} style={styles.heading}>
          {texts.CONGRATULATIONS}
        </FText>
        {!!reward && <FText>{reward}</FText>}
      </View>
    </View>
  );
}

/** Suggests cities where the guest can use the new credits. */
export function ExploreMore() {
  const dispatch = useAppDispatch();
  // `slice` below needs an array, so the store must hold at least an empty list. A list with one
  // entry shows no cities.
  const popularCities = useAppSelector(({ homeReducer }) => homeReducer.popularCities);

  // Does not navigate itself: the `navigateToSrp` flag travels with the search data. The button
  // below, which sends no search data, has to call the navigation service.
  function openCity(city: string) {
    dispatch(
      updateSearchData({
        type: ProductSearchType.QUICK,
        _city: { city },
        updateRecent: true,
        navigateToSrp: true,
      }),
    );
    dispatch(updateShowWelcomeScreen(false));
  }

  return (
    <View style={[box, styles.explore]}>
      <FText role="heading" weight={700} style={styles.exploreTitle}>
        {texts.EXPLORE_MORE_TITLE}
      </FText>
      <ConsumerComps.PopularCityList
        // The first entry is "Near You", not a city.
        popularCities={popularCities.slice(1)}
        onPress={openCity}
      />
      <Button
        textFont="bold"
        style={styles.button}
        onPress={() => {
          dispatch(updateShowWelcomeScreen(false));
          NavigationService.navigateToTab(TABS.SEARCH);
        }}
      >
        {texts.EXPLORE_MORE}
      </Button>
    </View>
  );
}

/**
 * `explore` removes the horizontal padding of the shared box, so that the list of cities can reach
 * its edges. The title and the button therefore bring their own DP._16.
 */
const styles = StyleSheet.create({
  strip: {
    minHeight: DP._88,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._16,
    paddingHorizontal: DP._16,
  },
  texts: { flex: 1, gap: DP._4 },
  heading: { fontSize: DP._16 },
  explore: { paddingHorizontal: 0 },
  exploreTitle: { paddingHorizontal: DP._16, fontSize: DP._14 },
  button: { minHeight: DP._50, marginTop: DP._16, marginHorizontal: DP._16, borderRadius: DP._25 },
});
