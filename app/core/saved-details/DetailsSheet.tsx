/*
 * Shows a bottom sheet whose content depends on the form's type: a yes/no question for a deletion,
 * the details form otherwise. The parent owns the open flag, and an effect turns it into calls on
 * the sheet's handle. Closing travels the other way, through handleSheetClose, so the parent has
 * to lower the flag there. A confirmed deletion goes to the same handleUpdateData callback that
 * the details form receives.
 */
import { Button, FImage, FText } from '@tarvilo/ui-kit';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageConst } from '#/lib/images/imageConst';
import { TRAVELER_SCREEN } from '#/lib/texts/literals/travelerScreen';
import { stringLiterals } from '#/lib/texts/stringLiterals';
import { DP } from '#/lib/theme/dp';
import { TravellersDetailsConfirmDeletePressed } from '../analytics/profileEvents';
import { FBottomSheet, type SheetHandle } from '../components/FBottomSheet';
import { DetailsForm, type DetailsFormProps } from './DetailsForm';
import { type FormData } from './formData';
import { SheetType } from './validation';

interface DetailsSheetProps<Data extends FormData> extends DetailsFormProps<Data> {
  open: boolean;
  handleSheetClose: () => void;
  /** The name of the item to delete. The sheet shows it when it asks the guest to confirm. */
  deleted?: string;
}

/** Adds, edits or deletes one saved traveller or GSTIN. */
export function DetailsSheet<Data extends FormData>({
  open,
  handleSheetClose,
  deleted,
  ...form
}: DetailsSheetProps<Data>) {
  const sheet = useRef<SheetHandle>(null);
  // The sheet is driven by methods on its handle, so the flag is applied after rendering, when the
  // ref is set. If open is false at first, this calls dismiss on a sheet that has not been
  // presented.
  useEffect(() => {
    if (open) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [open]);

  return (
    <FBottomSheet ref={sheet} onDismiss={handleSheetClose}>
      {form.type === SheetType.DELETE ? (
        <View style={styles.question}>
          <FImage source={ImageConst.userDeleteHeaderError()} width={DP._40} height={DP._40} />
          <FText role="heading" weight={500} style={styles.text}>
            {`${stringLiterals.DELETE_TEXT} ${deleted}`}
          </FText>
          <View style={styles.buttons}>
            <Button type="SECONDARY" style={styles.button} onPress={handleSheetClose}>
              {TRAVELER_SCREEN.NO_TEXT}
            </Button>
            <Button
              disabled={form.isLoading}
              style={styles.button}
              onPress={() => {
                const category = 'Traveler';
                const action = 'Delete Traveler Confirmed';
                TravellersDetailsConfirmDeletePressed({ category, action });
                // Has the same shape as a saved form, so the parent needs one handler for all
                // types. SavedListScreen lowers the flag when the deletion succeeds; until then
                // isLoading keeps this button disabled.
                form.handleUpdateData({ type: SheetType.DELETE, data: form.item });
              }}
            >
              {TRAVELER_SCREEN.YES_TEXT}
            </Button>
          </View>
        </View>
      ) : (
        <DetailsForm {...form} />
      )}
    </FBottomSheet>
  );
}

const styles = StyleSheet.create({
  question: { alignItems: 'center', gap: DP._16, padding: DP._16, paddingBottom: DP._24 },
  text: { fontSize: DP._16, textAlign: 'center' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: DP._12 },
  button: { flex: 1 },
});
