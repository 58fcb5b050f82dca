/*
 * Draws the top of a deal page: the banner and, below it, the terms as HTML. Above a list of
 * cities the terms are a small box; elsewhere they are a section with a heading and a button to
 * the search tab. Without terms only the banner is left, because the button belongs to that
 * section.
 */
import { Button, FText, ScalableImage } from '@tarvilo/ui-kit';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FRenderHTML } from '#/core/components';
import { Color, DP, Strings } from '#/core/constants';
import { NavigationService, TABS } from '#/core/navigation';
import { type DealBanner } from '../types';

interface DealHeaderProps {
  banner: DealBanner;
  /** HTML */
  dealDetails: string;
  /** Text of the button that opens the search. */
  dealButtonText: string;
  /** True above a list of cities, where the header is shorter. */
  isCitiesHeader?: boolean;
}

/** The picture of a deal and its terms. */
export function DealHeader({
  banner,
  dealDetails,
  dealButtonText,
  isCitiesHeader,
}: DealHeaderProps) {
  // The address is the key of the banner, so a new address mounts a new `Banner`. Its `isSized`
  // starts at `false` again, and space is reserved for the new picture as well.
  return (
    <View style={styles.header}>
      <Banner key={banner.url} address={banner.url} />
      {!!dealDetails && isCitiesHeader && (
        <View style={styles.box}>
          <FRenderHTML source={{ html: dealDetails }} baseStyle={styles.smallTerms} />
        </View>
      )}
      {!!dealDetails && !isCitiesHeader && (
        <View style={styles.details}>
          {!!dealButtonText && (
            <Button
              onPress={() => NavigationService.navigateToTab(TABS.SEARCH)}
              style={styles.button}
            >
              <FText weight={700} style={styles.label}>
                {dealButtonText}
              </FText>
            </Button>
          )}
          <FText role="heading" style={styles.heading}>
            {Strings.PDP_SCREEN.TRAVELLER_DETAILS.TERM_AND_CONDITION}
          </FText>
          <FRenderHTML source={{ html: dealDetails }} />
        </View>
      )}
    </View>
  );
}

/**
 * Shows the picture of the deal. Until it has loaded, an empty space with the usual proportions is
 * shown.
 */
function Banner({ address }: { address: string }) {
  // For a window 360 wide, the reserved height is 360 * 4 / 9 = 160.
  const { width } = useWindowDimensions();
  // Once the image reports its size, the fixed height goes and the picture sets its own. If it
  // never does, the space stays reserved.
  const [isSized, setIsSized] = useState(false);
  return (
    <View style={!isSized && { height: (width * 4) / 9 }}>
      <ScalableImage source={{ uri: address }} width={width} onSize={() => setIsSized(true)} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: DP._16 },
  box: { marginHorizontal: DP._16, padding: DP._12, backgroundColor: Color.WHITE },
  smallTerms: { fontSize: DP._10, lineHeight: DP._15, color: Color.GREY_4A },
  details: { padding: DP._16 },
  button: { marginBottom: DP._16, borderRadius: DP._4, backgroundColor: Color.THEME_YELLOW },
  label: { fontSize: DP._16 },
  heading: { fontSize: DP._20, lineHeight: DP._24, color: Color.BLACK },
});
