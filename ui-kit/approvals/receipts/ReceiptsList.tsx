/*
 * Draws the receipts of an expense as tiles that can be pressed: a lone receipt gets one wide
 * tile, several share a horizontal strip. The given list goes through `placed` first, and the
 * indexes it attaches are the ones that both press handlers receive. Deletion runs through
 * `useDeletion` to the caller, who owns the list; a tile disappears once the caller passes a list
 * without it.
 */
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { cardRole } from '../../corporate/cardRole';
import { CardText } from '../../corporate/CardText';
import { TitleRow } from '../../corporate/TitleRow';
import { TrashButton } from '../../corporate/TrashButton';
import { File } from '../../icons/things';
import { FImage } from '../../images/FImage';
import { Strings } from '../../strings/corporate';
import { getPluralText } from '../../utils/words';
import { type ReceiptFile } from '../types';
import { placed } from './placed';
import { RECEIPT_LIST_VIEW_TYPE } from './ReceiptListView';
import { useDeletion } from './useDeletion';

/** A string is the URL of a receipt. */
type Receipt = ReceiptFile | string;

interface ReceiptsListProps {
  receipts?: Receipt[] | null;
  /** "image" shows pictures; any other type shows files with their names. */
  type?: string;
  /**
   * The index counts the entries of `receipts` as they were passed, including missing ones.
   */
  onImagePress?(receipt: Receipt, index: number): void;
  /** The user can add or delete receipts only if this handler is given. */
  onPressAddMore?: PressHandler;
  /**
   * Takes the same kind of index as `onImagePress`. Passing this handler alone does not bring up
   * the remove buttons.
   */
  onPressDelete?: (index: number) => void;
  /** False if the user must not delete the only receipt of an expense. */
  firstItemDelete?: boolean;
}

/** The receipts that an expense already has. */
export function ReceiptsList({
  receipts: given,
  type,
  onImagePress,
  onPressAddMore,
  onPressDelete,
  firstItemDelete = true,
}: ReceiptsListProps) {
  // For [null, A, B] this holds A with place 1 and B with place 2. The length is then 2, but a
  // press on B still reports 2, its index in the caller's list.
  const receipts = placed(given);
  // This hook has to stay above the early return, because React needs the same hooks in the same
  // order at each render, also when the list becomes empty.
  const deleteAt = useDeletion(receipts.length, onPressDelete);
  const [first] = receipts;
  // Without receipts nothing is drawn, so the title row and its "add more" link are absent, too.
  if (!first) return null;
  const isAlone = receipts.length === 1;
  // `firstItemDelete` matters for a lone receipt alone. With two receipts and `firstItemDelete`
  // false both can be removed, but as soon as one is gone the other loses its button.
  const canDelete = onPressAddMore && (!isAlone || firstItemDelete);

  // Both layouts use this function, so they differ in the tile's style and the icon's size. A
  // receipt that is a plain URL has no name: the tile then has no label, and the remove button
  // uses the place counted from 1, such as "3" for place 2.
  const drawTile = ({ receipt, place }: typeof first, style: StyleProp<ViewStyle>) => (
    <FTouchableOpacity
      {...cardRole(Boolean(canDelete))}
      testID={`receipt-${type}-${place}`}
      accessibilityLabel={nameOf(receipt)}
      onPress={() => onImagePress?.(receipt, place)}
      style={[styles.tile, style]}
    >
      {type === RECEIPT_LIST_VIEW_TYPE.IMAGE ? (
        <FImage source={{ uri: addressOf(receipt) }} style={styles.picture} />
      ) : (
        <>
          <File width={isAlone ? 32 : 26} height={isAlone ? 32 : 26} />
          <CardText numberOfLines={1}>{nameOf(receipt)}</CardText>
        </>
      )}
      {canDelete ? (
        <TrashButton
          entry={nameOf(receipt) ?? String(place + 1)}
          testID="removeIcon"
          onPress={() => deleteAt(place)}
          hitSlop={{ top: 10, bottom: 8, left: 8 }}
          style={styles.trash}
        />
      ) : null}
    </FTouchableOpacity>
  );

  return (
    <View style={styles.strip}>
      <TitleRow
        title={getPluralText(receipts.length, Strings.uploadedReceipt)}
        end={onPressAddMore && Strings.addMore}
        onEndPress={onPressAddMore}
        hitSlop={{ top: 10, bottom: 10, left: 10 }}
      />
      {isAlone ? (
        drawTile(first, styles.alone)
      ) : (
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          data={receipts}
          // Cameras give many pictures the same name, so the key contains the index, too.
          keyExtractor={({ receipt, place }) => `${addressOf(receipt)} ${place}`}
          renderItem={({ item }) => drawTile(item, styles.small)}
          style={styles.list}
          contentContainerStyle={styles.tiles}
        />
      )}
    </View>
  );
}

/**
 * Turns a null name into undefined, so callers have one "no name" case to handle.
 */
const nameOf = (receipt: Receipt) =>
  typeof receipt === 'string' ? undefined : (receipt.name ?? undefined);
const addressOf = (receipt: Receipt) => (typeof receipt === 'string' ? receipt : receipt.uri);

/**
 * `picture` fills the tile without taking part in its layout. The remove button is drawn after it
 * and therefore lies on top.
 */
const styles = StyleSheet.create({
  strip: { gap: 12 },
  list: { flexGrow: 0 },
  tiles: { gap: 8 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '#F2F4F9',
  },
  alone: { height: 154 },
  small: { width: 154, height: 80 },
  picture: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  trash: { position: 'absolute', top: 6, right: 6 },
});
