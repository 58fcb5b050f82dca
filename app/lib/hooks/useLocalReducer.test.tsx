import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import { act, render, renderHook } from '@testing-library/react-native';
import { useEffect } from 'react';
import { call, put, select, takeLatest } from 'redux-saga/effects';
import { useLocalReducer } from './useLocalReducer';

const form = createSlice({
  name: 'form',
  initialState: { mobile: '', isValid: false, reply: '' },
  reducers: {
    validate: (state, { payload }: PayloadAction<string>) => {
      state.mobile = payload;
      state.isValid = payload.length === 10;
    },
    send: () => {},
    sent: (state, { payload }: PayloadAction<string>) => {
      state.reply = payload;
    },
  },
});
const { validate, send, sent } = form.actions;
type FormState = ReturnType<typeof form.getInitialState>;

const written = jest.fn();
const request = jest.fn(async (mobile: string) => `code sent to ${mobile}`);

function* sendWorker() {
  const { mobile, isValid }: FormState = yield select();
  if (!isValid) return;
  const reply: string = yield call(request, mobile);
  written(reply);
  yield put(sent(reply));
}

function* saga() {
  yield takeLatest(send.type, sendWorker);
}

const nextTurns = () => act(() => new Promise((resolve) => setTimeout(resolve, 10)));

beforeEach(() => jest.clearAllMocks());

test('a worker sees all actions that were dispatched by the same press', async () => {
  const { result } = renderHook(() => useLocalReducer(form, saga));
  const { localDispatch } = result.current;

  act(() => {
    localDispatch(validate('9876543210'));
    localDispatch(send());
  });
  expect(result.current.localState.isValid).toBe(true);
  expect(request).not.toHaveBeenCalled();

  await nextTurns();
  expect(result.current.localState.reply).toBe('code sent to 9876543210');
  expect(result.current.localDispatch).toBe(localDispatch);
});

test('a child may dispatch while it mounts', async () => {
  function Form({ dispatch }: { dispatch: (action: UnknownAction) => void }) {
    useEffect(() => {
      dispatch(validate('9876543210'));
      dispatch(send());
    }, [dispatch]);
    return null;
  }
  function Screen() {
    return <Form dispatch={useLocalReducer(form, saga).localDispatch} />;
  }
  render(<Screen />);

  await nextTurns();
  expect(request).toHaveBeenCalledTimes(1);
});

test('closing the screen cancels a worker that waits for the network', async () => {
  let answer = (_reply: string) => {};
  request.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const { result, unmount } = renderHook(() => useLocalReducer(form, saga));
  act(() => {
    result.current.localDispatch(validate('9876543210'));
    result.current.localDispatch(send());
  });
  await nextTurns();
  expect(request).toHaveBeenCalled();

  unmount();
  answer('too late');
  await nextTurns();
  expect(written).not.toHaveBeenCalled();
});

test('without a saga actions only change the state', () => {
  const info = jest.spyOn(console, 'info').mockImplementation();
  const { result } = renderHook(() => useLocalReducer(form));
  act(() => result.current.localDispatch(validate('12')));

  expect(result.current.localState).toEqual({ mobile: '12', isValid: false, reply: '' });
  expect(info.mock.calls).toEqual([['Local reducer initialized without saga']]);
});
