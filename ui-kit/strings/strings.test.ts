import { Strings as Consumer } from './consumer';
import { Strings as Corporate } from './corporate';

test.each([
  [Consumer.view_results(0), 'View 0 result'],
  [Consumer.view_results('2'), 'View 2 results'],
  [Corporate.terminal('T3'), 'Terminal T3'],
  [Corporate.terminal(''), undefined],
  [Corporate.tapToSetPreference(true), 'Tap to reset preference'],
  [Corporate.viewDetails(), 'View more details'],
  [Corporate.saveAmount('₹500'), 'Save ₹500 '],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});
