import { FImage, FText, Sweep } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Strings, Utils } from '#/core/constants';

const WIDTH = 150;

/** Shown while the app has no home page yet: at the first start, and after signing in. */
export const HomeLoading = () => (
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
