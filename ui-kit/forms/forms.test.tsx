/*
 * Renders the picker field, the form field that picks its own kind, the checkbox and the
 * drop-down, and checks what they show and which handlers they call. The components take their
 * state from props, so the tests move them on with `rerender` instead of waiting for them to
 * change.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CUSTOM_FIELDS_TYPE } from '../enums/published';
import { AdaptiveFormField } from './AdaptiveFormField';
import { Checkbox } from './Checkbox';
import { DropDown } from './DropDown';
import { DropDownItem } from './DropDownItem';
import { PickerField } from './PickerField';

const user = userEvent.setup();

test('a picker field shows its label in place of the value, then above it', () => {
  // With a label and no value, the label takes the place of the text at size 14 and the
  // placeholder is held back. A value shrinks the label to 12. The placeholder appears once there
  // is no label.
  const { rerender } = render(<PickerField label="Gender" placeholder="Choose" />);
  expect(screen.getByText('Gender')).toHaveStyle({ fontSize: 14 });
  expect(screen.queryByText('Choose')).toBeNull();

  rerender(<PickerField label="Gender" value="Female" />);
  expect(screen.getByText('Gender')).toHaveStyle({ fontSize: 12 });
  expect(screen.getByText('Female')).toBeVisible();

  rerender(<PickerField placeholder="Choose" />);
  expect(screen.getByText('Choose')).toBeVisible();
});

test('a picker field that is not editable ignores a press', async () => {
  const onPress = jest.fn();
  const { rerender } = render(<PickerField label="Gender" onPress={onPress} />);
  await user.press(screen.getByRole('button'));
  rerender(<PickerField label="Gender" onPress={onPress} editable={false} />);
  await user.press(screen.getByRole('button'));
  // One call in total: the press before the rerender counts, the one after it does not.
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  [CUSTOM_FIELDS_TYPE.DROPDOWN, 'pickerField:Team'],
  [CUSTOM_FIELDS_TYPE.DATE, 'pickerField:Team'],
  [CUSTOM_FIELDS_TYPE.NUMBER, 'textField-Team'],
  [undefined, 'textField-Team'],
])('a form field of the kind %s is a %s', (key, field) => {
  // `key && { key }` leaves `fieldType` undefined in the last row, so that row covers a field
  // without a type. A `marginTop` of 0 still gives a margin of 24.
  render(<AdaptiveFormField fieldName="Team" fieldType={key && { key }} marginTop={0} />);
  expect(screen.getByTestId(field)).toHaveStyle({ marginTop: 24, marginBottom: 24 });
});

test('a checkbox keeps no state of its own, with either press handler', async () => {
  const toggle = jest.fn();
  const { rerender } = render(<Checkbox toggleChecked={toggle} />);
  await user.press(screen.getByRole('checkbox'));
  // The handler is a mock that changes no prop, so the box must stay unchecked after the press.
  expect(screen.getByRole('checkbox')).not.toBeChecked();

  rerender(<Checkbox isChecked onPress={toggle} />);
  await user.press(screen.getByTestId('checkBox'));
  expect(screen.getByRole('checkbox')).toBeChecked();
  // One call came through `toggleChecked` and one through `onPress`.
  expect(toggle).toHaveBeenCalledTimes(2);
});

test('a drop-down shows the matches of its keyword and clears it', async () => {
  const onPressClose = jest.fn();
  const onPress = jest.fn();
  const city = { titleBold: 'Delhi', titlePlain: 'India', subTitle: 'Palam', code: 'DEL' };
  const props = {
    label: 'City',
    onFocusChange: () => {},
    onPressClose,
    listEmptyComponent: <Text>No such city</Text>,
  };
  // Without a keyword and data there is neither an empty message nor a clear button.
  const { rerender } = render(<DropDown {...props} />);
  expect(screen.queryByText('No such city')).toBeNull();
  expect(screen.queryByLabelText(/^Clear/)).toBeNull();

  rerender(<DropDown {...props} keyword="x" data={[]} />);
  expect(screen.getByText('No such city')).toBeVisible();
  await user.press(screen.getByLabelText('Clear: City'));
  expect(onPressClose).toHaveBeenCalled();

  rerender(
    <DropDown
      {...props}
      // The server can send null instead of an entry.
      data={[null as never, city]}
      dropDownRenderItem={(entity, index) => <DropDownItem {...{ entity, index, onPress }} />}
    />,
  );
  await user.press(screen.getByText('Delhi, India'));
  // The index is 0 although the city is second in `data`: the null entry is dropped before the
  // entries are numbered.
  expect(onPress).toHaveBeenCalledWith(city, 0);
});
