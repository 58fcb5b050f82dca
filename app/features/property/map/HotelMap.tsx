import { FImage, FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { useEffect, useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { LoadingSpinner, SafeAreaWrapper } from '#/core/components';
import { Coverable } from '#/core/components/Coverable';
import { lazyPart } from '#/core/components/lazyPart';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { NavigationService } from '#/core/navigation';
import { nativeDriver } from '#/lib/nativeDriver';
import { selectPropertyAddress } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { SearchProduct } from '../../search';
import { hasMapsKey } from './hasMapsKey';
import { LocationHeader } from './LocationHeader';
import { MapConstants, PLACES_HEIGHT } from './mapConstants';
import { PlacesPanel } from './PlacesPanel';
import { type MapView } from './types';
import { useDirections } from './useDirections';

const MapCanvas = lazyPart(() => import('./MapCanvas'));
const texts = Strings.HOTEL_MAP_SCREEN;

const SCREEN_OPENING_MS = 500;
const side = MapConstants.WINDOW_WIDTH / 20;
const besidePlaces = { top: 0, right: side, bottom: PLACES_HEIGHT, left: side };
const besideDirections = { top: 130, right: side, bottom: 165, left: side };

/** Shows the hotel on a map, places near it, and directions by car. */
export default function HotelMap() {
  const address = useAppSelector(selectPropertyAddress);
  const latitude = Number(address?.latitude) || 0;
  const longitude = Number(address?.longitude) || 0;
  const hotel = useMemo(() => ({ latitude, longitude }), [latitude, longitude]);

  const directions = useDirections(hotel);
  const { origin, found, isLoading, isSearching, setIsSearching } = directions;
  const isDirecting = !!found;
  const view = useMemo(
    (): MapView =>
      found
        ? { positions: found.path, insets: besideDirections }
        : { positions: [hotel], insets: besidePlaces },
    [found, hotel],
  );

  const { isMapShown, leave } = useMapMount();
  const { fade, slide } = usePanel(isDirecting);

  return (
    <SafeAreaWrapper disableBottom>
      <View style={styles.page}>
        {isMapShown && (
          <MapCanvas
            hotel={hotel}
            origin={origin}
            route={origin && !isLoading ? found?.path : undefined}
            view={view}
          />
        )}
        {/* Covers the map's edge. Otherwise the map would react to the swipe that goes back. */}
        <View style={styles.edge} />

        {hasMapsKey && (
          <Animated.View style={[styles.logo, slide('y', 0, LOGO_WAY)]}>
            <FImage source={ImageConst.googleLogo()} width={DP._72} height={DP._20} />
          </Animated.View>
        )}

        <Animated.View
          style={[styles.directions, slide('x', 0, MapConstants.HIDDEN_DIRECTION_BTN_POSITION)]}
        >
          <Coverable isCovered={isDirecting}>
            <FTouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={texts.DIRECTIONS}
              activeOpacity={0.8}
              disabled={isLoading}
              onPress={directions.startHere}
              style={styles.pill}
            >
              {isLoading ? (
                <LoadingSpinner activeColor={Color.WHITE} />
              ) : (
                <>
                  <Glyph name="directions" size={DP._20} color={Color.WHITE} />
                  <FText weight={500} style={styles.white}>
                    {texts.DIRECTIONS}
                  </FText>
                </>
              )}
            </FTouchableOpacity>
          </Coverable>
        </Animated.View>

        <Animated.View aria-hidden={!isDirecting} style={[styles.distance, fade]}>
          {isLoading ? (
            <LoadingSpinner activeColor={Color.WHITE} />
          ) : (
            <FText style={styles.white}>
              {texts.DRIVING_DISTANCE}
              <FText style={styles.dimmed}>{` ( ${texts.BY_CARR} ) : `}</FText>
              <FText weight={700} style={styles.white}>{`${found?.distance ?? 0} km`}</FText>
            </FText>
          )}
        </Animated.View>

        <Animated.View
          style={[
            styles.places,
            slide('y', -PLACES_HEIGHT, -MapConstants.HIDDEN_BOTTOM_SHEET_HEIGHT),
          ]}
        >
          <PlacesPanel
            isLowered={isDirecting}
            onOpen={origin && !isLoading ? directions.close : undefined}
          />
        </Animated.View>

        <Animated.View style={[styles.header, slide('y', -MapConstants.HIDDEN_HEADER_POSITION, 0)]}>
          <Coverable isCovered={!isDirecting}>
            <LocationHeader
              label={directions.label}
              onBack={leave}
              onPress={() => setIsSearching(true)}
            />
          </Coverable>
        </Animated.View>
        {!origin && !isDirecting && (
          <FTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Go back"
            onPress={leave}
            style={styles.back}
          >
            <Glyph name="arrow-left" size={DP._24} color={Color.WHITE} />
          </FTouchableOpacity>
        )}
      </View>
      <SearchProduct
        isDirectionSearch
        open={isSearching}
        handleClose={() => setIsSearching(false)}
        setLocation={directions.startFrom}
      />
    </SafeAreaWrapper>
  );
}

/**
 * Mounts the map after the page has opened, and removes it before the page closes, because mounting
 * and removing a map are slow.
 */
function useMapMount() {
  const [phase, setPhase] = useState<'opening' | 'shown' | 'leaving'>('opening');

  useEffect(() => {
    // Ignore a failure here, because the map is loaded again when it renders.
    MapCanvas.fetch().catch(() => undefined);
    const opening = setTimeout(() => setPhase('shown'), SCREEN_OPENING_MS);
    return () => clearTimeout(opening);
  }, []);

  useEffect(() => {
    if (phase === 'leaving') NavigationService.goBack();
  }, [phase]);

  return { isMapShown: phase === 'shown', leave: () => setPhase('leaving') };
}

/**
 * Animates everything that changes between places and directions with one value: 1 for places, 0
 * for directions.
 */
function usePanel(isDirecting: boolean) {
  const [panel] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const toValue = isDirecting ? 0 : 1;
    Animated.spring(panel, { toValue, friction: 10, useNativeDriver: nativeDriver }).start();
  }, [panel, isDirecting]);

  const between = (atPlaces: number, atDirections: number) =>
    panel.interpolate({ inputRange: [0, 1], outputRange: [atDirections, atPlaces] });

  return {
    fade: { opacity: between(0, 1) },
    slide: (axis: 'x' | 'y', atPlaces: number, atDirections: number) => {
      const way = between(atPlaces, atDirections);
      return { transform: [axis === 'x' ? { translateX: way } : { translateY: way }] };
    },
  };
}

const LOGO_WAY = PLACES_HEIGHT - MapConstants.PROVIDER_LOGO_BOTTOM_POSITION;
const abovePlaces = PLACES_HEIGHT + MapConstants.PROVIDER_LOGO_MARGIN_BOTTOM;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Color.WHITE },
  edge: { position: 'absolute', top: 0, bottom: 0, left: 0, width: DP._10 },
  logo: { position: 'absolute', bottom: abovePlaces, left: DP._12, pointerEvents: 'none' },
  directions: {
    position: 'absolute',
    right: DP._12,
    bottom: abovePlaces,
    minWidth: DP._124,
    height: DP._40,
  },
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DP._6,
    paddingHorizontal: DP._12,
    borderRadius: DP._20,
    backgroundColor: Color.LINK,
  },
  white: { color: Color.WHITE },
  dimmed: { color: Color.WHITE_08 },
  distance: {
    position: 'absolute',
    right: DP._16,
    bottom: DP._90,
    left: DP._16,
    alignItems: 'center',
    padding: DP._12,
    borderRadius: DP._8,
    backgroundColor: Color.LINK,
    pointerEvents: 'none',
  },
  places: {
    position: 'absolute',
    right: 0,
    bottom: -PLACES_HEIGHT,
    left: 0,
    height: PLACES_HEIGHT,
  },
  header: { position: 'absolute', top: 0, right: 0, left: 0, height: DP._80 },
  back: {
    position: 'absolute',
    top: DP._8,
    left: DP._8,
    alignItems: 'center',
    justifyContent: 'center',
    width: DP._40,
    height: DP._40,
    borderRadius: DP._20,
    backgroundColor: Color.BLACK_06,
  },
});
