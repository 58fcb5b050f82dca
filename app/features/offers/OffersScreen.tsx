/*
 * Draws the offers page from the `offerReducer` state and dispatches `fetchOffersData` to fill it.
 * The saga of the offers answers that action, and its result comes back through the selector. The
 * placeholder appears only while no deals are in the store, so a later load leaves the shown
 * offers in place.
 */
import { useIsFocused } from '@react-navigation/native';
import { AppSourceAndTag, FText } from '@tarvilo/ui-kit';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaWrapper } from '#/core/components';
import { Color, DP, Strings } from '#/core/constants';
import { fetchOffersData } from '#/state/offers/slice';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { ComponentMapping } from '../sections';
import { PlaceHolderAnimation } from './components/PlaceHolderAnimation';

const texts = Strings.OFFER;

/** The page of current deals. */
export default function OffersScreen() {
  const dispatch = useAppDispatch();
  const { data, isLoading } = useAppSelector(({ offerReducer }) => offerReducer);

  // Load the offers again when the guest signs in, because signing in may have cleared them.
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isFocused = useIsFocused();
  // Also runs on each return to the page. After a sign-in elsewhere, the load waits until this
  // page has the focus.
  useEffect(() => {
    if (isFocused) dispatch(fetchOffersData());
  }, [dispatch, isFocused, isLoggedIn]);

  // The message needs data with neither hero deals nor a filled list, so it does not appear before
  // the first answer.
  return (
    <SafeAreaWrapper disableBottom>
      <PlaceHolderAnimation isLoading={isLoading && !data?.deals} title={texts.OFFERS}>
        <ScrollView showsVerticalScrollIndicator={false} style={styles.page}>
          <FText weight={600} role="heading" aria-level={1} style={styles.title}>
            {texts.OFFERS}
          </FText>
          {data && !data.heroDeals && !data.deals?.data?.length && (
            <FText style={styles.noDeals}>{texts.NO_DEALS}</FText>
          )}
          {data && <ComponentMapping data={data} source={AppSourceAndTag.OFFER} />}
        </ScrollView>
      </PlaceHolderAnimation>
    </SafeAreaWrapper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  title: { margin: DP._16, marginBottom: 0, fontSize: DP._20 },
  noDeals: { margin: DP._16, fontSize: DP._14 },
});
