import { platformName } from '@tarvilo/base';
import { useCallback, useRef, useState } from 'react';
import { ERROR_CONSTANTS, PlacesHelper, Strings } from '#/core/constants';
import { type AutoSuggestReply, type PlaceSuggestion } from '#/lib/places/suggestions';
import { type SuggestionTracking } from '#/state/search/types';

/** Why there are no places to choose. */
interface Notice {
  text: string;
  canRetry: boolean;
}

const notices = {
  nothingFound: { text: 'No places found', canRetry: false },
  noAnswer: { text: ERROR_CONSTANTS.INTERNET_CONNECTIVITY_MESSAGE, canRetry: true },
  failed: { text: Strings.HOME.SOMETHING_WENT_WRONG, canRetry: true },
};

export interface Suggestions {
  rows: PlaceSuggestion[];
  /** The text for which these rows were found. */
  query: string;
  isFromMaps: boolean;
  /**
   * Only the chain's own service sets this record. The app sends the record back with the picked
   * place.
   */
  tracking?: SuggestionTracking;
  isLoading: boolean;
  notice?: Notice;
}

const nothing: Suggestions = { rows: [], query: '', isFromMaps: false, isLoading: false };

/** True if one text begins with the other, as when the guest adds or deletes letters at the end. */
function isAlike(query: string, text: string) {
  const [one, other] = [query.toLowerCase(), text.toLowerCase()];
  return one.startsWith(other) || other.startsWith(one);
}

/**
 * Finds places while the guest types. The places for earlier letters remain in the list until the
 * next answer.
 */
export function useSuggestions() {
  const [suggestions, setSuggestions] = useState(nothing);
  const lastQuery = useRef({ text: '' });

  // `useCallback` keeps this function the same, because a new function would render all the cities
  // below the field again.
  const search = useCallback((text: string) => {
    const query = { text };
    lastQuery.current = query;
    // On a slow connection, the answer to an earlier text may come last.
    const isOutdated = () => query !== lastQuery.current;
    const show: typeof setSuggestions = (next) => {
      if (!isOutdated()) setSuggestions(next);
    };

    if (!text.trim()) {
      // Cancels a search that has not been sent yet.
      PlacesHelper.getSearchResult(text, 1);
      // Keep the rows, because the page may still be sliding out.
      show((current) => ({ ...current, isLoading: false, notice: undefined }));
      return;
    }
    show((current) => (isAlike(current.query, text) ? current : nothing));

    let isAnswered = false;
    const finish = (result: Suggestions) => {
      isAnswered = true;
      show(result);
    };
    PlacesHelper.getSearchResult(
      text,
      1,
      () => show((current) => ({ ...current, isLoading: true })),
      (reply) => finish(getResult(text, reply.suggestions, getTracking(reply))),
      (predictions) => finish(getResult(text, predictions)),
      () => finish({ ...nothing, notice: notices.failed }),
      () => {
        if (isAnswered) return;
        show((current) => ({ ...current, isLoading: false, notice: notices.noAnswer }));
      },
    );
  }, []);

  return { suggestions, search, retry: () => search(lastQuery.current.text) };
}

/** Answers from the chain's own service contain a tracking record. */
function getResult(
  query: string,
  rows: PlaceSuggestion[] = [],
  tracking?: SuggestionTracking,
): Suggestions {
  const notice = rows.length > 0 ? undefined : notices.nothingFound;
  return { rows, query, tracking, isFromMaps: !tracking, isLoading: false, notice };
}

function getTracking({ time, query, tId, st, qt }: AutoSuggestReply): SuggestionTracking {
  return {
    [`as_${platformName}_rt`]: time,
    as_query: query,
    as_tId: tId,
    as_st: st,
    as_qt: qt,
    as_from_google: false,
  };
}
