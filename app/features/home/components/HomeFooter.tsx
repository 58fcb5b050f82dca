import { FImage, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Utils } from '#/core/constants';

const { tID } = Utils;

/**
 * The end of the home page. The section above covers the upper part of the footer's picture, which
 * shows only sky.
 */
export const HomeFooter = ({ message }: { message?: string }) => (
  <View testID={tID('footer-container')} style={styles.footer}>
    <FImage
      source={ImageConst.homeFooter()}
      resizeMode="cover"
      testID={tID('image-footer')}
      style={StyleSheet.absoluteFill}
    />
    <FText testID={tID('lable-footer-msg')} style={styles.message}>
      {message}
    </FText>
  </View>
);

const styles = StyleSheet.create({
  footer: { zIndex: -1, height: 212, marginTop: DP.minus_100 },
  message: {
    position: 'absolute',
    right: 0,
    bottom: 37,
    left: 0,
    paddingHorizontal: DP._16,
    fontSize: DP._12,
    textAlign: 'center',
    color: Color.GREY_AF,
  },
});
