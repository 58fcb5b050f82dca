import { type Action } from '@reduxjs/toolkit';
import { FText } from '@tarvilo/ui-kit';
import {
  type PropsWithChildren,
  type ReactElement,
  type Ref,
  type RefObject,
  useEffect,
  useState,
} from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FBottomSheet, LoadingSpinner, type SheetHandle } from '#/core/components';
import { DP, Strings } from '#/core/constants';
import { DetailsForm } from '#/core/saved-details/DetailsForm';
import { getGstinForm, getTravellerForm } from '#/core/saved-details/formData';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { forgetAddition, pickGstin, pickTraveller } from '#/state/traveller/slice';
import { GstInPicker } from '../../gst-in';
import { TravelerPicker } from '../../travelers';
import { createAndAddGst, createAndAddTraveller } from './saga';

const texts = Strings.PDP_SCREEN.TRAVELLER_DETAILS;

interface PickSheetProps {
  ref: RefObject<SheetHandle | null>;
  selectedItemId?: number | string;
}

export function TravellerSheet({ ref, selectedItemId }: PickSheetProps) {
  const dispatch = useAppDispatch();
  const { isAdding, isSaving, onAdd, pick, onDismiss } = useChoice(ref);
  return (
    <PickSheet
      ref={ref}
      isAdding={isAdding}
      onDismiss={onDismiss}
      title={texts.SELECT_PRIMARY_TRAVELLER.trim()}
      list={
        <TravelerPicker
          placeholder={<LoadingSpinner />}
          picking={{
            selectedItemId,
            onAdd,
            onSelect: (traveller) => pick(pickTraveller(traveller)),
          }}
        />
      }
      form={
        <DetailsForm
          title={texts.ADD_TRAVELLER}
          item={getTravellerForm()}
          isLoading={isSaving}
          handleUpdateData={(saved) => dispatch(createAndAddTraveller(saved))}
        />
      }
    />
  );
}

export function GstinSheet({ ref, selectedItemId }: PickSheetProps) {
  const dispatch = useAppDispatch();
  const { isAdding, isSaving, onAdd, pick, onDismiss } = useChoice(ref);
  return (
    <PickSheet
      ref={ref}
      isAdding={isAdding}
      onDismiss={onDismiss}
      title="Pick GSTIN"
      list={
        <GstInPicker
          placeholder={<LoadingSpinner />}
          picking={{
            selectedItemId,
            onAdd,
            onSelect: (gstin) => pick(pickGstin(gstin)),
          }}
        />
      }
      form={
        <DetailsForm
          title={Strings.GST_SCREEN.ADD_GST_MODAL_HEADING}
          item={getGstinForm()}
          isLoading={isSaving}
          handleUpdateData={(saved) => dispatch(createAndAddGst(saved))}
        />
      }
    />
  );
}

/** Closes the sheet when the guest has picked a saved entry, or when a new entry has been saved. */
function useChoice(sheet: RefObject<SheetHandle | null>) {
  const dispatch = useAppDispatch();
  const [isAdding, setIsAdding] = useState(false);
  const addition = useAppSelector(
    ({ travellerDetailsReducer }) => travellerDetailsReducer.addition,
  );
  const isSaved = isAdding && addition === 'saved';
  useEffect(() => {
    if (isSaved) sheet.current?.dismiss();
  }, [isSaved, sheet]);

  return {
    isAdding,
    isSaving: addition === 'under way',
    onAdd() {
      dispatch(forgetAddition());
      setIsAdding(true);
    },
    pick(choice: Action) {
      dispatch(forgetAddition());
      dispatch(choice);
      sheet.current?.dismiss();
    },
    onDismiss: () => setIsAdding(false),
  };
}

interface SheetContent {
  ref: Ref<SheetHandle>;
  title: string;
  list: ReactElement;
  form: ReactElement;
  isAdding: boolean;
  onDismiss: () => void;
}

/**
 * Shows the list of saved entries, or the form for a new entry. The sheet always opens with the
 * list.
 */
function PickSheet({ ref, title, list, form, isAdding, onDismiss }: SheetContent) {
  return (
    <FBottomSheet ref={ref} onDismiss={onDismiss}>
      {isAdding ? (
        form
      ) : (
        <>
          <FText role="heading" weight={700} style={styles.title}>
            {title}
          </FText>
          <Body>{list}</Body>
        </>
      )}
    </FBottomSheet>
  );
}

function Body({ children }: PropsWithChildren) {
  const height = useWindowDimensions().height * 0.75;
  return <View style={[styles.body, { height }]}>{children}</View>;
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: DP._16, paddingBottom: DP._8, fontSize: DP._16 },
  body: { flexShrink: 1 },
});
