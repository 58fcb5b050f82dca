import { logError, Toast } from '@tarvilo/base';
import { useEffect, useRef, useState } from 'react';
import { Utils } from '#/core/constants';
import { placesClient } from '#/lib/places/placesClient';
import { getPosition, isPrediction, type PlaceSuggestion } from '#/lib/places/suggestions';
import { hideFullScreenLoader, showFullScreenLoader } from '#/state/app/slice';
import { useAppDispatch } from '#/state/store/hooks';

/** The place where directions to a hotel start. */
export interface PickedLocation {
  text: string;
  latitude: number;
  longitude: number;
}

export const YOUR_LOCATION = 'Your location';

/** Finds the position of the picked place and passes it to `setLocation`. */
export function useDirectionPick(
  setLocation: ((place: PickedLocation) => void) | undefined,
  close: () => void,
) {
  const dispatch = useAppDispatch();
  const [isLocating, setIsLocating] = useState(false);
  const isLeft = useIsLeft();

  async function pickPlace(suggestion: PlaceSuggestion) {
    if (isLocating) return;
    setIsLocating(true);
    const place = await locate(suggestion);
    if (isLeft()) return;
    if (place) setLocation?.(place);
    else Toast.show('Something went wrong, please try again later.');
    close();
  }

  async function pickOwnPosition() {
    if (isLocating) return;
    setIsLocating(true);
    dispatch(showFullScreenLoader());
    const position = await Utils.currentLocationLtln();
    dispatch(hideFullScreenLoader());
    setIsLocating(false);
    if (isLeft() || !position?.latitude || !position.longitude) return;
    setLocation?.({ text: YOUR_LOCATION, ...position });
    close();
  }

  return { isLocating, pickPlace, pickOwnPosition };
}

async function locate(suggestion: PlaceSuggestion): Promise<PickedLocation | undefined> {
  try {
    if (isPrediction(suggestion)) {
      const { location } = await placesClient.lookUp(suggestion.placeID);
      return { text: suggestion.primaryText, ...location };
    }
    const { latitude, longitude } = getPosition(suggestion);
    if (!latitude || !longitude) throw new Error('The suggestion has no position');
    return { text: suggestion.description ?? '', latitude, longitude };
  } catch (error) {
    logError('The place could not be located', error);
    return undefined;
  }
}

/**
 * Returns a function that tells whether the guest has left the page. Late answers are then ignored.
 */
function useIsLeft() {
  const left = useRef(false);
  useEffect(() => {
    left.current = false;
    return () => {
      left.current = true;
    };
  }, []);
  return () => left.current;
}
