/*
 * Checks two ways in which a stored page error leaves appReducer: dropPageError with its route,
 * and a new dispatch of the failed action.
 */
import { appReducer, dropPageError, showPageError } from './slice';

const load = { type: 'load', payload: 1 };
const error = { errorTitle: 'Oops!', errorMessage: 'Down', failedAction: load };

test.each([
  ['its page closes', dropPageError('Wallet')],
  ['the failed request is repeated', { ...load, payload: 2 }],
])('an error disappears when %s, and those of other pages stay', (_, action) => {
  // Needs its own type, because a repeated request clears errors by type, whatever the payload.
  const other = { ...error, failedAction: { type: 'loadOther' } };
  const actions = [
    showPageError({ route: 'Wallet', error }),
    showPageError({ route: 'Trips', error: other }),
    action,
  ];
  expect(actions.reduce(appReducer, undefined)?.pageErrors).toEqual({ Trips: other });
});
