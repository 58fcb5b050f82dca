/*
 * Shows a scrolling list of text fields and picker fields with sample values. Each entry of
 * `fields` holds the props of one field, and its `type` selects the component that receives them.
 * The entries combine long texts, errors and icons, which compete for the same space.
 */
import { type ComponentProps } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { PickerField } from '../forms/PickerField';
import { TextField } from '../forms/TextField';
import { Cross, Search } from '../icons/actions';
import { FText } from '../text/FText';
import { Color } from '../theme/color';

/**
 * The props come from `PickerField`, but they are also passed to `TextField`, so a prop added here
 * must suit both components.
 */
type Field = { type?: 'textField' | 'pickerField' } & Pick<
  ComponentProps<typeof PickerField>,
  'label' | 'value' | 'helperText' | 'error' | 'icon' | 'iconStyle' | 'rightIcon'
>;

const cross = <Cross width={16} height={16} />;
const sameCity = 'Source and destination cannot be same';
const advisories = 'With travel opening up, govt. advisories and sources';

/**
 * The width of the icon is fixed at 39 for any code, so the entries with "+91" and "+999" show a
 * short and a longer code in the same space.
 */
const phoneBehind = (code: string) => ({
  label: 'Mobile number',
  value: '0000000000',
  icon: <FText style={{ color: Color.BLUEY_GREY }}>{code}</FText>,
  iconStyle: { width: 39 },
});

/**
 * The entries with the long value appear with and without an icon at the right, to compare how
 * much room is left for the text. The last entry has no `type` and is therefore shown as a
 * `PickerField`.
 */
const fields: Field[] = [
  { type: 'textField', label: 'Departure date', helperText: 'Enter departure date', error: true },
  { type: 'textField', label: 'From', value: 'Delhi (DEL)', helperText: sameCity, error: true },
  {
    type: 'textField',
    label: 'From',
    value: advisories,
    helperText: `${sameCity} and I do not care about `,
    error: true,
  },
  {
    type: 'textField',
    label: 'From',
    value: advisories,
    helperText: sameCity,
    error: true,
    rightIcon: cross,
  },
  { type: 'textField', label: 'From', value: 'Delhi' },
  {
    type: 'pickerField',
    label: 'Enter co-travellers name or email',
    value: 'It is raining outside right now let go raining ',
    helperText: 'Location is incorrect',
    error: true,
    icon: <Search width={16} height={16} />,
    rightIcon: cross,
  },
  { type: 'textField', ...phoneBehind('+91') },
  phoneBehind('+999'),
];

/** Form fields in states that are easy to get wrong. */
export function FieldStates() {
  // Labels such as "From" occur several times, so the position serves as the key. `type` is
  // separated from the other props, because it only selects the component and is not passed on.
  return (
    <View style={styles.screen}>
      <FlatList
        data={fields}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item: { type, ...field } }) =>
          type === 'textField' ? (
            <TextField {...field} topMargin={18} />
          ) : (
            <PickerField {...field} topMargin={18} />
          )
        }
      />
    </View>
  );
}

/**
 * The list needs a limited height to scroll, so the view around it fills the space that its parent
 * has.
 */
const styles = StyleSheet.create({ screen: { flex: 1 } });
