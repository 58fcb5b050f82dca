import { FImage, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';
import { type GalleryRow, HEADER_HEIGHT, PICTURE_HEIGHT } from './galleryRows';

export const SectionHeader = ({ row: { title, countImage } }: { row: GalleryRow }) => (
  <View style={styles.header}>
    <FText role="heading" weight={700} numberOfLines={1} style={styles.title}>
      {title}
    </FText>
    <FText style={styles.count}>{Utils.getPluralText(countImage, 'photo', false, true)}</FText>
  </View>
);

export const PictureRow = ({ row: { title, url } }: { row: GalleryRow }) => (
  <View style={styles.row}>
    <FImage
      source={{ uri: url }}
      defaultSource={ImageConst.hotelImagePlaceholder()}
      resizeMode="cover"
      style={styles.picture}
    />
    <FText numberOfLines={1} style={styles.caption}>
      {title}
    </FText>
  </View>
);

export const SectionListFooter = () => (
  <View>
    <FImage source={ImageConst.folksFooter()} resizeMode="cover" style={styles.footer} />
    <FText style={styles.end}>{CONSTANTS.THATS_ALL_FOLKS}</FText>
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._8,
    height: HEADER_HEIGHT,
    paddingHorizontal: DP._12,
  },
  title: { flexShrink: 1, fontSize: DP._16, color: Color.DARK_BLUE_GREY },
  count: {
    overflow: 'hidden',
    paddingVertical: DP._2,
    paddingHorizontal: DP._8,
    borderRadius: DP._10,
    fontSize: DP._11,
    color: Color.GREY_55,
    backgroundColor: Color.GREY_E8,
  },
  row: { height: PICTURE_HEIGHT, paddingBottom: DP._16, paddingHorizontal: DP._12 },
  picture: { flex: 1, overflow: 'hidden', borderRadius: DP._8 },
  caption: {
    position: 'absolute',
    right: DP._20,
    bottom: DP._24,
    overflow: 'hidden',
    maxWidth: '80%',
    paddingVertical: DP._4,
    paddingHorizontal: DP._8,
    borderRadius: DP._4,
    fontSize: DP._12,
    color: Color.WHITE,
    backgroundColor: Color.BLACK_06,
  },
  footer: { width: '100%', height: DP._200 },
  end: {
    position: 'absolute',
    top: DP._35,
    width: '100%',
    textAlign: 'center',
    color: Color.GREY_7C,
  },
});
