/*
 * Renders a paged list of saved items with an add button and one shared sheet for adding, editing
 * and deleting. The caller supplies the list state, its actions and the functions that turn items
 * into cards and forms, so the screen does not depend on the kind of item. Mounting loads page 1
 * and unmounting resets the state. What the guest does becomes a dispatched action, and the result
 * comes back through the state prop. The sheet's type and item are local, while its open flag
 * lives in the store, where a successful save can close it.
 */
import { Button, FImage, FText, Glyph } from '@tarvilo/ui-kit';
import { type ComponentProps, useEffect, useLayoutEffect, useState } from 'react';
import { AppState, FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { selectPageErrors } from '#/state/app/selectors';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { CustomError } from '../components/CustomError';
import { ListEnd, useTryAgain } from '../components/ListEnd';
import { LoadingSpinner } from '../components/LoadingSpinner';
import { DetailsCard } from './DetailsCard';
import { DetailsSheet } from './DetailsSheet';
import { type FormData, type SavedForm } from './formData';
import { type createSavedList, type SavedListState } from './savedList';
import { SheetType } from './validation';

/** For a list in a booking's form, where the guest picks an item for the booking. */
export interface Picking<Item> {
  selectedItemId?: number | string;
  onSelect: (item: Item) => void;
  /** Opens the booking's own form for a new item. */
  onAdd: () => void;
}

interface SavedListScreenProps<Item, Data extends FormData> {
  state: SavedListState<Item>;
  actions: ReturnType<typeof createSavedList>['actions'];
  picture: ComponentProps<typeof FImage>['source'];
  texts: {
    loading: string;
    empty: string;
    tip: string;
    add: string;
    addHeading: string;
    editHeading: string;
  };
  describe: (item: Item) => { title: string; subTitle: string; text: string };
  /** Returns the form of an item, or an empty form for a new one. */
  getForm: (item?: Item) => Data;
  readForm: (data: Data) => object;
  /** Returns the item's name. The sheet shows it when it asks the guest to confirm the deletion. */
  nameDeleted: (item: Item) => string;
  /**
   * Called with the type just before the sheet opens. While picking, the add button calls
   * picking.onAdd instead, so ADD is not reported then.
   */
  onSheet?: (type: SheetType) => void;
  picking?: Picking<Item>;
}

/**
 * The list of saved travellers or GSTINs, loaded page by page. The guest changes the items or picks
 * one.
 */
export function SavedListScreen<Item extends { id: number | string }, Data extends FormData>({
  state,
  actions,
  picture,
  texts,
  describe,
  getForm,
  readForm,
  nameDeleted,
  onSheet,
  picking,
}: SavedListScreenProps<Item, Data>) {
  const { list, isLoadingList, pageToLoad, totalPages, isLoading, changing, isSheetOpen } = state;
  const dispatch = useAppDispatch();
  // The list's saga passes a failed load on under the type of the load action, so the same key
  // finds it here.
  const error = useAppSelector(selectPageErrors)[actions.load.type];
  const tryAgain = useTryAgain(actions.load.type);
  // pageToLoad is the next page, not the last one loaded. With 3 pages in total, it is 2 after the
  // first page, and 4 after the third, which ends the list. The length check keeps the footer away
  // from an empty list, whose initial state has pageToLoad 1 and totalPages 1.
  const hasMore = list.length > 0 && pageToLoad <= totalPages;
  // An undefined item means a new one. The values stay as they are when the sheet closes, and the
  // next opening replaces them.
  const [{ type, item }, setSheet] = useState<{ type: SheetType; item?: Item }>({
    type: SheetType.ADD,
  });

  // This is a layout effect. Otherwise the first render would show the error of the last visit.
  useLayoutEffect(() => {
    dispatch(actions.load({ page: 1 }));
    return () => {
      // The reset keeps the sheet number and the pending changes, so a late answer to an earlier
      // save still cannot affect a newer sheet.
      dispatch(actions.reset());
    };
  }, [dispatch, actions]);

  // Coming back to the foreground marks the list as outdated without loading it at once, because a
  // sheet may be open.
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active') dispatch(actions.outdate());
    });
    return () => subscription.remove();
  }, [dispatch, actions]);

  // Renewal waits for an open sheet, a running save or load, and a shown error. If the app returns
  // while a sheet is open, isOutdated stays true, and closing the sheet lets the effect dispatch
  // renew. That clears isOutdated, so the effect does not dispatch it again.
  const isBusy = isSheetOpen || isLoading || isLoadingList || !!error;
  const isToRenew = state.isOutdated && !isBusy;
  useEffect(() => {
    if (isToRenew) dispatch(actions.renew());
  }, [dispatch, actions, isToRenew]);

  function loadMore() {
    // The end of the list can be reached again while a page is still loading, and a second load
    // for the same page is not wanted.
    if (hasMore && !isLoadingList) dispatch(actions.load({ page: pageToLoad }));
  }

  function open(type: SheetType, item?: Item) {
    onSheet?.(type);
    setSheet({ type, item });
    dispatch(actions.openSheet());
  }

  function save({ data }: SavedForm<Data>) {
    // The item decides first: without one, this creates. An edit adds the id after the form's
    // values, so the stored id wins. A deletion needs the id alone and ignores the form data.
    if (!item) dispatch(actions.create(readForm(data)));
    else if (type === SheetType.EDIT) dispatch(actions.edit({ ...readForm(data), id: item.id }));
    else dispatch(actions.remove(item.id));
  }

  if (error) return <CustomError error={error} />;
  // Covers the first load only while there is nothing to show. When a further page loads, the
  // items stay visible and the footer shows the progress.
  if (isLoadingList && list.length === 0) {
    return (
      <View style={styles.waiting}>
        <LoadingSpinner />
        <FText>{texts.loading}</FText>
      </View>
    );
  }
  // The changing record maps sheet numbers to item ids, so a card stays marked while its item is
  // being saved, even if the guest has closed that sheet or opened another.
  return (
    <View style={styles.page}>
      <FlatList
        data={list}
        keyExtractor={({ id }, index) => String(id ?? index)}
        renderItem={({ item }) => (
          <DetailsCard
            {...describe(item)}
            isChanging={Object.values(changing).includes(item.id)}
            isPicked={picking && item.id === picking.selectedItemId}
            onSelect={() => picking?.onSelect(item)}
            onEditPress={() => open(SheetType.EDIT, item)}
            onDeletePress={() => open(SheetType.DELETE, item)}
          />
        )}
        ListEmptyComponent={<Empty picture={picture} title={texts.empty} tip={texts.tip} />}
        ListFooterComponent={
          hasMore ? <ListEnd isLoading={isLoadingList} tryAgain={tryAgain} /> : null
        }
        bounces={false}
        showsVerticalScrollIndicator={false}
        onEndReached={loadMore}
        onEndReachedThreshold={0.3}
        style={styles.list}
        contentContainerStyle={styles.items}
      />
      <View style={styles.bar}>
        <Button textFont="bold" onPress={picking ? picking.onAdd : () => open(SheetType.ADD)}>
          {texts.add}
        </Button>
      </View>
      <DetailsSheet
        open={isSheetOpen}
        type={type}
        title={type === SheetType.EDIT ? texts.editHeading : texts.addHeading}
        item={getForm(item)}
        isStored={!!item}
        deleted={item && nameDeleted(item)}
        isLoading={isLoading}
        handleSheetClose={() => dispatch(actions.closeSheet())}
        handleUpdateData={save}
      />
    </View>
  );
}

interface EmptyProps {
  picture: ComponentProps<typeof FImage>['source'];
  title: string;
  tip: string;
}

function Empty({ picture, title, tip }: EmptyProps) {
  // Scales the square picture with the window: a width of 390 gives 250.
  const size = useWindowDimensions().width / 1.56;
  return (
    <View style={styles.empty}>
      <FImage source={picture} width={size} height={size} />
      <FText weight={500} style={styles.emptyTitle}>
        {title}
      </FText>
      <View style={styles.tip}>
        <Glyph name="lightbulb-on-outline" size={DP._20} color={Color.GREY_75} />
        <FText style={styles.tipText}>{tip}</FText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DP._12 },
  page: { flex: 1, backgroundColor: Color.WHITE },
  list: { flex: 1 },
  items: { flexGrow: 1, gap: DP._16, padding: DP._16 },
  empty: { flex: 1, alignItems: 'center', gap: DP._16, paddingTop: DP._54 },
  emptyTitle: { fontSize: DP._16 },
  tip: { flexDirection: 'row', alignItems: 'center', gap: DP._8 },
  tipText: { flexShrink: 1, fontSize: DP._14, color: Color.GREY_75 },
  bar: {
    minHeight: DP._60,
    justifyContent: 'center',
    paddingHorizontal: DP._16,
    borderTopWidth: 1,
    borderTopColor: Color.GREY_9,
  },
});
