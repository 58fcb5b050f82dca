import { logError } from '@tarvilo/base';
import { useEffect, useState } from 'react';
import { Utils } from '#/core/constants';
import { type PickedLocation } from '../../search';
import { findRoute, type Route } from './directions';
import { type Position } from './types';

/** The way to the hotel from where the guest is, or from a place that the guest picks. */
export function useDirections(hotel: Position) {
  const [origin, setOrigin] = useState<PickedLocation>();
  /** Stays when the next one cannot be found, as does the mode that shows it. */
  const [found, setFound] = useState<Route>();
  const [label, setLabel] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [isSearching, setIsSearching] = useState(false);
  const { latitude, longitude } = hotel;

  useEffect(() => {
    if (!origin) return;
    let isCurrent = true;
    const show = (route?: Route) => {
      if (!isCurrent) return;
      setIsLoading(false);
      if (route) setFound(route);
      else setOrigin(undefined);
    };
    findRoute(origin, { latitude, longitude }).then(show, (error) => {
      logError('There are no directions', error);
      show();
    });
    return () => {
      isCurrent = false;
    };
  }, [origin, latitude, longitude]);

  function startFrom(place: PickedLocation) {
    const isSame =
      Number(place.latitude) === origin?.latitude && Number(place.longitude) === origin.longitude;
    if (isSame) return;
    setOrigin(place);
    setLabel(place.text ?? '');
    setIsLoading(true);
  }

  async function startHere() {
    setIsLoading(true);
    const position = await Utils.currentLocationLtln(true);
    if (position) {
      startFrom({ text: 'Your location', ...position });
      return;
    }
    setIsLoading(false);
    setIsSearching(true);
  }

  function close() {
    setOrigin(undefined);
    setFound(undefined);
  }

  return {
    origin,
    label,
    found,
    isLoading,
    isSearching,
    setIsSearching,
    startFrom,
    startHere,
    close,
  };
}
