/*
 * Draws square city tiles in a grid below a header that scrolls with them. A press on a tile
 * reports the click and then follows the link of the city. Titles serve as list keys, so the
 * cities of one deal need different titles.
 */
import { FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { DealBannerClicked } from '#/core/analytics';
import { Color, DP, ImageConst } from '#/core/constants';
import { NavigationService } from '#/core/navigation';
import { type DealCity } from '../types';

interface CityListProps {
  header: ReactElement | null;
  /**
   * Five cities give 5 - (5 % 2) = 4 tiles. A single city gives none, which leaves only the
   * header.
   */
  cities: DealCity[];
}

/**
 * Shows the cities of a deal in rows of two. If the number of cities is odd, the last city is left
 * out.
 */
export const CityList = ({ header, cities }: CityListProps) => (
  <FlatList
    ListHeaderComponent={header}
    data={cities.slice(0, cities.length - (cities.length % 2))}
    numColumns={2}
    keyExtractor={({ title }) => title}
    renderItem={({ item }) => <CityTile city={item} />}
    showsVerticalScrollIndicator={false}
    bounces={false}
  />
);

function CityTile({ city: { title, subTitle, imageUrl, link } }: { city: DealCity }) {
  function open() {
    DealBannerClicked(title, link);
    NavigationService.navigateUsingDeeplink(link);
  }

  // The `!!` turns an empty subtitle into `false`, because React Native does not accept a bare
  // string inside a `View`.
  return (
    <FTouchableOpacity accessibilityRole="button" onPress={open} style={styles.tile}>
      <FImage
        source={{ uri: imageUrl }}
        defaultSource={ImageConst.vaviDizaDozovuruziv()}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.veil}>
        <FText weight={700} style={styles.title}>
          {title}
        </FText>
        {!!subTitle && <FText style={styles.subTitle}>{subTitle}</FText>}
      </View>
    </FTouchableOpacity>
  );
}

/**
 * With `flex: 1`, a lone tile in a row would grow to the full width and, being square, to the same
 * height.
 */
const styles = StyleSheet.create({
  // This colour is visible if the city has no picture.
  tile: { flex: 1, aspectRatio: 1, margin: DP._10, backgroundColor: Color.THEME_BLUE },
  veil: {
    flex: 1,
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    gap: DP._4,
    padding: DP._12,
    backgroundColor: Color.BLACK_TRANSPARENT,
  },
  title: { fontSize: DP._14, color: Color.WHITE },
  subTitle: { maxWidth: '90%', fontSize: DP._12, color: Color.WHITE },
});
