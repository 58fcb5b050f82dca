import { logError, ServerError } from '@tarvilo/base';
import { askService } from '#/lib/api/askService';
import { fit, flag, needed, optional, text } from '#/lib/api/fit';
import { getTasUrl } from '#/lib/api/urls';
import { placesClient } from '#/lib/places/placesClient';
import { type AutoSuggestReply, type PlacePrediction } from '#/lib/places/suggestions';
import { PLACES_HELPER_CONST } from '#/lib/texts/placesHelperConst';
import { AutoSuggestSearchAnalaytics } from '../analytics/searchEvents';

export class PlacesError extends Error {}

interface Callbacks {
  onStart?: () => void;
  onOwnReply?: (reply: AutoSuggestReply) => void;
  onPredictions?: (predictions: PlacePrediction[]) => void;
  /**
   * Called with an error if the query is too short, and with null if the maps vendor has failed.
   */
  onError?: (error: PlacesError | null) => void;
}

/** In milliseconds. A search starts when the guest has typed nothing for this time. */
const TYPING_PAUSE = 300;

let pendingSearch: ReturnType<typeof setTimeout>;
const replies = new Map<string, AutoSuggestReply>();
let lastClearTime = 0;

export const PlacesHelper = {
  /**
   * Asks the chain's own service for places when the guest stops typing. If that service finds no
   * places or fails, asks the maps vendor. Each call cancels a search that has not started yet.
   * `onEnd` is called after every search that has started, even if it failed.
   */
  getSearchResult(
    query: string | undefined,
    minimumLength: number,
    onStart?: Callbacks['onStart'],
    onOwnReply?: Callbacks['onOwnReply'],
    onPredictions?: Callbacks['onPredictions'],
    onError?: Callbacks['onError'],
    onEnd?: () => void,
  ) {
    const text = query?.trim();
    clearTimeout(pendingSearch);
    if (!text || text.length < minimumLength) {
      onError?.(new PlacesError(PLACES_HELPER_CONST.THRESHOLD_ERROR));
      return;
    }
    pendingSearch = setTimeout(async () => {
      await search(text, { onStart, onOwnReply, onPredictions, onError });
      onEnd?.();
    }, TYPING_PAUSE);
  },
};

async function search(query: string, callbacks: Callbacks) {
  callbacks.onStart?.();
  try {
    const reply = await getOwnReply(query);
    if (!reply.response) {
      await askMapsVendor(query, callbacks);
      return;
    }
    trackAnswer('TAS', query, reply.suggestions?.length ?? 0);
    callbacks.onOwnReply?.(reply);
  } catch (error) {
    logError('The search for places failed', error);
    // Skip this without a connection, because the maps vendor cannot be reached either.
    if (error instanceof ServerError) await askMapsVendor(query, callbacks);
  }
}

async function getOwnReply(query: string) {
  const now = Date.now();
  if (now - lastClearTime > PLACES_HELPER_CONST.MAX_PERSISTENT_TIME) {
    replies.clear();
    lastClearTime = now;
  }
  const reply = replies.get(query) ?? (await fetchReply(query));
  replies.set(query, reply);
  return reply;
}

const place = optional({
  description: text,
  subHeading: text,
  enty: text,
  city: text,
  locality: text,
  ltln: text,
  turl: text,
});
const places = needed({ response: flag, suggestions: [place] });

async function fetchReply(query: string): Promise<AutoSuggestReply> {
  const start = Date.now();
  const reply = fit(places, await askService(getTasUrl(encodeURIComponent(query))));
  return { ...reply, time: Date.now() - start };
}

async function askMapsVendor(query: string, { onPredictions, onError }: Callbacks) {
  try {
    const predictions = await placesClient.getPredictions(query);
    onPredictions?.(predictions);
    trackAnswer('GAS', query, predictions.length);
  } catch (error) {
    onError?.(null);
    logError('The maps vendor could not search for places', error);
  }
}

function trackAnswer(source: 'TAS' | 'GAS', query: string, results: number) {
  AutoSuggestSearchAnalaytics({ args: { source, query, results } });
}
