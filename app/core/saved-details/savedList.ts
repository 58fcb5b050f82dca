import { createSlice, type PayloadAction, type Reducer } from '@reduxjs/toolkit';
import { Toast } from '@tarvilo/base';
import { call, fork, put, type SagaGenerator, takeLeading } from 'typed-redux-saga';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { showPageFailure } from '../components/toasts';
import { tellFailure } from '../errors/tellFailure';
import { latestUntil, showFailure } from '../sagas';

type Id = number | string;

interface Stored {
  id: Id;
}

interface SavedPage<Item> {
  items: Item[];
  totalPages: number;
}

interface Saved<Item> {
  data: Item;
  message?: string;
}

export interface SavedListState<Item = Stored> {
  isLoadingList: boolean;
  list: Item[];
  pageToLoad: number;
  totalPages: number;
  /** A change is on its way to the server. */
  isLoading: boolean;
  isSheetOpen: boolean;
}

interface SavedListOptions<Item extends Stored, Draft> {
  name: string;
  /** The route that shows the list. */
  onScreen: string;
  requests: {
    fetchPage: (page: number, limit: number) => Promise<SavedPage<Item>>;
    create: (draft: Draft) => Promise<Saved<Item>>;
    edit: (draft: Draft & Stored) => Promise<Saved<Item>>;
    remove: (id: Id) => Promise<{ message?: string }>;
  };
  /** What the guest reads when the server adds no words of its own. */
  texts: { created: string; updated: string; deleted: string };
}

const PAGE_SIZE = 10;

const initialState: SavedListState = {
  isLoadingList: false,
  list: [],
  pageToLoad: 1,
  totalPages: 1,
  isLoading: false,
  isSheetOpen: false,
};

const done = { isLoading: false, isSheetOpen: false };

/** State and requests of a list that the guest keeps on the server for later bookings. */
export function createSavedList<Item extends Stored, Draft>({
  name,
  onScreen,
  requests,
  texts,
}: SavedListOptions<Item, Draft>) {
  const slice = createSlice({
    name,
    initialState,
    reducers: {
      load(state, _: PayloadAction<{ page: number }>) {
        state.isLoadingList = true;
      },
      loaded(state, { payload }: PayloadAction<SavedPage<Stored>>) {
        state.isLoadingList = false;
        // Pages shift with every item that is added or deleted.
        const listed = new Set(state.list.map(({ id }) => id));
        state.list.push(...payload.items.filter(({ id }) => !listed.has(id)));
        state.totalPages = payload.totalPages;
        state.pageToLoad += 1;
      },
      loadFailed(state) {
        state.isLoadingList = false;
      },
      create: (state, _: PayloadAction<object>) => ({ ...state, isLoading: true }),
      created: (state, { payload }: PayloadAction<Stored>) => ({
        ...state,
        ...done,
        list: [payload, ...state.list],
      }),
      edit: (state, _: PayloadAction<Stored>) => ({ ...state, isLoading: true }),
      edited: (state, { payload }: PayloadAction<Stored>) => ({
        ...state,
        ...done,
        list: state.list.map((item) => (item.id === payload.id ? payload : item)),
      }),
      remove: (state, _: PayloadAction<Id>) => ({ ...state, isLoading: true }),
      removed: (state, { payload }: PayloadAction<Id>) => ({
        ...state,
        ...done,
        list: state.list.filter(({ id }) => id !== payload),
        // The page that came last has got an item of the next one.
        pageToLoad: Math.max(1, state.pageToLoad - 1),
      }),
      /** The sheet stays open with what was typed. */
      changeFailed(state) {
        state.isLoading = false;
      },
      openSheet(state) {
        state.isSheetOpen = true;
      },
      closeSheet(state) {
        state.isSheetOpen = false;
      },
      reset: () => initialState,
    },
  });
  const { actions } = slice;

  function* loadPage(action: ReturnType<typeof actions.load>) {
    const { page } = action.payload;
    try {
      yield* put(actions.loaded(yield* call(requests.fetchPage, page, PAGE_SIZE)));
    } catch (error) {
      yield* put(actions.loadFailed());
      if (page > 1) showPageFailure(action);
      else if (!(yield* showFailure(error, onScreen, action))) {
        tellFailure(error, ERROR_MESSAGE.FETCHING_TRAVELLER_DATA);
      }
    }
  }

  function* create({ payload }: ReturnType<typeof actions.create>) {
    yield* change(function* () {
      const { data, message } = yield* call(requests.create, payload as Draft);
      yield* put(actions.created(data));
      return message || texts.created;
    });
  }

  function* edit({ payload }: ReturnType<typeof actions.edit>) {
    yield* change(function* () {
      const { data, message } = yield* call(requests.edit, payload as unknown as Draft & Stored);
      yield* put(actions.edited(data));
      return message || texts.updated;
    });
  }

  function* remove({ payload }: ReturnType<typeof actions.remove>) {
    yield* change(function* () {
      const { message } = yield* call(requests.remove, payload);
      yield* put(actions.removed(payload));
      return message || texts.deleted;
    });
  }

  function* change(step: () => SagaGenerator<string>) {
    try {
      Toast.show(yield* step());
    } catch (error) {
      yield* put(actions.changeFailed());
      tellFailure(error, ERROR_MESSAGE.TRY_AGAIN_LATER);
    }
  }

  function* watcher() {
    yield* fork(latestUntil, actions.load, actions.reset, loadPage);
    // A second press while the first is on its way would save everything twice.
    yield* takeLeading(actions.create, create);
    yield* takeLeading(actions.edit, edit);
    yield* takeLeading(actions.remove, remove);
  }

  return { actions, watcher, reducer: slice.reducer as unknown as Reducer<SavedListState<Item>> };
}
