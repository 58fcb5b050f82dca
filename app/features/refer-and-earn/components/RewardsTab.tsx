/*
 * Shows placeholders while the slice is loading, and then a list with one card per level. The
 * pressed card reports to useLevelDetails, which supplies both the opening function and the sheet
 * element, so one sheet serves the whole list. Progress figures and credit information scroll
 * along as the header of the list.
 */
import { Block } from '@tarvilo/ui-kit';
import { FlatList, StyleSheet, View } from 'react-native';
import { LoadingBand, PartBoundary } from '#/core/components';
import { Color, DP } from '#/core/constants';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { useLevelDetails } from './levels/useLevelDetails';
import { UserRewardLevelCard } from './levels/UserRewardLevelCard';
import { ProgressTrackers } from './rewards/ProgressTrackers';
import { TarvCreditsInfo } from './rewards/TarvCreditsInfo';

/** The rewards that the guest has earned by inviting friends, and those they can still earn. */
export function RewardsTab() {
  // Selects a single flag, so other changes in the slice do not render this component again. The
  // list mounts after loading, which means its hooks start fresh each time.
  const isLoading = useAppSelector(({ referAndEarnReducer }) => referAndEarnReducer.isLoading);
  return isLoading ? <RewardsTabLoadingState /> : <UserRewardLevelList />;
}

function UserRewardLevelList() {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const { levels, content, userSummary } = useAppSelector(
    ({ referAndEarnReducer }) => referAndEarnReducer,
  );
  const { openDetails, detailSheet } = useLevelDetails();
  // The empty object lets the three figures be read as undefined when there is no summary yet.
  const { signUps, points, rewards } = userSummary ?? {};
  // One figure above zero is enough: 0 sign-ups, 50 points and no rewards give true. The double
  // negation also keeps a bare 0 out of the JSX below, where React Native would try to draw it as
  // text outside a text element.
  const hasEarned = isLoggedIn && (!!signUps || !!points || !!rewards);
  // The name serves as the key, so two levels must not share one. The level number comes from the
  // position, index 0 being level 1, so the order of the array matters.
  return (
    <>
      <FlatList
        data={levels}
        keyExtractor={({ name }) => name}
        renderItem={({ item, index }) => (
          <PartBoundary of={item}>
            <UserRewardLevelCard
              levelInfo={item}
              levelValue={index + 1}
              onKnowMore={openDetails}
              showLevelStatus
              allowCollapse
            />
          </PartBoundary>
        )}
        ListHeaderComponent={
          <View style={styles.header}>
            {hasEarned && <ProgressTrackers {...userSummary} />}
            <TarvCreditsInfo data={content} />
          </View>
        }
        showsVerticalScrollIndicator={false}
        style={styles.page}
        contentContainerStyle={styles.list}
      />
      {detailSheet}
    </>
  );
}

function RewardsTabLoadingState() {
  return (
    <LoadingBand style={styles.loader}>
      <View style={[styles.white, { height: DP._45 }]}>
        <Block height={DP._20} />
      </View>
      <View style={styles.white}>
        {[0, 1, 2, 3].map((card) => (
          <Block key={card} height={DP._130} radius={DP._8} />
        ))}
      </View>
    </LoadingBand>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.BACKGROUND },
  list: { gap: DP._10, paddingVertical: DP._20, paddingHorizontal: DP._16 },
  header: { gap: DP._16, paddingBottom: DP._10 },
  loader: { flex: 1, gap: DP._16, backgroundColor: Color.BACKGROUND },
  white: { justifyContent: 'center', gap: DP._10, padding: DP._12, backgroundColor: Color.WHITE },
});
