import { Checkbox, FText, FTouchableOpacity, TextField } from '@tarvilo/ui-kit';
import {
  type ComponentProps,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { PdpGstDetailsClicked } from '#/core/analytics/bookingEvents';
import { FBottomSheet, type SheetHandle } from '#/core/components';
import { DialCode } from '#/core/components/DialCode';
import { Color, DP, Strings, Utils } from '#/core/constants';
import { keyboards } from '#/core/saved-details/formData';
import { CountrySelector } from '#/core/sign-in/CountrySelector';
import { selectIsLoggedIn, selectUserData } from '#/state/profile/selectors';
import { selectPropertyId } from '#/state/property/selectors';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import {
  followTraveller,
  type TravellerErrors,
  updateCountryCode,
  updateGst,
  updateGstAdd,
  updateGstCompName,
  updateHaveGst,
  updateMobileNumber,
  updateSaveGstToProfile,
  updateTravellerEmail,
  updateTravellerName,
  updateTravellersError,
} from '#/state/traveller/slice';
import { GstinSheet, TravellerSheet } from './PickSheets';
import { PolicyLinks } from './PolicyLinks';
import { readFields } from './readFields';

const texts = Strings.PDP_SCREEN.TRAVELLER_DETAILS;

export interface TravellerFormHandle {
  /** Shows the error of the first field that prevents the payment, and moves the focus there. */
  showMissing: () => void;
}

/**
 * The form for the traveller and the invoice. The store keeps the typed text when the page closes.
 */
export default function TravellerDetailForm({ ref }: { ref?: Ref<TravellerFormHandle> }) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const propertyId = useAppSelector(selectPropertyId);
  const { traveller, errors } = useAppSelector((state) => state.travellerDetailsReducer);
  const { haveGSTIN, saveGSTIN } = traveller;
  const [name, setName] = useTypedName();
  const countrySheet = useRef<SheetHandle>(null);
  const travellerSheet = useRef<SheetHandle>(null);
  const gstinSheet = useRef<SheetHandle>(null);
  useOwnDetails();

  const countryCode = Utils.toDialCode(traveller.countryCode);

  const fields = readFields(traveller);
  fields.travellerName.value = name;
  const [inputs] = useState(() => new Map<keyof TravellerErrors, TextInput | null>());
  const note = (key: keyof TravellerErrors, text: string) =>
    dispatch(updateTravellersError({ [key]: text }));

  const fieldOf = (key: keyof TravellerErrors) => ({
    ref: (input: TextInput | null) => void inputs.set(key, input),
    value: fields[key].value ?? '',
    error: !!errors[key],
    // The space reserves a line for the error. Fields are checked on blur, often because the guest
    // presses a button. A new line would move this button away.
    helperText: errors[key] || ' ',
    /**
     * Don't report an empty field on blur. `showMissing` reports it when the guest wants to pay.
     */
    onBlur: (text?: string) => note(key, text?.trim() ? fields[key].rule(text) : ''),
  });

  useImperativeHandle(ref, () => ({
    showMissing() {
      for (const [key, input] of inputs) {
        const text = fields[key].rule(fields[key].value);
        if (!input || (!text && !errors[key])) continue;
        note(key, text);
        input.focus();
        return;
      }
    },
  }));

  function toggleGstin() {
    if (!haveGSTIN) {
      PdpGstDetailsClicked({ action: 'GST Details Clicked', label: `PID:${propertyId}` });
    }
    dispatch(updateHaveGst(!haveGSTIN));
  }

  return (
    <View style={styles.block}>
      <View style={[styles.row, styles.head]}>
        <FText role="heading" weight={700} style={styles.heading}>
          {texts.TRAVELLER_DETAILS}
        </FText>
        {isLoggedIn && (
          <Link onPress={() => travellerSheet.current?.present()}>
            {texts.PICK_PRIMARY_TRAVELLER}
          </Link>
        )}
      </View>
      <FText style={styles.subHeading}>{texts.ALL_BOOKING_COMMUNICATIONS_WILL_BE_SENT_HERE}</FText>

      <View style={styles.card}>
        <TextField
          label={texts.MOBILE_NUMBER}
          {...fieldOf('mobileNumberError')}
          icon={<DialCode code={countryCode} onPress={() => countrySheet.current?.present()} />}
          iconStyle={DialCode.box}
          labelDirtyLeft={-DP._52}
          {...keyboards.mobileNumber}
          onChangeText={(text) => dispatch(updateMobileNumber(text))}
        />
        <TextField
          label={texts.TRAVELLER_NAME}
          {...fieldOf('travellerName')}
          {...keyboards.fullName}
          onChangeText={(text) => {
            setName(text);
            dispatch(updateTravellerName(Utils.extractFirstAndLastName(text)));
          }}
        />
        <TextField
          label={texts.EMAIL}
          {...fieldOf('email')}
          {...keyboards.email}
          onChangeText={(text) => dispatch(updateTravellerEmail(text.trim()))}
        />

        <View style={[styles.row, haveGSTIN && styles.beforeField]}>
          <Choice label={texts.I_HAVE_GST} isChecked={haveGSTIN} onPress={toggleGstin} />
          {isLoggedIn && haveGSTIN && (
            <Link onPress={() => gstinSheet.current?.present()}>Pick GSTIN</Link>
          )}
        </View>
        {haveGSTIN && (
          <>
            <TextField
              label={texts.GSTIN}
              {...fieldOf('gstin')}
              {...keyboards.gstIn}
              onChangeText={(text) => dispatch(updateGst(text))}
            />
            <TextField
              label={texts.COMPANY_NAME}
              {...fieldOf('gstCompName')}
              onChangeText={(text) => dispatch(updateGstCompName(text))}
            />
            <TextField
              label={texts.COMPANY_ADD}
              {...fieldOf('gstAdd')}
              onChangeText={(text) => dispatch(updateGstAdd(text))}
            />
            {isLoggedIn && (
              <Choice
                label={texts.SAVE_GSTIN_TO_PROFILE}
                isChecked={saveGSTIN}
                onPress={() => dispatch(updateSaveGstToProfile(!saveGSTIN))}
              />
            )}
          </>
        )}
      </View>
      <PolicyLinks />

      <FBottomSheet ref={countrySheet}>
        <View style={styles.countries}>
          <CountrySelector
            onCountryCodeSelect={(country) => {
              dispatch(updateCountryCode(country.countryCode));
              countrySheet.current?.dismiss();
            }}
          />
        </View>
      </FBottomSheet>
      {/* If the session ends, remove the sheets, because their requests would fail. */}
      {isLoggedIn && (
        <>
          <TravellerSheet ref={travellerSheet} selectedItemId={traveller.id} />
          <GstinSheet ref={gstinSheet} selectedItemId={traveller.gstId} />
        </>
      )}
    </View>
  );
}

/**
 * Returns the name as the guest has typed it, while it matches the names in the store. The store
 * removes a space at the end. If the field showed the name from the store, the guest could not type
 * a last name.
 */
function useTypedName() {
  const { firstName, lastName } = useAppSelector(
    (state) => state.travellerDetailsReducer.traveller,
  );
  const [typed, setTyped] = useState('');
  const inTwo = Utils.extractFirstAndLastName(typed);
  const isCurrent = inTwo.firstName === firstName && inTwo.lastName === lastName;
  const name = isCurrent ? typed.trimStart() : Utils.joinNames(firstName, lastName);
  return [name, setTyped] as const;
}

/**
 * Fills in the details from the guest's profile. The server also sends these details with the
 * hotel's price, but without the country of the phone number.
 */
function useOwnDetails() {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const userData = useAppSelector(selectUserData);
  useEffect(() => {
    if (isLoggedIn && userData.mobile) dispatch(followTraveller({ ...userData, id: undefined }));
  }, [dispatch, isLoggedIn, userData]);
}

function Link(props: ComponentProps<typeof FTouchableOpacity> & { children: string }) {
  return (
    <FTouchableOpacity accessibilityRole="button" hitSlop={DP._10} {...props}>
      <FText weight={700} style={styles.link}>
        {props.children}
      </FText>
    </FTouchableOpacity>
  );
}

function Choice({
  label,
  isChecked,
  onPress,
}: {
  label: string;
  isChecked: boolean;
  onPress: () => void;
}) {
  return (
    <View style={styles.choice}>
      <Checkbox
        accessibilityLabel={label.trim()}
        size={DP._16}
        hitSlop={DP._20}
        isChecked={isChecked}
        toggleChecked={onPress}
      />
      <FText style={styles.choiceLabel} onPress={onPress}>
        {label.trim()}
      </FText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: DP._8, padding: DP._16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: DP._8 },
  head: { flexWrap: 'wrap' },
  beforeField: { marginBottom: DP._12 },
  heading: { fontSize: DP._16 },
  subHeading: { fontSize: DP._12, color: Color.GREY_75 },
  link: { fontSize: DP._14, color: Color.DODGER_BLUE },
  card: {
    // The gap leaves room for the error below each field, and for the label on the upper edge of
    // the next one.
    gap: DP._10,
    padding: DP._16,
    borderRadius: DP._8,
    backgroundColor: Color.WHITE,
    boxShadow: `0 1px 4px ${Color.GREY_97_SHADOW}`,
  },
  choice: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: DP._8 },
  choiceLabel: { flexShrink: 1, fontSize: DP._12, color: Color.GREY_75 },
  countries: { flexShrink: 1, paddingHorizontal: DP._16, paddingBottom: DP._24 },
});
