/*
 * Draws the placeholder for a page of hotel choices that is still loading: a header and six equal
 * cards. The `offline` flag passes from the page to each card, where it removes the blocks for
 * details that such hotels lack and lengthens the terms. The page keeps no state, and the header,
 * frame and outline come from `parts`.
 */
import { StyleSheet, View } from 'react-native';
import { type PressHandler } from '../../button/types';
import { Skeleton, SkeletonBlock } from '../../corporate/Skeleton';
import { Separator } from '../../separators/Separator';
import { Color } from '../../theme/color';
import { frame, Header, PreferenceOutline } from './parts';

interface HotelPreferenceLoadingStateProps {
  /** True for hotels that have an address, but no pictures or ratings. */
  offline?: boolean;
  onBackClick?: PressHandler;
}

/**
 * `offline` gets its default here, so the card can require a plain boolean.
 */
export function HotelPreferenceLoadingState({
  offline = false,
  onBackClick,
}: HotelPreferenceLoadingStateProps) {
  return (
    <View style={styles.page}>
      <Header onBackClick={onBackClick} space={16} />
      {Array.from({ length: 6 }, (_, index) => (
        <LoadingPreferenceCard key={index} offline={offline} />
      ))}
    </View>
  );
}

const LoadingPreferenceCard = ({ offline }: { offline: boolean }) => (
  <Skeleton style={frame}>
    {offline ? null : (
      <View style={styles.pictures}>
        <SkeletonBlock height={146} style={styles.picture} />
        <SkeletonBlock height={146} style={styles.nextPicture} />
      </View>
    )}
    <View style={styles.body}>
      <SkeletonBlock width="25%" height={18} />
      <SkeletonBlock width="50%" height={18} style={styles.name} />
      {offline ? null : (
        <>
          <SkeletonBlock width="64%" height={14} style={styles.address} />
          <SkeletonBlock width="58%" height={14} style={styles.rating} />
          <SkeletonBlock width="50%" height={14} style={styles.colleagues} />
        </>
      )}
      <View style={styles.amount}>
        <View style={styles.terms}>
          {offline ? (
            <>
              <SkeletonBlock width="150%" height={10} style={styles.line} />
              <SkeletonBlock width="150%" height={10} style={styles.line} />
            </>
          ) : null}
          <SkeletonBlock width={offline ? '50%' : '90%'} height={10} />
        </View>
        <View style={styles.price}>
          <SkeletonBlock width={80} height={21} />
          <SkeletonBlock width={100} height={10} style={styles.note} />
        </View>
      </View>
    </View>
    <View style={styles.footer}>
      <Separator />
      <PreferenceOutline />
    </View>
  </Skeleton>
);

/**
 * The two pictures share the width 0.7 to 0.3, after the gap of 1 is taken off.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Color.WHITE },
  pictures: { flexDirection: 'row', gap: 1 },
  picture: { flex: 0.7 },
  nextPicture: { flex: 0.3 },
  body: { paddingTop: 12, paddingHorizontal: 8 },
  name: { marginTop: 6 },
  address: { marginTop: 4 },
  rating: { marginTop: 12 },
  colleagues: { marginTop: 6 },
  amount: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: 5,
  },
  // The block is narrow, so that its longest line does not reach the price.
  terms: { width: '40%' },
  line: { marginBottom: 4 },
  price: { alignItems: 'flex-end' },
  note: { marginTop: 4 },
  footer: { padding: 16 },
});
