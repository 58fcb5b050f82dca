/*
 * Draws a row with a title and, if given, a picture, a subtitle and a "New" badge, and ends it
 * with a switch or a checkbox. The row keeps its own copy of the checked value, which lets it
 * answer a press without waiting for the caller. A press on the row and a press on the control run
 * the same function, which updates the copy and then tells the caller. When the caller passes a
 * different value, that value replaces the copy during rendering. The props for screen readers and
 * the keyboard come from `rowAccess`, which differs between phones and browsers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { Checkbox } from '../../forms/Checkbox';
import { FSwitch } from '../../forms/FSwitch';
import { FImage } from '../../images/FImage';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';
import { rowAccess } from './rowAccess';

export interface TitleNSubtitleProps {
  title: string;
  subTitle?: string;
  leftImageSource?: string;
  isNew?: boolean;
  rightButtonType: 'Switch' | 'Checkbox';
  isChecked: boolean;
  toggleChecked: (isChecked: boolean) => void;
}

/**
 * An option that the guest can turn on and off. A press changes the switch or checkbox at once,
 * before the caller changes `isChecked`.
 */
export function TitleNSubtitle({
  title,
  subTitle,
  leftImageSource,
  isNew,
  rightButtonType,
  isChecked,
  toggleChecked,
}: TitleNSubtitleProps) {
  // The value that the caller passed last. It is kept apart from `checked`, because a press can
  // move `checked` ahead of it.
  const [given, setGiven] = useState(isChecked);
  const [checked, setChecked] = useState(isChecked);
  // Setting state during rendering makes React render again before the old value reaches the
  // screen, and the comparison ends this after one extra pass. A comparison with `checked` instead
  // would undo a press at once if the caller still passes the old value.
  if (given !== isChecked) {
    setGiven(isChecked);
    setChecked(isChecked);
  }

  // Both calls use the value of the current render: a row that shows false changes to true, and
  // the caller also receives true.
  const toggle = () => {
    setChecked(!checked);
    toggleChecked(!checked);
  };

  const isSwitch = rightButtonType === 'Switch';
  return (
    <FTouchableOpacity
      testID={tID('button-titleNSubtitle')}
      {...rowAccess.row(isSwitch ? 'switch' : 'checkbox', checked)}
      activeOpacity={0.5}
      hitSlop={{ top: 5, bottom: 5 }}
      onPress={toggle}
      style={styles.row}
    >
      {leftImageSource ? (
        <FImage
          source={{ uri: leftImageSource }}
          style={styles.picture}
          testID={tID('image-leftImage')}
        />
      ) : null}
      <View testID={tID('container-textContainer')} style={styles.texts}>
        <View testID={tID('container-headingContainer')} style={styles.heading}>
          <FText testID={tID('label-title')} style={styles.title}>
            {title}
          </FText>
          {isNew ? <FText style={styles.badge}>New</FText> : null}
        </View>
        {subTitle ? (
          <FText testID={tID('label-subTitle')} style={styles.subTitle}>
            {subTitle}
          </FText>
        ) : null}
      </View>
      {/* This area has no `onPress`. It only keeps a press on the switch or checkbox from also
          pressing the row. */}
      <FTouchableOpacity
        testID={tID('container-rightButton')}
        accessible={false}
        focusable={false}
        {...rowAccess.control}
      >
        {isSwitch ? (
          <FSwitch accessibilityLabel={title} value={checked} onChange={toggle} />
        ) : (
          <Checkbox accessibilityLabel={title} isChecked={checked} toggleChecked={toggle} />
        )}
      </FTouchableOpacity>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 36, height: 36, marginRight: 16, borderRadius: 8 },
  texts: { flex: 1, marginRight: 20 },
  heading: { flexDirection: 'row' },
  title: { flexShrink: 1, fontSize: 14, lineHeight: 16, color: Color.BLUE_1E },
  badge: {
    alignSelf: 'flex-start',
    marginTop: -3,
    marginLeft: 5,
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    color: Color.WHITE,
    backgroundColor: Color.BROWNISH_ORANGE_TWO,
  },
  subTitle: { fontSize: 12, lineHeight: 14, color: Color.BLUE_1E_OPACITY_50 },
});
