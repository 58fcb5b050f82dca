import { Fragment, useEffect, useRef, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Search } from '../icons/actions';
import { PoweredByGoogle } from '../icons/attribution';
import { Separator } from '../separators/Separator';
import { Color } from '../theme/color';
import { shadowObj } from '../utils/layout';
import { entriesOf } from '../utils/records';
import { clearButton } from './ClearButton';
import { type DropDownEntry } from './DropDownItem';
import { focusWithin } from './focusWithin';
import { keepsFieldFocus } from './keepsFieldFocus';
import { TextField, type TextFieldHandle } from './TextField';

interface DropDownProps {
  ref?: Ref<TextFieldHandle>;
  label?: string;
  keyword?: string;
  onChangeText?: (text: string) => void;
  /** Called by the clear button. The caller clears the keyword. */
  onPressClose?: () => void;
  onFocusChange: (isFocused: boolean) => void;
  selectTextOnFocus?: boolean;
  /**
   * The matches for the keyword. If `data` is missing, there is no list. If `data` is empty, the
   * list shows `listEmptyComponent`.
   */
  data?: DropDownEntry[];
  dropDownRenderItem?: (entry: DropDownEntry, index: number) => ReactNode;
  listEmptyComponent?: ReactNode;
  /** True if the matches come from Google. The list must then show Google's logo. */
  googleSearch?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A search field with a list of matches below it. The caller finds the matches and renders the
 * rows.
 */
export function DropDown({
  ref,
  label,
  keyword,
  onChangeText,
  onPressClose,
  onFocusChange,
  selectTextOnFocus,
  style,
  ...matches
}: DropDownProps) {
  const { around, field } = focusWithin(onFocusChange);
  return (
    <View style={style} {...around}>
      <TextField
        ref={ref}
        label={label}
        value={keyword}
        onChangeText={onChangeText}
        selectTextOnFocus={selectTextOnFocus}
        autoFocus
        icon={<Search width={16} height={16} />}
        {...clearButton(label, keyword, onPressClose)}
        labelStyle={styles.fieldText}
        inputStyle={styles.fieldText}
        {...field}
      />
      <Matches {...matches} />
    </View>
  );
}

type MatchesProps = Pick<
  DropDownProps,
  'data' | 'dropDownRenderItem' | 'listEmptyComponent' | 'googleSearch'
>;

function Matches({ data, dropDownRenderItem, listEmptyComponent, googleSearch }: MatchesProps) {
  const list = useRef<ScrollView>(null);
  const matches = entriesOf(data);
  const isLong = matches.length > 3;

  // This effect runs after every render, because each change of the keyword changes the matches.
  // The scroll bar shows the guest that the list is longer.
  useEffect(() => {
    if (isLong) list.current?.flashScrollIndicators();
  });

  if (!data) return null;
  return (
    <View style={styles.matches} {...keepsFieldFocus}>
      <ScrollView ref={list} bounces={false} persistentScrollbar keyboardShouldPersistTaps="always">
        {matches.map((entry, index) => (
          <Fragment key={index}>
            {index > 0 ? <Separator style={styles.line} /> : null}
            {dropDownRenderItem?.(entry, index)}
          </Fragment>
        ))}
        {matches.length === 0 ? listEmptyComponent : null}
      </ScrollView>
      {googleSearch && matches.length > 0 ? <PoweredByGoogle style={styles.google} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fieldText: { marginLeft: 4 },
  matches: {
    maxHeight: 262,
    paddingBottom: 8,
    backgroundColor: Color.WHITE,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    ...shadowObj,
  },
  line: { marginHorizontal: 16 },
  google: { alignSelf: 'flex-end', margin: 4 },
});
