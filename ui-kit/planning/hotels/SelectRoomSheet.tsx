/*
 * Edits a draft of the adults per room, which begins as the list from the app and leaves the sheet
 * only through `onApply`. The total of the app's list is fixed; the difference between it and the
 * draft decides whether adults or rooms can be added and whether the draft can be applied. Users
 * must therefore first take someone out of a room before they can put them into another. New props
 * replace the draft during rendering, before anything is drawn from the old one.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type FTouchableOpacityProps, type PressHandler } from '../../button/types';
import { ButtonPair } from '../../corporate/buttons';
import { CardText } from '../../corporate/CardText';
import { SheetScrollView } from '../../corporate/sheetLists';
import { Minus, Plus } from '../../icons/actions';
import { type Icon } from '../../icons/icon';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { useDialogBoxStyle } from '../../utils/layout';

/**
 * Limits the plus button only. A larger number in the app's list is shown as it is.
 */
const MOST_ADULTS = 4;
/**
 * Limits the link that adds rooms; a longer list from the app is not shortened.
 */
const MOST_ROOMS = 6;

interface SelectRoomSheetProps {
  /** Number of adults in each room. The sheet shows nothing until the app passes this list. */
  roomData?: number[] | null;
  /** When `visible` or `roomData` changes, the sheet discards the user's changes. */
  visible?: boolean;
  /**
   * Receives a new array whose sum equals that of `roomData`. The sheet does not hide itself
   * afterwards; that is up to the app.
   */
  onApply?: (rooms: number[]) => void;
  onCancel?: PressHandler;
}

const sum = (counts: number[]) => counts.reduce((total, count) => total + count, 0);

/** Lets the user distribute a fixed number of travellers among rooms. */
export function SelectRoomSheet({ roomData, visible, onApply, onCancel }: SelectRoomSheetProps) {
  const boxStyle = useDialogBoxStyle(0.4);
  // The props from which the current draft was made, kept to notice when either of them changes.
  const [start, setStart] = useState({ roomData, visible });
  // The draft. Changes build new arrays, because at first this is the app's own `roomData` and
  // must not be modified.
  const [rooms, setRooms] = useState(roomData);
  // The message of the last attempt to apply. Changing rooms leaves it in place; the next attempt
  // or a reset updates it.
  const [error, setError] = useState('');

  // Setting state while rendering makes React repeat the render at once, so an outdated draft
  // never appears. `setStart` ends the repetition by making the comparison equal. Lists are
  // compared by identity: a parent that builds a new array on each of its renders wipes the draft
  // every time.
  if (start.roomData !== roomData || start.visible !== visible) {
    setStart({ roomData, visible });
    setRooms(roomData);
    setError('');
  }

  // Must stay below the hooks, which have to run on every render. It also covers the pass in which
  // a late list is noticed, when `rooms` is still empty.
  if (!roomData || !rooms) return null;
  const travellers = sum(roomData);
  // For `[2, 3]` there are 5 travellers. With the draft `[2, 2]` one is missing; after removing
  // the second room, `[2]`, three are.
  const missing = travellers - sum(rooms);
  // Checks no limits itself; the buttons that call it do.
  const changeRoom = (room: number, by: number) =>
    setRooms(rooms.map((adults, index) => (index === room ? adults + by : adults)));

  const apply = () => {
    setError(missing === 0 ? '' : Strings.travellerError(missing));
    // Hands out a copy, since an untouched draft is still the app's own array.
    if (missing === 0) onApply?.([...rooms]);
  };

  // The index can serve as key because rooms are added and removed only at the end. Minus and
  // "remove room" turn grey at their limit but are not disabled; their handlers do nothing there.
  return (
    <View style={styles.sheet}>
      <CardText type="medium" size={16} role="heading">
        {Strings.selectRoomForTraveler(travellers)}
      </CardText>
      {error ? (
        <CardText color={Color.PASTEL_RED} role="alert">
          {error}
        </CardText>
      ) : null}
      <SheetScrollView style={[boxStyle, styles.rooms]}>
        {rooms.map((adults, index) => (
          <Fragment key={index}>
            {index > 0 ? <Separator /> : null}
            <View style={styles.row}>
              <View style={styles.room}>
                <CardText color={Color.GREY_PURPLE}>{Strings.roomNo(index + 1)}</CardText>
                <CardText size={14}>{Strings.selectNoOfAdults}</CardText>
              </View>
              <Step
                testID="minusIcon"
                label={`Fewer adults in room ${index + 1}`}
                icon={Minus}
                isGrey={adults <= 1}
                onPress={() => (adults > 1 ? changeRoom(index, -1) : undefined)}
              />
              <CardText size={14} style={styles.count}>
                {adults}
              </CardText>
              <Step
                testID="plusIcon"
                label={`More adults in room ${index + 1}`}
                icon={Plus}
                isGrey={adults >= MOST_ADULTS || missing <= 0}
                disabled={adults >= MOST_ADULTS || missing <= 0}
                onPress={() => changeRoom(index, 1)}
              />
            </View>
          </Fragment>
        ))}
      </SheetScrollView>
      <Separator />
      <View style={styles.links}>
        <Link
          testID="removeRoomTest"
          text={Strings.removeRoom}
          color={rooms.length > 1 ? Color.PASTEL_RED : Color.FORD_GRAY}
          onPress={() => (rooms.length > 1 ? setRooms(rooms.slice(0, -1)) : undefined)}
        />
        <Link
          testID="addRoomTest"
          text={Strings.addRoom}
          color={rooms.length >= MOST_ROOMS || missing <= 0 ? Color.FORD_GRAY : Color.DODGER_BLUE}
          disabled={rooms.length >= MOST_ROOMS || missing <= 0}
          onPress={() => setRooms([...rooms, 1])}
        />
      </View>
      <Separator />
      <ButtonPair
        left={{ label: Strings.cancel, onPress: onCancel }}
        right={{ label: Strings.apply, onPress: apply }}
        style={styles.buttons}
      />
    </View>
  );
}

interface StepProps extends Pick<FTouchableOpacityProps, 'disabled' | 'onPress' | 'testID'> {
  label: string;
  icon: Icon;
  /**
   * Changes the colour only; blocking the press needs `disabled` or a check in `onPress`.
   */
  isGrey: boolean;
}

function Step({ label, icon: Sign, isGrey, ...rest }: StepProps) {
  // The tile below appends `1a` to this as an alpha value, so both colours have to be six-digit
  // hex strings.
  const color = isGrey ? Color.FORD_GRAY : Color.DODGER_BLUE;
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={4}
      style={[styles.step, { backgroundColor: `${color}1a` }]}
      {...rest}
    >
      <Sign width={16} height={16} stroke={color} />
    </FTouchableOpacity>
  );
}

interface LinkProps extends Pick<FTouchableOpacityProps, 'disabled' | 'onPress' | 'testID'> {
  text: string;
  color: string;
}

const Link = ({ text, color, ...rest }: LinkProps) => (
  <FTouchableOpacity accessibilityRole="button" hitSlop={8} {...rest}>
    <CardText type="medium" size={14} color={color}>
      {text}
    </CardText>
  </FTouchableOpacity>
);

const styles = StyleSheet.create({
  sheet: { padding: 16, gap: 4, backgroundColor: Color.WHITE },
  rooms: { marginTop: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  room: { flex: 1, gap: 2 },
  step: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  count: { minWidth: 24, textAlign: 'center' },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 12,
  },
  buttons: { marginTop: 12 },
});
