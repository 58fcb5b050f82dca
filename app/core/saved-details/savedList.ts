import { type Action, createSlice, type PayloadAction, type Reducer } from '@reduxjs/toolkit';
import { type ApiResponseError, Toast } from '@tarvilo/base';
import { call, fork, put, type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import { fit, type Fitted, type Shape, text } from '#/lib/api/fit';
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
  /**
   * The saved item. Undefined if the answer contains no item, or a malformed one. The server has
   * saved the item in both cases.
   */
  data?: Item;
  message?: string;
}

export function readSaved<Kind extends Shape>(record: Kind, reply: unknown) {
  const { data, message } = fit({ message: text }, reply) as { data?: unknown; message: string };
  return { data: fit([record], [data])[0], message } as Saved<Fitted<Kind>>;
}

export interface SavedListState<Item = Stored> {
  isLoadingList: boolean;
  list: Item[];
  pageToLoad: number;
  totalPages: number;
  /**
   * True if items may have changed on another device. The list is then loaded again as soon as no
   * sheet is open.
   */
  isOutdated: boolean;
  /** True while the open sheet is saving or deleting its item. */
  isLoading: boolean;
  /** The items that are being saved or deleted, by the number of the sheet (see `sheet`). */
  changing: Record<number, Id>;
  isSheetOpen: boolean;
  /**
   * Number of the sheet. It goes up each time the sheet opens, so that a late answer does not close
   * or change a newer sheet.
   */
  sheet: number;
}

interface SavedListOptions<Item extends Stored, Draft> {
  name: string;
  /** The key of the list's state in the store. */
  reducerPath: string;
  requests: {
    fetchPage: (page: number, limit: number) => Promise<SavedPage<Item>>;
    create: (draft: Draft) => Promise<Saved<Item>>;
    edit: (draft: Draft & Stored) => Promise<Saved<Item>>;
    remove: (id: Id) => Promise<{ message?: string }>;
  };
  /**
   * Returns an action for the booking's form. If the guest has picked the item there, the action
   * updates it there, too.
   */
  follow: (item: Stored) => Action;
  /** Messages for the guest, if the server sends none. */
  texts: { created: string; updated: string; deleted: string };
}

const PAGE_SIZE = 10;

const initialState: SavedListState = {
  isLoadingList: true,
  list: [],
  pageToLoad: 1,
  totalPages: 1,
  isOutdated: false,
  isLoading: false,
  changing: {},
  isSheetOpen: false,
  sheet: 0,
};

function addPage(state: SavedListState, { items, totalPages }: SavedPage<Stored>) {
  // Some items may be in the list already, because pages shift when an item is added or deleted.
  const listed = new Set(state.list.map(({ id }) => id));
  state.list.push(...items.filter(({ id }) => !listed.has(id)));
  state.totalPages = totalPages;
  state.pageToLoad += 1;
}

/**
 * Creates the state and the saga of a list that is kept on the server for the guest's later
 * bookings.
 */
export function createSavedList<Item extends Stored, Draft>({
  name,
  reducerPath,
  requests,
  follow,
  texts,
}: SavedListOptions<Item, Draft>) {
  const slice = createSlice({
    name,
    reducerPath,
    initialState,
    reducers: {
      load(state, _: PayloadAction<{ page: number }>) {
        state.isLoadingList = true;
      },
      loaded(state, { payload }: PayloadAction<SavedPage<Stored>>) {
        state.isLoadingList = false;
        addPage(state, payload);
      },
      loadFailed(state) {
        state.isLoadingList = false;
      },
      outdate(state) {
        state.isOutdated = true;
      },
      /** Loads again all pages that have been loaded so far. */
      renew(state) {
        state.isOutdated = false;
      },
      renewed(state, { payload }: PayloadAction<SavedPage<Stored>[]>) {
        Object.assign(state, { list: [], pageToLoad: 1 });
        for (const page of payload) addPage(state, page);
      },
      create: (state, _: PayloadAction<object>) => ({ ...state, isLoading: true }),
      created: (state, { payload }: PayloadAction<Stored>) => ({
        ...state,
        // A list that was loaded before this answer may contain the item already.
        list: [payload, ...state.list.filter(({ id }) => id !== payload.id)],
      }),
      edit(state, { payload }: PayloadAction<Stored>) {
        state.isLoading = true;
        state.changing[state.sheet] = payload.id;
      },
      edited: (state, { payload }: PayloadAction<Stored>) => ({
        ...state,
        list: state.list.map((item) => (item.id === payload.id ? payload : item)),
      }),
      remove(state, { payload }: PayloadAction<Id>) {
        state.isLoading = true;
        state.changing[state.sheet] = payload;
      },
      removed: (state, { payload }: PayloadAction<Id>) => ({
        ...state,
        list: state.list.filter(({ id }) => id !== payload),
        // The deletion has moved an item of the next page into the page loaded last, so load that
        // page again.
        pageToLoad: Math.max(1, state.pageToLoad - 1),
      }),
      /** After a failure the sheet stays open, with what the guest has typed. */
      changeEnded(state, { payload }: PayloadAction<{ sheet: number; isSaved: boolean }>) {
        delete state.changing[payload.sheet];
        if (payload.sheet !== state.sheet) return;
        state.isLoading = false;
        if (payload.isSaved) state.isSheetOpen = false;
      },
      openSheet(state) {
        state.isSheetOpen = true;
        state.isLoading = false;
        state.sheet += 1;
      },
      closeSheet(state) {
        state.isSheetOpen = false;
      },
      reset: ({ sheet, changing }) => ({ ...initialState, sheet, changing }),
    },
  });
  const { actions } = slice;

  function* loadPage(action: ReturnType<typeof actions.load>) {
    const { page } = action.payload;
    const before = yield* select(slice.selectSlice);
    try {
      yield* put(actions.loaded(yield* call(requests.fetchPage, page, PAGE_SIZE)));
      const { list, pageToLoad, totalPages } = yield* select(slice.selectSlice);
      // The page had no new items, so load the next one: the list asks for more only after it has
      // grown.
      if (list.length === before.list.length && pageToLoad <= totalPages) {
        yield* put(actions.load({ page: pageToLoad }));
      }
    } catch (error) {
      yield* put(actions.loadFailed());
      // The error belongs to the list, not to a route, because the list is also part of a booking's
      // form.
      yield* showFailure(error, action.type, action, page > 1);
    }
  }

  function* renew() {
    const { pageToLoad, list } = yield* select(slice.selectSlice);
    const seen = Array.from({ length: Math.max(1, pageToLoad - 1) }, (_, index) => index + 1);
    const fetchSeen = () => Promise.all(seen.map((page) => requests.fetchPage(page, PAGE_SIZE)));
    const pages = yield* call(fetchSeen);
    // An item may have been saved, or another page loaded, since the request. The answer may not
    // contain them, so the list is then loaded again later.
    const isInTime = (yield* select(slice.selectSlice)).list === list;
    yield* put(isInTime ? actions.renewed(pages) : actions.outdate());
  }

  function* create({ payload }: ReturnType<typeof actions.create>) {
    yield* change(function* () {
      const { data, message } = yield* call(requests.create, payload as Draft);
      if (data) {
        yield* put(actions.created(data));
      } else {
        yield* put(actions.reset());
        yield* put(actions.load({ page: 1 }));
      }
      return message || texts.created;
    });
  }

  function* edit({ payload }: ReturnType<typeof actions.edit>) {
    yield* change(function* () {
      const { data, message } = yield* call(requests.edit, payload as unknown as Draft & Stored);
      yield* put(actions.edited(data ?? payload));
      yield* put(follow(data ?? payload));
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

  /** The numbers of the sheets that are saving or deleting an item. */
  const busy = new Set<number>();

  function* change(step: () => SagaGenerator<string>) {
    const { sheet } = yield* select(slice.selectSlice);
    // A second press in the same sheet would save everything twice.
    if (busy.has(sheet)) return;
    busy.add(sheet);
    let isSaved = false;
    try {
      Toast.show(yield* step());
      isSaved = true;
    } catch (error) {
      tellFailure(error);
      // Load the list again: another device may have deleted the item, or the server has saved it
      // and only the answer was lost.
      const { status } = error as Partial<ApiResponseError>;
      if (!status || status === 404) yield* put(actions.outdate());
    } finally {
      busy.delete(sheet);
      yield* put(actions.changeEnded({ sheet, isSaved }));
    }
  }

  function* watcher() {
    yield* fork(latestUntil, actions.load, actions.reset, loadPage);
    yield* fork(latestUntil, actions.renew, actions.reset, renew);
    yield* takeEvery(actions.create, create);
    yield* takeEvery(actions.edit, edit);
    yield* takeEvery(actions.remove, remove);
  }

  return { actions, watcher, reducer: slice.reducer as unknown as Reducer<SavedListState<Item>> };
}
