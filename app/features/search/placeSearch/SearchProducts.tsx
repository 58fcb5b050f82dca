import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Announcement } from '#/core/components/Announcement';
import { Color, Utils } from '#/core/constants';
import { getRowKeys, ROWS } from './arrowKeys';
import { nearYouIDs, PlaceLists } from './PlaceLists';
import { PlaceRow } from './PlaceRow';
import { SearchBar } from './SearchBar';
import { SearchNotice } from './SearchNotice';
import { SuggestionList } from './SuggestionList';
import { type PickedLocation, useDirectionPick, YOUR_LOCATION } from './useDirectionPick';
import { useSearchPick } from './useSearchPick';
import { type Suggestions } from './useSuggestions';

interface SearchProductsProps {
  suggestions: Suggestions;
  isDirectionSearch: boolean;
  onChangeText: (text: string) => void;
  onRetry: () => void;
  onBackPress: () => void;
  closeAllModal?: () => void;
  setLocation?: (place: PickedLocation) => void;
}

export function SearchProducts({
  suggestions: { rows, query, isFromMaps, tracking, isLoading, notice },
  isDirectionSearch,
  onChangeText,
  onRetry,
  onBackPress,
  closeAllModal,
  setLocation,
}: SearchProductsProps) {
  const [hasText, setHasText] = useState(false);
  const searchPlace = useSearchPick(tracking, onBackPress);
  const { isLocating, pickPlace, pickOwnPosition } = useDirectionPick(setLocation, onBackPress);
  const hasSuggestions = hasText && rows.length > 0;

  function changeText(text: string) {
    setHasText(text.trim() !== '');
    onChangeText(text);
  }

  return (
    <View style={styles.page} {...getRowKeys(hasSuggestions)}>
      <SearchBar
        isDirectionSearch={isDirectionSearch}
        isLoading={isLoading || isLocating}
        onBackPress={onBackPress}
        onChangeText={changeText}
      />
      <Announcement
        text={hasSuggestions ? Utils.getPluralText(rows.length, 'place', false, true) : ''}
      />
      <View id={ROWS} style={styles.choices}>
        {hasText && notice && (
          <SearchNotice text={notice.text} onRetry={notice.canRetry ? onRetry : undefined} />
        )}
        {hasSuggestions && (
          <SuggestionList
            // The key changes with each answer, so that the new list starts at the top.
            key={query}
            rows={rows}
            isFromMaps={isFromMaps}
            onSelect={isDirectionSearch ? pickPlace : searchPlace}
          />
        )}
        {!hasSuggestions && isDirectionSearch && (
          <PlaceRow
            icon="crosshairs-gps"
            iconColor={Color.LINK}
            title={YOUR_LOCATION}
            onPress={pickOwnPosition}
            testIDs={nearYouIDs}
          />
        )}
        {!hasSuggestions && !isDirectionSearch && (
          <PlaceLists handleClose={onBackPress} closeAllModal={closeAllModal} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  choices: { flex: 1 },
});
