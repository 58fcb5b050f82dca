/*
 * Chooses what a guest sees on the invitation page from two facts, whether they are logged in and
 * whether the greeting was shown, and reads its data from the referAndEarn slice. While the slice
 * is loading, a placeholder takes the place of the page. A logged-out guest then gets a fixed
 * order of parts, whereas a logged-in guest gets an order that depends on the greeting, plus the
 * code editor and its sheet.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PartBoundary } from '#/core/components';
import { Color, DP } from '#/core/constants';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { hasAddressBook } from '../../sync-contacts';
import { CodeChangeSheet } from './code/CodeChangeSheet';
import { PersonalizeReferralCode } from './code/PersonalizeReferralCode';
import { UserRewardLevelCarousel } from './levels/UserRewardLevelCarousel';
import { FAQCard } from './refer/FAQCard';
import { HowItWorks } from './refer/HowItWorks';
import { ReferTabBanner } from './refer/ReferTabBanner';
import { ReferTabLoadingState } from './refer/ReferTabLoadingState';
import { StepsToFollow } from './refer/StepsToFollow';
import { SyncContactsWidget } from './refer/SyncContactsWidget';
import { ExploreMore, WelcomeStrip } from './refer/WelcomeSections';

/** Explains how inviting friends works and what it brings. */
export function ReferTab() {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const { isLoading, bannerData, stepsData, signupPoints, userSummary, showWelcomeScreen } =
    useAppSelector(({ referAndEarnReducer }) => referAndEarnReducer);
  /** A new guest sees the steps above the levels, even after the greeting has disappeared. */
  const [hasSeenWelcome, setHasSeenWelcome] = useState(false);
  // Setting state during render makes React render again at once, before the children. The second
  // half of the condition ends this after one extra pass; without it the component would loop.
  if (showWelcomeScreen && !hasSeenWelcome) setHasSeenWelcome(true);

  if (isLoading) return <ReferTabLoadingState />;

  const banner = (
    <PartBoundary key="banner">
      <ReferTabBanner bannerData={bannerData} />
    </PartBoundary>
  );
  // The keys are needed because this part and the steps are placed in an array below, whose order
  // can change.
  const levels = (
    <PartBoundary key="levels">
      <UserRewardLevelCarousel />
    </PartBoundary>
  );
  if (!isLoggedIn) {
    return (
      <Column>
        {banner}
        <StepsToFollow data={stepsData} />
        {levels}
        <FAQCard />
      </Column>
    );
  }

  // Points beyond the sign-up bonus count as experience: with a bonus of 50, a total of 50 gives
  // false and 80 gives true. Missing numbers count as 0, so a guest without a summary still gets
  // the full steps.
  const knowsSteps = (userSummary?.points ?? 0) > (signupPoints ?? 0) && !hasSeenWelcome;
  const steps = (
    <PartBoundary key="steps">
      {knowsSteps ? <HowItWorks data={stepsData} /> : <StepsToFollow data={stepsData} />}
    </PartBoundary>
  );
  return (
    <>
      <Column>
        {showWelcomeScreen && (
          <>
            <WelcomeStrip signupPoints={signupPoints} />
            <ExploreMore />
          </>
        )}
        {banner}
        {hasSeenWelcome ? [steps, levels] : [levels, steps]}
        {!userSummary?.isCodePersonalized && <PersonalizeReferralCode />}
        {hasAddressBook && <SyncContactsWidget />}
        <FAQCard />
      </Column>
      <CodeChangeSheet />
    </>
  );
}

/**
 * With "handled", a tap on a button works while the keyboard is open. By default the first tap
 * would just close the keyboard.
 */
function Column({ children }: React.PropsWithChildren) {
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={styles.column}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.BACKGROUND },
  column: { gap: DP._10, paddingBottom: DP._16 },
});
