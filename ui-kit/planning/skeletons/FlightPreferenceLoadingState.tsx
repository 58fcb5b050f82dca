/*
 * Draws the placeholder for a page of flight choices that is still loading. `includeReturnFlight`
 * decides the layout: without it, one column of wide cards fills the page; with it, a bar of
 * direction labels appears and a narrow column stands beside the first. The page keeps no state,
 * and a back press goes straight to the shared `Header`. Its frame, light blocks and outline come
 * from `parts`, so a change there also shows here.
 */
import { StyleSheet, View } from 'react-native';
import { type PressHandler } from '../../button/types';
import { CardText } from '../../corporate/CardText';
import { Skeleton, SkeletonBlock } from '../../corporate/Skeleton';
import { FlightArrow } from '../../itinerary/flight/FlightArrow';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils/layout';
import { frame, Header, LightBlock, PreferenceOutline } from './parts';

interface FlightPreferenceLoadingStateProps {
  /**
   * Splits the width 0.8 to 0.2 when true: on a screen 360 wide, the outward column gets 288 and
   * the return column 72.
   */
  includeReturnFlight?: boolean;
  onBackClick?: PressHandler;
}

export function FlightPreferenceLoadingState({
  includeReturnFlight,
  onBackClick,
}: FlightPreferenceLoadingStateProps) {
  // The five and six cards are fixed numbers, not the number of flights. The index can serve as
  // key, because the cards hold no state and are not reordered.
  return (
    <View style={styles.page}>
      <Header onBackClick={onBackClick} space={24} />
      {includeReturnFlight ? <Bar /> : null}
      <View style={styles.columns}>
        <View style={includeReturnFlight ? styles.outward : styles.whole}>
          {Array.from({ length: 5 }, (_, index) => (
            <LoadingPreferenceCard key={index} />
          ))}
        </View>
        {includeReturnFlight ? (
          <View style={styles.return}>
            {Array.from({ length: 6 }, (_, index) => (
              <LoadingPreferenceCard2 key={index} />
            ))}
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The outward half grows into the space that the return label leaves, which pushes that label to
 * the right edge. The 40% is measured against that half, not against the whole bar.
 */
const Bar = () => (
  <Skeleton style={styles.bar}>
    <View style={styles.ends}>
      <View style={styles.direction}>
        <CardText type="medium">{Strings.depart}</CardText>
        <SkeletonBlock width="40%" height={16} />
      </View>
      <CardText type="medium">{Strings.return}</CardText>
    </View>
  </Skeleton>
);

const LoadingPreferenceCard = () => (
  <Skeleton style={[frame, styles.card]}>
    <View style={styles.ends}>
      <View style={styles.airline}>
        <LightBlock width={32} height={32} radius={16} />
        <LightBlock width={48} height={16} style={styles.name} />
        <CardText>|</CardText>
        <LightBlock width={48} height={16} />
      </View>
      <LightBlock width={48} height={16} />
    </View>
    <View style={[styles.ends, styles.route]}>
      <SkeletonBlock width={52} height={21} />
      <View style={styles.arrow}>
        <FlightArrow />
      </View>
      <SkeletonBlock width={52} height={21} />
    </View>
    <View style={[styles.ends, styles.times]}>
      <SkeletonBlock width="10%" height={14} />
      <SkeletonBlock width="35%" height={14} />
      <SkeletonBlock width="10%" height={14} />
    </View>
    <PreferenceOutline />
  </Skeleton>
);

/** A narrow placeholder for a return flight, next to the outbound flights. */
const LoadingPreferenceCard2 = () => (
  <Skeleton style={styles.narrowCard}>
    <LightBlock width={32} height={32} radius={16} />
    <LightBlock width={52} height={21} style={styles.route} />
    <LightBlock width="50%" height={14} style={styles.times} />
  </Skeleton>
);

/**
 * The wide and the narrow card share `route` and `times`. Both cards start with 16 of padding and
 * a block 32 high, so the shared margins keep the rows of the first pair level.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Color.WHITE },
  columns: { flexDirection: 'row' },
  whole: { flex: 1 },
  outward: { flex: 0.8 },
  return: { flex: 0.2 },
  bar: {
    marginBottom: 16,
    paddingVertical: 13,
    paddingHorizontal: 16,
    backgroundColor: Color.PALE_GREY,
  },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  direction: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  card: { padding: 16 },
  airline: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, marginLeft: 8 },
  route: { marginTop: 18 },
  arrow: { top: 1 },
  times: { marginTop: 8 },
  narrowCard: {
    marginBottom: 8,
    paddingVertical: 16,
    paddingLeft: 16,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Color.WHITE,
    ...shadowObj,
  },
});
