import { platformName } from '@tarvilo/base';
import { useCallback, useRef, useState } from 'react';
import { ERROR_CONSTANTS, PlacesHelper, Strings } from '#/core/constants';
import { type AutoSuggestReply, type PlaceSuggestion } from '#/lib/places/suggestions';
import { type SuggestionTracking } from '#/state/search/types';

/** Why there is nothing to choose from. */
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
  /** What the guest typed to get these rows. */
  query: string;
  isFromMaps: boolean;
  /** Only the own service wants to know what became of its answer. */
  tracking?: SuggestionTracking;
  isLoading: boolean;
  notice?: Notice;
}

const nothing: Suggestions = { rows: [], query: '', isFromMaps: false, isLoading: false };

/** Whether one text is the beginning of the other: the guest types on, or takes letters back. */
function isAlike(query: string, text: string) {
  const [one, other] = [query.toLowerCase(), text.toLowerCase()];
  return one.startsWith(other) || other.startsWith(one);
}

/** Places for what the guest types. Those for the first letters stay until there is an answer. */
export function useSuggestions() {
  const [suggestions, setSuggestions] = useState(nothing);
  const lastQuery = useRef({ text: '' });

  // Always the same function: with a new one, all the cities below the field are drawn again.
  const search = useCallback((text: string) => {
    const query = { text };
    lastQuery.current = query;
    // On a slow line the answer to earlier words may come last.
    const isOutdated = () => query !== lastQuery.current;
    const show: typeof setSuggestions = (next) => {
      if (!isOutdated()) setSuggestions(next);
    };

    if (!text.trim()) {
      // Takes back a search that has not started yet.
      PlacesHelper.getSearchResult(text, 1);
      // The page may be sliding out with its rows.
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

/** An answer of the own service comes with its tracking record. */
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
