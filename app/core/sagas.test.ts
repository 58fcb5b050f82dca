import { createAction } from '@reduxjs/toolkit';
import { ServerError, Toast } from '@tarvilo/base';
import { call, takeLeading } from 'typed-redux-saga';
import { appReducer, forgetGuest } from '#/state/app/slice';
import { openStore } from '#test/store';
import { ApiError } from './errors/ApiError';
import { endAtSignOut, firstUntil, latestUntil, runToEnd, showFailure, underLoader } from './sagas';

const load = createAction<string>('load');
const clear = createAction('clear');

let answers: Record<string, (answer: string) => void>;
let shown: string[];

function* loadPage({ payload }: ReturnType<typeof load>) {
  if (payload === 'broken') throw new Error('No such page');
  const answer = yield* call(
    () => new Promise<string>((resolve) => Object.assign(answers, { [payload]: resolve })),
  );
  shown.push(answer);
}

const [first, second] = [load('first'), load('second')];

type Rule = typeof latestUntil | typeof firstUntil;

test.each<[string, Rule, ReturnType<typeof load | typeof clear>[], string[]]>([
  ['latestUntil runs the newest one to its end', latestUntil, [first, second], ['second']],
  ['latestUntil cancels the newest one at a reset', latestUntil, [first, clear()], []],
  [
    'latestUntil runs the next one after a reset',
    latestUntil,
    [first, clear(), second],
    ['second'],
  ],
  [
    'latestUntil runs the next one after a failure',
    latestUntil,
    [load('broken'), second],
    ['second'],
  ],
  ['firstUntil runs the first one to its end', firstUntil, [first, second], ['first']],
  ['firstUntil runs the next one after a reset', firstUntil, [first, clear(), second], ['second']],
])('of several requests, %s', async (_, watch, actions, expected) => {
  jest.spyOn(console, 'warn').mockImplementation();
  answers = {};
  shown = [];
  const { store } = openStore({ appReducer }, function* watcher() {
    yield* watch(load, clear, loadPage);
  });
  actions.forEach(store.dispatch);
  for (const [page, answer] of Object.entries(answers)) answer(page);
  await Promise.resolve();
  expect(shown).toEqual(expected);
});

test.each<[string, Error, boolean, number, object]>([
  ['instead of the page', new ServerError('Down'), false, 0, { errorMessage: 'Down' }],
  [
    'instead of the page if the answer is malformed',
    new TypeError('No list'),
    false,
    0,
    { errorTitle: 'Oops!' },
  ],
  ['in a toast if the page has content', new ServerError('Down'), true, 1, {}],
  [
    'in no toast after an ended session, which shows its own',
    new ApiError.CommonApiError(),
    true,
    0,
    {},
  ],
  ['instead of the page after an ended session', new ApiError.CommonApiError(), false, 0, {}],
])('a failure is shown %s', (_, error, hasContent, toasts, expected) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const toast = jest.spyOn(Toast, 'show').mockReset();
  const failedAction = load('first');
  const { store } = openStore({ appReducer }, () =>
    showFailure(error, 'Wallet', failedAction, hasContent),
  );
  expect(toast).toHaveBeenCalledTimes(toasts);
  const { pageErrors } = store.getState().appReducer;
  if (hasContent) expect(pageErrors).toEqual({});
  else expect(pageErrors).toMatchObject({ Wallet: { ...expected, failedAction } });
});

test.each<[string, string | undefined, string[]]>([
  ['the request has failed', undefined, ['failed']],
  ['with a text for late answers, the answer still counts', 'Not yet', ['told: Not yet', 'Mailed']],
])('after ten seconds the loader disappears, and %s', async (_, late, expected) => {
  jest.useFakeTimers();
  const told: string[] = [];
  jest.spyOn(Toast, 'show').mockImplementation((text) => void told.push(`told: ${text}`));
  const ask = () => new Promise<string>((resolve) => setTimeout(resolve, 20_000, 'Mailed'));
  const { store } = openStore({ appReducer }, function* wait() {
    try {
      told.push(yield* underLoader(ask, late));
    } catch {
      told.push('failed');
    }
  });
  const isCovered = () => store.getState().appReducer.fullScreenLoader;
  await jest.advanceTimersByTimeAsync(9_900);
  expect(isCovered()).toBe(true);
  await jest.advanceTimersByTimeAsync(200);
  expect(isCovered()).toBe(false);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(told).toEqual(expected);
  jest.useRealTimers();
});

test('a payment continues when the guest signs out, but the next guest gets nothing of it', async () => {
  const pay = createAction<string>('pay');
  const begun: string[] = [];
  let settle!: (receipt: string) => void;
  const payOnce = runToEnd(function* ({ payload }: ReturnType<typeof pay>) {
    begun.push(payload);
    shown.push(yield* call(() => new Promise<string>((resolve) => (settle = resolve))));
    return 'booking';
  });
  shown = [];
  const watcher = endAtSignOut(function* () {
    yield* takeLeading(pay, function* (action) {
      shown.push(`opened ${yield* payOnce(action)}`);
    });
  });
  const { store } = openStore({ appReducer }, watcher);
  store.dispatch(pay('first'));
  store.dispatch(forgetGuest());
  store.dispatch(pay('second'));
  settle('paid');
  await new Promise((resolve) => setTimeout(resolve));
  expect(begun).toEqual(['first']);
  expect(shown).toEqual(['opened undefined', 'paid']);
});
