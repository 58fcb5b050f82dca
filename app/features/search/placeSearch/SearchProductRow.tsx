import { type GlyphName } from '@tarvilo/ui-kit';
import { isPrediction, type PlaceSuggestion } from '#/lib/places/suggestions';
import { PlaceRow } from './PlaceRow';

interface SearchProductRowProps {
  suggestion: PlaceSuggestion;
  index: number;
  onPress: () => void;
}

export function SearchProductRow({ suggestion, index, onPress }: SearchProductRowProps) {
  const { title, subtitle, enty } = describe(suggestion);
  return (
    <PlaceRow
      icon={AutoSuggestIcons(enty)}
      title={title}
      subtitle={subtitle}
      onPress={onPress}
      testIDs={{
        row: `search-result-${index}`,
        icon: 'search-result-icon',
        title: 'search-result-title',
        subtitle: 'search-result-subtitle',
      }}
    />
  );
}

function describe(suggestion: PlaceSuggestion) {
  if (isPrediction(suggestion)) {
    return { title: suggestion.primaryText, subtitle: suggestion.secondaryText };
  }
  const { description, subHeading, enty } = suggestion;
  return { title: description, subtitle: subHeading, enty };
}

const icons: Partial<Record<string, GlyphName>> = {
  property: 'domain',
  business_park: 'domain',
  metro_station: 'train',
  railway_station: 'train',
  airport: 'airplane',
  hospital: 'hospital-box',
};

/** Accepts "Metro Station" as well as "metro_station". */
function AutoSuggestIcons(enty = ''): GlyphName {
  return icons[enty.toLowerCase().replaceAll(' ', '_')] ?? 'map-marker';
}
