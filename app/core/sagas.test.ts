import { createAction } from '@reduxjs/toolkit';
import { ServerError } from '@tarvilo/base';
import { call } from 'typed-redux-saga';
import { appReducer, updateErrorInfo } from '#/state/app/slice';
import { openStore } from '#test/store';
import { latestUntil, showFailure } from './sagas';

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

test.each<[string, ReturnType<typeof load | typeof clear>[], string[]]>([
  ['the newest one counts', [load('first'), load('second')], ['second']],
  ['a reset ends it', [load('first'), clear()], []],
  ['after a reset it starts anew', [load('first'), clear(), load('second')], ['second']],
  ['a failure does not end the watcher', [load('broken'), load('second')], ['second']],
])('of several requests %s', async (_, actions, expected) => {
  jest.spyOn(console, 'warn').mockImplementation();
  answers = {};
  shown = [];
  const { store } = openStore({ appReducer }, function* watcher() {
    yield* latestUntil(load, clear, loadPage);
  });
  actions.forEach(store.dispatch);
  for (const [page, answer] of Object.entries(answers)) answer(page);
  await Promise.resolve();
  expect(shown).toEqual(expected);
});

test('a failure keeps the action that failed', () => {
  const { store } = openStore({ appReducer }, function* () {
    yield* showFailure(new ServerError('Down'), 'Wallet', load('first'));
    yield* showFailure(new TypeError('No answer'), 'Wallet', load('second'));
  });
  expect(store.getState().appReducer.errorInfo).toMatchObject({
    errorMessage: 'Down',
    onScreen: 'Wallet',
    failedAction: load('first'),
  });
  store.dispatch(updateErrorInfo({ errorTitle: 'Other' }));
  expect(store.getState().appReducer.errorInfo.failedAction).toBeUndefined();
});
