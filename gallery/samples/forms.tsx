/*
 * Builds the gallery entries for text fields, pickers, drop-downs, switches, sliders and dialogs.
 * Components that take their value from a prop need an owner for it, so small wrappers such as
 * TypedField hold the value in state and feed each change back. Other entries call hooks directly
 * or show fixed props. The two slider entries share one price range, and the drop-down entries
 * share one list of cities.
 */
import {
  AdaptiveFormField,
  Button,
  Checkbox,
  ConsumerComps,
  CUSTOM_FIELDS_TYPE,
  DropDown,
  DropDownItem,
  FSwitch,
  FText,
  PickerField,
  RangeSlider,
  ReasonModal,
  Selector,
  Slider,
  SupportDialog,
  TextField,
} from '@tarvilo/ui-kit';
import { useRef, useState, type ComponentProps, type ComponentRef } from 'react';
import { View } from 'react-native';
import { type Samples } from '../sample';
import { State } from '../State';

/**
 * Spread into both a TextField and a PickerField, so the two show the same error.
 */
const mistake = { error: true, helperText: 'Source and destination cannot be the same' };
const dialCode = { icon: <FText>+91</FText>, iconStyle: { width: 39 } };

/**
 * The entries are uneven on purpose: Mumbai has no titlePlain, and Lucknow has neither titlePlain
 * nor code but a long subtitle.
 */
const cities = [
  { titleBold: 'New Delhi', titlePlain: 'India', subTitle: 'Indira Gandhi Airport', code: 'DEL' },
  { titleBold: 'Mumbai', subTitle: 'Chhatrapati Shivaji Airport', code: 'BOM' },
  { titleBold: 'Lucknow', subTitle: 'Chaudhary Charan Singh Airport, Amausi, Uttar Pradesh' },
  { titleBold: 'Bengaluru', titlePlain: 'India', subTitle: 'Kempegowda Airport', code: 'BLR' },
  { titleBold: 'Jaipur', titlePlain: 'India', subTitle: 'Sanganer Airport', code: 'JAI' },
];

const genders = [
  { key: 'M', value: 'Male' },
  { key: 'F', value: 'Female' },
  { key: 'O', value: 'Other' },
];

/**
 * One radio group selects by value, with 'price', so that value must stay in the list. The other
 * group is given no selection.
 */
const sortOrders = [
  { name: 'Popularity', value: 'popularity' },
  { name: 'Price, low to high', value: 'price' },
  { name: 'Guest rating', value: 'rating' },
];

/**
 * The range of 6000 holds 12 steps of 500. The starting values lie on steps: 2000 is step 2 and
 * 6000 is step 10.
 */
const price = { minLimit: 1000, maxLimit: 7000, granularity: 500, minValue: 2000, maxValue: 6000 };

/**
 * The value prop is just the starting text; a later change to it is ignored. State and its setter
 * come after the spread, so a caller's own onChangeText would be overridden.
 */
function TypedField({ value = '', ...rest }: ComponentProps<typeof TextField>) {
  const [text, setText] = useState(value);
  return <TextField {...rest} value={text} onChangeText={setText} />;
}

function ToggledSwitch({ isOn }: { isOn: boolean }) {
  const [value, setValue] = useState(isOn);
  return <FSwitch accessibilityLabel="Updates" value={value} onChange={setValue} />;
}

/**
 * Taking isChecked out of the rest matters: the rest is spread last and would otherwise overwrite
 * the state, leaving the box stuck. A caller can still replace the label or toggleChecked. Without
 * isChecked the state starts undefined, and the first press turns it to true.
 */
function ToggledBox({ isChecked, ...rest }: ComponentProps<typeof Checkbox>) {
  const [value, setValue] = useState(isChecked);
  return (
    <Checkbox
      accessibilityLabel="Save"
      isChecked={value}
      toggleChecked={() => setValue(!value)}
      {...rest}
    />
  );
}

/**
 * Entries written as named functions call hooks, so they have to be rendered as components or
 * called in the same order on every render.
 */
export const forms: Samples = {
  // The last field uses TextField directly, since a field that cannot be edited needs no state.
  TextField: () => (
    <>
      <State name="Empty">
        <TypedField label="Full name" />
      </State>
      <State name="Filled">
        <TypedField label="Full name" value="Asha Verma" />
      </State>
      <State name="With a dial code">
        <TypedField
          label="Mobile number"
          {...dialCode}
          labelDirtyLeft={-52}
          keyboardType="numeric"
        />
      </State>
      <State name="With an error">
        <TypedField label="From" value="Delhi (DEL)" {...mistake} />
      </State>
      <State name="Several lines">
        <TypedField
          multiline
          placeholder="Please let us know more..."
          inputStyle={{ height: 88 }}
        />
      </State>
      <State name="Not editable">
        <TextField label="Email" value="asha@example.com" editable={false} />
      </State>
    </>
  ),

  PickerField: () => (
    <>
      <State name="Empty">
        <PickerField label="Date of birth" />
      </State>
      <State name="Chosen">
        <PickerField label="Date of birth" value="12 May 1990" />
      </State>
      <State name="A long label">
        <PickerField
          label="The department that the costs of this journey and of its changes are booked on"
          value="Sales"
        />
      </State>
      <State name="With an error">
        <PickerField label="From" value="Delhi (DEL)" {...mistake} />
      </State>
      <State name="Not editable">
        <PickerField label="Gender" value="Female" editable={false} />
      </State>
    </>
  ),

  AdaptiveFormField: () => (
    <>
      <State name="Typed">
        <AdaptiveFormField fieldName="Cost centre" />
      </State>
      <State name="Picked">
        <AdaptiveFormField
          fieldName="Department"
          fieldType={{ key: CUSTOM_FIELDS_TYPE.DROPDOWN }}
        />
      </State>
    </>
  ),

  DropDown: function DropDownSample() {
    const [keyword, setKeyword] = useState('');
    const [isFocused, setFocused] = useState(false);
    // Matches the start of titleBold, ignoring case: 'b' finds Bengaluru, but 'del' finds nothing,
    // because New Delhi starts with 'new' and codes are not searched. An empty keyword matches all
    // five cities.
    const matches = cities.filter(({ titleBold }) =>
      titleBold.toLowerCase().startsWith(keyword.toLowerCase()),
    );
    // Without focus the data is undefined, which differs from the empty array passed when a
    // focused search finds no city. Pressing a city writes its titleBold into the keyword, which
    // narrows the matches to that city.
    return (
      <View style={{ padding: 16 }}>
        <DropDown
          label="Enter city name"
          keyword={keyword}
          onChangeText={setKeyword}
          onPressClose={() => setKeyword('')}
          onFocusChange={setFocused}
          data={isFocused ? matches : undefined}
          dropDownRenderItem={(city, index) => (
            <DropDownItem entity={city} index={index} onPress={() => setKeyword(city.titleBold)} />
          )}
          listEmptyComponent={<FText style={{ padding: 16 }}>No such city</FText>}
          googleSearch
        />
      </View>
    );
  },

  // The exclamation mark tells TypeScript that the first city exists, which holds as long as the
  // list is not emptied.
  DropDownItem: () => <DropDownItem entity={cities[0]!} index={0} onPress={() => {}} />,

  FSwitch: () => (
    <>
      <State name="Off">
        <ToggledSwitch isOn={false} />
      </State>
      <State name="On">
        <ToggledSwitch isOn />
      </State>
    </>
  ),

  Checkbox: () => (
    <>
      <State name="Unchecked">
        <ToggledBox />
      </State>
      <State name="Checked">
        <ToggledBox isChecked />
      </State>
      <State name="Larger">
        <ToggledBox isChecked size={24} />
      </State>
    </>
  ),

  // The handler receives the whole item and keeps its key, which comes back as keySelected. Female
  // is chosen at first.
  Selector: function SelectorSample() {
    const [gender, setGender] = useState('F');
    return (
      <Selector
        title="Select your gender"
        data={genders}
        keySelected={gender}
        onItemSelect={({ key }) => setGender(key)}
      />
    );
  },

  'ConsumerComps.RadioGroup': () => (
    <>
      <State name="Marks on the right">
        <ConsumerComps.RadioGroup data={sortOrders} selectedVal="price" />
      </State>
      <State name="Marks on the left">
        <ConsumerComps.RadioGroup data={sortOrders} radioButtonAlignment="left" />
      </State>
    </>
  ),

  ReasonModal: () => <ReasonModal heading="Why do you want to cancel?" />,

  SupportDialog: () => (
    <SupportDialog
      supportDetails={[
        { name: 'Bookings', value: '1800 000 001' },
        { name: 'Payments', value: '1800 000 002' },
      ]}
    />
  ),

  Slider: function SliderSample() {
    // Written by hand to agree with minValue and maxValue in price, because onChange has not run
    // yet at the first render. Change them together.
    const [values, setValues] = useState('2000 to 6000');
    // The handler gathers its arguments into an array and joins them, so 2500 and 6000 become
    // '2500 to 6000' in the title. The second slider reports nothing.
    return (
      <>
        <State name={`Two thumbs, ${values}`}>
          <View style={{ marginVertical: 10 }}>
            <Slider {...price} onChange={(...both) => setValues(both.join(' to '))} />
          </View>
        </State>
        <State name="One thumb">
          <View style={{ marginVertical: 10 }}>
            <Slider {...price} showSingleKnob />
          </View>
        </State>
      </>
    );
  },

  // The sample keeps no values of its own, so Reset goes through the slider's handle. The
  // formatter puts the sign before the bare number: 2000 becomes ₹2000, without a thousands
  // separator.
  RangeSlider: function RangeSliderSample() {
    const slider = useRef<ComponentRef<typeof RangeSlider>>(null);
    return (
      <State name="Two thumbs">
        <RangeSlider ref={slider} {...price} valueFormatter={(value) => `₹${value}`} />
        <Button style={{ marginTop: 24 }} onPress={() => slider.current?.resetSlider()}>
          Reset
        </Button>
      </State>
    );
  },
};
