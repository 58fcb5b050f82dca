/*
 * Shows the tabs of the trip list above five grey cards while the trips are loading. The tabs get
 * the caller's data and `onChange`, so the user can switch lists before the trips arrive. The
 * labels for sorting and filtering are plain views without press handlers. `showSortAndFilter`
 * decides both whether these labels appear and which margin the list has.
 */
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Skeleton, SkeletonBlock } from '../../corporate/Skeleton';
import { Filter, Sort } from '../../icons/actions';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils/layout';
import { ListTypeFilter, type ListTypeFilterProps } from './ListTypeFilter';

/**
 * The three props for the tabs take their types from `ListTypeFilter` and are passed on to it as
 * they are. A change of these types there also applies here.
 */
interface TripCardLoadingStateProps extends Pick<
  ListTypeFilterProps,
  'data' | 'selected' | 'onChange'
> {
  showSortAndFilter?: boolean;
}

/** Placeholders for a list of trips that is loading. The tabs above the list already work. */
export function TripCardLoadingState({
  showSortAndFilter = true,
  ...tabs
}: TripCardLoadingStateProps) {
  // The grey cards have no data and their order is fixed, so the index is sufficient as a key.
  return (
    <>
      <View style={styles.header}>
        <ListTypeFilter {...tabs} />
        {showSortAndFilter ? (
          <View style={styles.labels}>
            <View style={styles.label}>
              <Sort width={18} height={18} />
              <CardText color={Color.DODGER_BLUE}>{Strings.sort}</CardText>
            </View>
            <View style={styles.label}>
              <Filter width={18} height={18} />
              <CardText color={Color.DODGER_BLUE}>{Strings.filter}</CardText>
            </View>
          </View>
        ) : null}
      </View>
      <View style={[styles.list, !showSortAndFilter && styles.alone]}>
        {Array.from({ length: 5 }, (_, index) => (
          <Skeleton key={index} style={styles.card}>
            <SkeletonBlock width={52} height={24} />
            <SkeletonBlock width={100} height={17} />
            <SkeletonBlock width={200} height={17} />
            <SkeletonBlock width={140} height={17} />
            <Separator />
            <SkeletonBlock width={70} height={16} style={styles.action} />
          </Skeleton>
        ))}
      </View>
    </>
  );
}

/**
 * `alone` applies only when the labels are absent, because their row then no longer separates the
 * tabs from the list with its margins of 24 and 16. In `card` the shadow is spread first, so the
 * values after it win if both set the same property.
 */
const styles = StyleSheet.create({
  header: { marginHorizontal: 24 },
  labels: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 24,
    marginTop: 24,
    marginBottom: 16,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  list: { paddingHorizontal: 16, backgroundColor: Color.WHITE },
  alone: { marginTop: 54 },
  card: {
    ...shadowObj,
    gap: 8,
    padding: 16,
    marginBottom: 8,
    borderRadius: 8,
    borderWidth: 0.5,
    borderColor: Color.LIGHT_PERIWINKLE,
    backgroundColor: Color.WHITE,
  },
  action: { alignSelf: 'flex-end' },
});
