import { FImage, FText, Sweep } from '@tarvilo/ui-kit';
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Strings, Utils } from '#/core/constants';
import { useAppSelector } from '#/state/store/hooks';

const WIDTH = 150;

/**
 * Shown while the app has no home page yet: at the first start, and after signing in. The home page
 * does not read the loading state itself, because then it would render again on each visit.
 */
export function HomeLoading() {
  const isLoading = useAppSelector(({ homeReducer }) => homeReducer.homeDataLoading);
  // Show this a little later, because the data has often loaded by then.
  const isWaiting = useDeferredValue(isLoading, false);
  if (!isWaiting) return null;
  return (
    <View style={styles.loading}>
      <View style={styles.picture}>
        <Sweep from={-50} to={WIDTH} duration={4000} style={styles.cloud}>
          <FImage source={ImageConst.homeLoadingCloud()} width={44} height={20} />
        </Sweep>
        <FImage source={ImageConst.homeLoadingHotel()} style={StyleSheet.absoluteFill} />
      </View>
      <FText role="status" testID={Utils.tID('label-loading')} style={styles.text}>
        {Strings.HOME.GETTING_YOUR_HOMEPAGE_READY}
      </FText>
    </View>
  );
}

const styles = StyleSheet.create({
  loading: {
    flexGrow: 1,
    alignItems: 'center',
    paddingBottom: 200,
    backgroundColor: Color.THEME_BLUE,
  },
  picture: { width: WIDTH, height: 110, overflow: 'hidden' },
  cloud: { position: 'absolute', top: DP._4, left: 0 },
  text: { marginTop: DP._8, fontSize: DP._14, color: Color.WHITE },
});
