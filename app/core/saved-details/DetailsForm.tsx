import { Button, FText, TextField } from '@tarvilo/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TRAVELER_SCREEN } from '#/lib/texts/literals/travelerScreen';
import { DP } from '#/lib/theme/dp';
import { DialCode } from '../components/DialCode';
import { LoadingSpinner } from '../components/LoadingSpinner';
import { useSheetKeyboard } from '../components/sheetKeyboard';
import { CountrySelector } from '../sign-in/CountrySelector';
import {
  checks,
  type FormData,
  type FormField,
  keyboards,
  readers,
  type SavedForm,
} from './formData';
import { SheetType } from './validation';

type Fields = Record<string, FormField>;

export interface DetailsFormProps<Data extends FormData> {
  item: Data;
  title?: string;
  type?: SheetType;
  /** True if the item is saved already. The guest can then save it again only after a change. */
  isStored?: boolean;
  isLoading?: boolean;
  handleUpdateData: (saved: SavedForm<Data>) => void;
}

/**
 * The form of a traveller or a GSTIN. It edits a copy of the item, and passes the copy on if all
 * fields are valid.
 */
export function DetailsForm<Data extends FormData>({
  item,
  title,
  type = SheetType.ADD,
  isStored = false,
  isLoading = false,
  handleUpdateData,
}: DetailsFormProps<Data>) {
  const [data, setData] = useState({ ...item } as unknown as Fields);
  const [isChoosingCountry, setIsChoosingCountry] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const keyboard = useSheetKeyboard();

  const stored = item as unknown as Fields;
  const keys = Object.keys(data) as (keyof typeof checks)[];
  const hasChanged = keys.some((key) => data[key]?.value !== stored[key]?.value);

  function change(key: keyof typeof checks, changes: Partial<FormField>) {
    setData((fields) => {
      const field = { ...fields[key]!, ...changes };
      return { ...fields, [key]: { ...field, value: readers[key]?.(field) ?? field.value } };
    });
  }

  /** Checks a field that is not empty. A missing value is an error only when the guest saves. */
  function checkField(key: keyof typeof checks) {
    setData((fields) => {
      const field = fields[key]!;
      return field.value
        ? { ...fields, [key]: { ...field, errorMessage: checks[key](field) } }
        : fields;
    });
  }

  function save() {
    const checked = Object.fromEntries(
      keys.map((key) => [key, { ...data[key]!, errorMessage: checks[key](data[key]!) }]),
    );
    setData(checked);
    const isFine = Object.values(checked).every(({ errorMessage }) => !errorMessage);
    if (isFine) handleUpdateData({ type, data: checked as unknown as Data });
  }

  return (
    <View style={[styles.form, { paddingBottom: bottom || DP._24 }]}>
      {!!title && (
        <FText role="heading" weight={700} style={styles.title}>
          {title}
        </FText>
      )}
      {isChoosingCountry ? (
        <CountrySelector
          onBack={() => setIsChoosingCountry(false)}
          onCountryCodeSelect={({ code, countryCode }) => {
            change('mobileNumber', { countryCodeValue: countryCode, isoCode: code });
            checkField('mobileNumber');
            setIsChoosingCountry(false);
          }}
        />
      ) : (
        <>
          {keys.map((key, index) => {
            const { placeHolder, value, errorMessage, countryCodeValue } = data[key]!;
            return (
              <TextField
                key={key}
                label={placeHolder}
                value={value}
                {...keyboards[key]}
                // The values are on their way to the server, so a change would not be saved.
                editable={!isLoading}
                error={!!errorMessage}
                helperText={errorMessage}
                autoFocus={index === 0}
                onChangeText={(text) => change(key, { value: text })}
                onFocus={keyboard.onFocus}
                onBlur={() => {
                  keyboard.onBlur();
                  checkField(key);
                }}
                {...(countryCodeValue && {
                  icon: (
                    <DialCode
                      code={countryCodeValue}
                      onPress={() => setIsChoosingCountry(!isLoading)}
                    />
                  ),
                  iconStyle: DialCode.box,
                  labelDirtyLeft: -DP._52,
                })}
              />
            );
          })}
          <Button disabled={isStored && !hasChanged} onPress={save} style={styles.save}>
            {isLoading ? <LoadingSpinner /> : TRAVELER_SCREEN.SAVE}
          </Button>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flexShrink: 1, gap: DP._16, paddingHorizontal: DP._16 },
  title: { fontSize: DP._16 },
  save: { marginTop: DP._8 },
});
