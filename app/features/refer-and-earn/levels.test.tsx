import { fireEvent, screen } from '@testing-library/react-native';
import { openStore } from '#test/store';
import { getAvatars } from './components/levels/avatars';
import { UserRewardLevelCard } from './components/levels/UserRewardLevelCard';
import { referAndEarnReducer } from './slice';

test.each([
  [5, 3, 'xxxx', 1],
  [0, 0, '', 0],
  [3, 4, 'xxx-', 0],
  [2, 10, 'xx--', 6],
])('%i friends of %i are drawn as %j and %i others', (referred, referrable, drawn, others) => {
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

test.each([
  ['folds up what is done', done, true, 'Max rewards claimed', 'Level unlocked'],
  ['keeps the current level open', { ...done, isCurrentLevel: true }, true, 'TRACK', 'Know more'],
  ['says what a locked level asks for', { isUnlocked: false }, true, 'Know more', 'TRACK'],
  ['says what an open level asks for', done, false, 'Refer 2 friends', 'TRACK'],
])('a list that shows progress or not (%#) %s', async (...row) => {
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
  expect(screen.queryByText(hidden)).toBeNull();
});

test('a level that is done opens and folds up again', async () => {
  const { draw } = openStore({ referAndEarnReducer });
  const props = { levelValue: 1, onKnowMore() {}, showLevelStatus: true, allowCollapse: true };
  await draw(<UserRewardLevelCard {...props} levelInfo={{ ...level, ...done }} />);
  await fireEvent.press(screen.getByText('Explorer'));
  expect(screen.getByText('TRACK')).toBeTruthy();
  await fireEvent.press(screen.getByText('Explorer'));
  expect(screen.queryByText('TRACK')).toBeNull();
});
