/*
 * Shows trips as cards in a paged row, where a card can be pressed to open its trip but offers no
 * further actions.
 */
import { useCallback } from 'react';
import { StyleSheet, type ListRenderItem, type StyleProp, type ViewStyle } from 'react-native';
import { cardWidth, PagedCards } from '../parts/PagedCards';
import { TripListingCard } from '../trips/TripListingCard';
import { type OnTripPress, type TripSummary } from '../types';

interface TripCarouselProps {
  trips: TripSummary[];
  title?: string;
  onCardPress: OnTripPress;
  style?: StyleProp<ViewStyle>;
}

export function TripCarousel({ trips, title, onCardPress, style }: TripCarouselProps) {
  // The trip is copied before `actionsDisabled` is set, so the caller's object keeps its own
  // value. The callback is the only dependency, because `styles` lives outside the component.
  const renderItem = useCallback<ListRenderItem<TripSummary>>(
    ({ item, index }) => (
      <TripListingCard
        item={{ ...item, actionsDisabled: true }}
        onCardPress={onCardPress}
        style={styles.card}
        index={index}
      />
    ),
    [onCardPress],
  );
  return (
    <PagedCards
      title={title}
      data={trips}
      keyOf={({ masterTripId }) => masterTripId}
      renderItem={renderItem}
      style={style}
    />
  );
}

const styles = StyleSheet.create({ card: { width: cardWidth } });
