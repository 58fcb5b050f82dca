import { FImage, FText } from '@tarvilo/ui-kit';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Strings, Utils } from '#/core/constants';
import { type PlaceSuggestion } from '#/lib/places/suggestions';
import { SearchProductRow } from './SearchProductRow';

interface SuggestionListProps {
  rows: PlaceSuggestion[];
  /** True for places from Google. Its logo must be shown below them. */
  isFromMaps: boolean;
  onSelect: (suggestion: PlaceSuggestion) => void;
}

export function SuggestionList({ rows, isFromMaps, onSelect }: SuggestionListProps) {
  return (
    <ScrollView bounces={false} keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
      {rows.map((row, index) => (
        <SearchProductRow
          key={index}
          suggestion={row}
          index={index}
          onPress={() => onSelect(row)}
        />
      ))}
      {isFromMaps && (
        <View testID={Utils.tID('search-result-google-logo')} style={styles.footer}>
          <FText testID={Utils.tID('search-result-lable-poweredby')} style={styles.poweredBy}>
            {Strings.CALENDAR.POWERED_BY}
          </FText>
          <FImage
            source={ImageConst.google()}
            accessibilityLabel="Google"
            width={DP._50}
            height={DP._14}
            resizeMode="contain"
            testID={Utils.tID('search-result-image-google')}
          />
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    padding: DP._16,
  },
  poweredBy: { fontSize: DP._12, color: Color.GREY_75 },
});
