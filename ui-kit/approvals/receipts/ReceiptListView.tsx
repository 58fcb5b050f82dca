import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View, type ScrollView } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { ButtonPair } from '../../corporate/buttons';
import { cardRole } from '../../corporate/cardRole';
import { CardText } from '../../corporate/CardText';
import { TrashButton } from '../../corporate/TrashButton';
import { Cross } from '../../icons/actions';
import { File } from '../../icons/things';
import { FImage } from '../../images/FImage';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { getPluralText } from '../../utils/words';
import { type ReceiptFile } from '../types';
import { placed } from './placed';
import { useDeletion } from './useDeletion';

export const RECEIPT_LIST_VIEW_TYPE = { IMAGE: 'image', LIST: 'list' } as const;

/** Width of a receipt divided by its height. */
const RATIO = 0.55;

interface ReceiptListViewProps {
  data: ReceiptFile[];
  type?: string;
  onClosePress?: PressHandler;
  onImagePress?(receipt: ReceiptFile, index: number): void;
  onPressDelete?: (index: number) => void;
  onScanAgainPress?: PressHandler;
  /**
   * True to make "Add another" look disabled. A press still calls `onScanAgainPress`, and the
   * caller decides what happens.
   */
  scanDisabled?: boolean;
  onUploadReceiptPress?: PressHandler;
}

/**
 * Shows the receipts that the user has just picked but not yet uploaded. The view fills its parent.
 */
export function ReceiptListView({ data, ...view }: ReceiptListViewProps) {
  const { type, onClosePress, onScanAgainPress, scanDisabled, onUploadReceiptPress } = view;
  const receipts = placed(data);
  const onPressDelete = useDeletion(receipts.length, view.onPressDelete);
  const isImage = type === RECEIPT_LIST_VIEW_TYPE.IMAGE;
  const isList = type === RECEIPT_LIST_VIEW_TYPE.LIST;
  const Body = !isList && receipts.length < 2 ? Single : isImage ? Pictures : Files;

  return (
    <View style={styles.view}>
      <FTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={Strings.cancel}
        onPress={onClosePress}
        hitSlop={8}
        style={[styles.close, { marginBottom: isImage ? 74 : 40 }]}
      >
        <Cross />
      </FTouchableOpacity>
      {isImage ? null : (
        <CardText type="medium" size={16} role="heading" style={styles.heading}>
          {getPluralText(receipts.length, Strings.selectedFile)}
        </CardText>
      )}
      <View style={[styles.body, isList && styles.white]}>
        <Body receipts={receipts} onImagePress={view.onImagePress} onPressDelete={onPressDelete} />
      </View>
      <ButtonPair
        left={{
          label: Strings.addAnother,
          color: Color.DARK_SLATE_BLUE,
          onPress: onScanAgainPress,
          style: scanDisabled && styles.dimmed,
        }}
        right={{ label: Strings.upload, onPress: onUploadReceiptPress }}
        style={styles.buttons}
      />
    </View>
  );
}

interface BodyProps extends Pick<ReceiptListViewProps, 'onImagePress' | 'onPressDelete'> {
  receipts: Placed[];
}

type Placed = ReturnType<typeof placed<ReceiptFile>>[number];

const keyOf = ({ receipt, place }: Placed) => `${receipt.id} ${place}`;

function Single({ receipts: [only], onImagePress }: BodyProps) {
  if (!only) return null;
  const { receipt, place } = only;
  return (
    <FTouchableOpacity
      accessibilityRole="imagebutton"
      accessibilityLabel={receipt.name ?? undefined}
      onPress={() => onImagePress?.(receipt, place)}
      style={styles.single}
    >
      <FImage source={{ uri: receipt.uri }} resizeMode="contain" style={styles.whole} />
    </FTouchableOpacity>
  );
}

/** Keeps the newest receipt in view. */
function useNewestInView() {
  const list = useRef<FlatList<Placed>>(null);
  const scrollToEnd = () => {
    // Call `scrollToEnd` of the scroll view, not of the list. The list's method needs the sizes of
    // the rows, and phones report them later than the size of the content.
    const scroller = list.current?.getNativeScrollRef() as ScrollView | null | undefined;
    scroller?.scrollToEnd();
  };
  return { ref: list, onContentSizeChange: scrollToEnd };
}

function Pictures({ receipts, onImagePress, onPressDelete }: BodyProps) {
  const newestInView = useNewestInView();
  const [height, setHeight] = useState(0);
  return (
    <FlatList
      {...newestInView}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={receipts}
      keyExtractor={keyOf}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      renderItem={({ item: { receipt, place } }) => (
        <FTouchableOpacity
          {...cardRole(true)}
          accessibilityLabel={receipt.name ?? undefined}
          onPress={() => onImagePress?.(receipt, place)}
          style={[styles.picture, { height, width: height * RATIO }]}
        >
          <FImage source={{ uri: receipt.uri }} resizeMode="contain" style={styles.whole} />
          <TrashButton
            entry={receipt.name}
            size={32}
            onPress={() => onPressDelete?.(place)}
            hitSlop={8}
            style={styles.trash}
          />
        </FTouchableOpacity>
      )}
      contentContainerStyle={styles.pictures}
    />
  );
}

function Files({ receipts, onImagePress, onPressDelete }: BodyProps) {
  const newestInView = useNewestInView();
  return (
    <FlatList
      {...newestInView}
      data={receipts}
      keyExtractor={keyOf}
      ItemSeparatorComponent={Line}
      renderItem={({ item: { receipt, place } }) => (
        <FTouchableOpacity
          {...cardRole(receipts.length > 1)}
          onPress={() => onImagePress?.(receipt, place)}
          style={styles.file}
        >
          <File />
          <View style={styles.name}>
            <CardText size={14} numberOfLines={1}>
              {receipt.name}
            </CardText>
            {receipt.size ? (
              <CardText color={Color.GREY_PURPLE}>
                {`${Math.floor(receipt.size / 1000)} ${Strings.kb}`}
              </CardText>
            ) : null}
          </View>
          {receipts.length > 1 ? (
            <TrashButton
              entry={receipt.name}
              size={32}
              fill={Color.PALE_GREY}
              onPress={() => onPressDelete?.(place)}
              hitSlop={8}
            />
          ) : null}
        </FTouchableOpacity>
      )}
    />
  );
}

const Line = () => <Separator style={styles.line} />;

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: Color.WHITE },
  close: { alignSelf: 'flex-end', marginTop: 16, marginRight: 16 },
  heading: { marginHorizontal: 16, marginBottom: 12 },
  body: { flex: 1, backgroundColor: 'rgb(243,243,243)' },
  white: { backgroundColor: Color.WHITE },
  buttons: { marginTop: 64, marginHorizontal: 16, marginBottom: 16 },
  dimmed: { opacity: 0.4 },
  single: { height: '100%', aspectRatio: RATIO, alignSelf: 'center' },
  whole: { width: '100%', height: '100%' },
  pictures: { paddingLeft: 24 },
  picture: { marginRight: 24 },
  trash: { position: 'absolute', top: 12, right: 12 },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  name: { flex: 1, gap: 2 },
  line: { marginHorizontal: 16 },
});
