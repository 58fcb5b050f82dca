/*
 * Shows the text field of the place search, with a button to go back, one to clear the text, and
 * the loading light. The field keeps its own text and reports each change to the parent. This
 * component only remembers whether there is any text, which decides on the clear button and the
 * bold font.
 */
import { FText, FTouchableOpacity, Glyph, TextField } from '@tarvilo/ui-kit';
import { useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Color, DP, Strings, Utils, useAutoFocus } from '#/core/constants';
import { LoadingBar } from './LoadingBar';

interface SearchBarProps {
  /**
   * True if the guest looks for a starting point for directions. The placeholder is then shorter,
   * the example is missing and the text is not bold.
   */
  isDirectionSearch: boolean;
  isLoading: boolean;
  onBackPress: () => void;
  onChangeText: (text: string) => void;
}

const texts = Strings.CALENDAR;

/** The text field is uncontrolled, so that most letters do not render this component again. */
export function SearchBar({
  isDirectionSearch,
  isLoading,
  onBackPress,
  onChangeText,
}: SearchBarProps) {
  // Changes only between empty and not empty. From the second letter on, React gets the same value
  // and has nothing to render.
  const [hasText, setHasText] = useState(false);
  const field = useAutoFocus<TextInput>(500);

  function change(text: string) {
    setHasText(text !== '');
    onChangeText(text);
  }

  // The field is uncontrolled, so its text has to be emptied through the ref. Calling `change`
  // tells the parent and hides the button, without relying on an event from the field. The focus
  // then returns to the field, ready for the next text.
  function clear() {
    field.current?.clear();
    change('');
    field.current?.focus();
  }

  // The light is positioned on the lower edge of this bar, so the bar keeps its height when
  // loading starts or ends.
  return (
    <View style={styles.bar}>
      <FTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Go back"
        activeOpacity={0.5}
        onPress={onBackPress}
        style={styles.button}
      >
        <Glyph name="arrow-left" size={DP._24} color={Color.BLACK_17} />
      </FTouchableOpacity>
      <View style={styles.middle}>
        <View testID={Utils.tID('input-citySearch')}>
          <TextField
            ref={field}
            onChangeText={change}
            placeholder={
              isDirectionSearch
                ? texts.ENTER_LOCATION
                : texts.ENTER_CITY_LOCALITY_LANDMARK_HOTEL_NAME
            }
            placeholderTextColor={Color.GREY_AF}
            returnKeyType="search"
            containerStyle={styles.field}
            inputStyle={[styles.text, hasText && !isDirectionSearch && styles.bold]}
          />
        </View>
        {!isDirectionSearch && (
          <FText testID={Utils.tID('lable-example')} numberOfLines={1} style={styles.example}>
            {texts.EG_DELHI_AIRPORT_CALANGUTE_ANDHERI_ETC}
          </FText>
        )}
      </View>
      {hasText && (
        <FTouchableOpacity
          testID={Utils.tID('button-clear')}
          accessibilityRole="button"
          accessibilityLabel="Clear"
          activeOpacity={0.5}
          onPress={clear}
          style={styles.button}
        >
          <Glyph name="close-circle" size={DP._18} color={Color.GREY_AF} />
        </FTouchableOpacity>
      )}
      {isLoading && <LoadingBar />}
    </View>
  );
}

/**
 * The buttons and the text are both 48 high and start at the top, so the icons are level with the
 * text and not with the middle of the bar, which the example line makes higher. The negative
 * margin moves that line closer to the text.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderBottomWidth: DP._1,
    borderBottomColor: Color.GREY_E8,
    backgroundColor: Color.WHITE,
  },
  button: { width: DP._48, height: DP._48, alignItems: 'center', justifyContent: 'center' },
  middle: { flex: 1 },
  field: { borderWidth: 0, paddingHorizontal: 0 },
  text: { height: DP._48, fontSize: DP._16 },
  bold: { fontFamily: 'Roboto-SemiBold' },
  example: { marginTop: -DP._8, paddingBottom: DP._12, fontSize: DP._12, color: Color.GREY_75 },
});
