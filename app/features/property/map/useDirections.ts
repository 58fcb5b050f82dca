import { logError, Toast } from '@tarvilo/base';
import { useEffect, useState } from 'react';
import { Strings, Utils } from '#/core/constants';
import { type PickedLocation, YOUR_LOCATION } from '../../search';
import { findRoute, type Route } from './directions';
import { type Position } from './types';

/** Finds a route to the hotel from the guest's position, or from a place that they pick. */
export function useDirections(hotel: Position) {
  /** The last route and its start. They remain if the next route cannot be found. */
  const [wanted, setWanted] = useState<PickedLocation>();
  /** The last route and its start. Kept if the next route cannot be found. */
  const [found, setFound] = useState<Route & { from: PickedLocation }>();
  const [isLocating, setIsLocating] = useState(false);
  const [isSearching, setIsSearching] = useState(false);
  const { latitude, longitude } = hotel;
  const origin = wanted ?? found?.from;

  useEffect(() => {
    if (!wanted) return;
    let isCurrent = true;
    const show = (route?: Route) => {
      if (!isCurrent) return;
      setWanted(undefined);
      if (route) setFound({ ...route, from: wanted });
      else Toast.show(Strings.HOTEL_MAP_SCREEN.NO_ROUTE, true);
    };
    findRoute(wanted, { latitude, longitude }).then(show, (error) => {
      logError('There are no directions', error);
      show();
    });
    return () => {
      isCurrent = false;
    };
  }, [wanted, latitude, longitude]);

  function startFrom(place: PickedLocation) {
    const isSame = place.latitude === origin?.latitude && place.longitude === origin.longitude;
    if (!isSame) setWanted(place);
  }

  async function startHere() {
    setIsLocating(true);
    const position = await Utils.currentLocationLtln(true);
    setIsLocating(false);
    if (position) startFrom({ text: YOUR_LOCATION, ...position });
    else setIsSearching(true);
  }

  function close() {
    setWanted(undefined);
    setFound(undefined);
  }

  return {
    origin,
    label: origin?.text ?? '',
    found,
    isLoading: isLocating || !!wanted,
    isSearching,
    setIsSearching,
    startFrom,
    startHere,
    close,
  };
}
