/*
 * Checks how a referral level is drawn: first the pure calculation of the friends' avatars, then
 * the card with its collapsed and open states. The card tests start from one shared level and
 * override only the fields that matter for the case.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openStore } from '#test/store';
import { getAvatars } from './components/levels/avatars';
import { UserRewardLevelCard } from './components/levels/UserRewardLevelCard';
import { referAndEarnReducer } from './slice';

// The rows fit a limit of four avatars. With 2 friends of 10, two are active, two are inactive,
// and 10 - 4 = 6 are counted as others. With 5 friends of 3, the larger number counts, so four are
// active and 5 - 4 = 1 is left over.
test.each([
  [5, 3, 'xxxx', 1],
  [0, 0, '', 0],
  [3, 4, 'xxx-', 0],
  [2, 10, 'xx--', 6],
])('%i friends of %i appear as %j and %i others', (referred, referrable, drawn, others) => {
  const { areActive, ...rest } = getAvatars(referred, referrable);
  expect(areActive.map((isActive) => (isActive ? 'x' : '-')).join('')).toBe(drawn);
  expect(rest.others).toBe(others);
});

const level = {
  levelId: 1,
  name: 'Explorer',
  description: ['Refer 2 friends'],
  isUnlocked: true,
  isCompleted: false,
  isCurrentLevel: false,
  pointsSummary: { availablePoints: 0, earnedPoints: 200, totalPoints: 200 },
  referredUsersCount: 2,
  referrableUsersCount: 2,
  rewardSummary: 'A scratch card',
  targetSummary: 'All friends are here',
};
const done = { isCompleted: true };

// Each row gives the end of the test's name, the changes to the level, whether the card is part of
// the list, a text that must appear and one that must not.
test.each([
  ['is collapsed if the level is completed', done, true, 'Max rewards claimed', 'Level unlocked'],
  [
    'stays open for the current level',
    { ...done, isCurrentLevel: true },
    true,
    'TRACK',
    'Know more',
  ],
  ['tells what to do for a locked level', { isUnlocked: false }, true, 'Know more', 'TRACK'],
  ['tells what to do for an open level', done, false, 'Refer 2 friends', 'TRACK'],
])('a card of a level (%#) %s', async (...row) => {
  const [, changes, isList, shown, hidden] = row;
  const { draw } = openStore({ referAndEarnReducer });
  await draw(
    <UserRewardLevelCard
      levelInfo={{ ...level, ...changes }}
      levelValue={1}
      onKnowMore={() => {}}
      showLevelStatus={isList}
      allowCollapse={isList}
    />,
  );
  expect(screen.getByText(shown)).toBeTruthy();
  // queryByText returns null for a missing text, whereas getByText would throw.
  expect(screen.queryByText(hidden)).toBeNull();
});

// The level is completed but not the current one, so the card starts collapsed. TRACK is visible
// only while it is open.
test('a completed level can be opened and collapsed again', async () => {
  const { draw } = openStore({ referAndEarnReducer });
  const props = { levelValue: 1, onKnowMore() {}, showLevelStatus: true, allowCollapse: true };
  await draw(<UserRewardLevelCard {...props} levelInfo={{ ...level, ...done }} />);
  await fireEvent.press(screen.getByText('Explorer'));
  expect(screen.getByText('TRACK')).toBeTruthy();
  await fireEvent.press(screen.getByText('Explorer'));
  expect(screen.queryByText('TRACK')).toBeNull();
});
