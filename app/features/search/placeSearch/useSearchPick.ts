import { GasTasSuggestionsClicked } from '#/core/analytics';
import { isPrediction, isProperty, type PlaceSuggestion } from '#/lib/places/suggestions';
import { updateSearchData } from '#/state/search/slice';
import {
  ProductSearchType,
  type SearchUpdatePayload,
  type SuggestionTracking,
} from '#/state/search/types';
import { useAppDispatch } from '#/state/store/hooks';

const { GAS, PROPERTY, TAS } = ProductSearchType;

/** Returns a function that puts the picked suggestion into the search card. */
export function useSearchPick(tasTracking: SuggestionTracking | undefined, close: () => void) {
  const dispatch = useAppDispatch();

  return (suggestion: PlaceSuggestion) => {
    const [type, title] = isPrediction(suggestion) ? [GAS, suggestion.primaryText] : [TAS, ''];
    GasTasSuggestionsClicked({ label: `${title}|${type}` });
    dispatch(updateSearchData(toSearch(suggestion, tasTracking)));
    close();
  };
}

function toSearch(row: PlaceSuggestion, tasTracking?: SuggestionTracking): SearchUpdatePayload {
  if (isPrediction(row)) return { type: GAS, _city: row };
  // A hotel without a link cannot be opened, so search for hotels near it.
  return isProperty(row.enty) && row.turl
    ? { type: PROPERTY, _city: row }
    : { type: TAS, _city: row, tasTracking };
}
