import { Toast } from '@tarvilo/base';
import { SafeAreaHOC } from '@tarvilo/ui-kit';
import { useCallback } from 'react';
import { AppModal } from '#/core/components/AppModal';
import { SafeArea } from '#/core/shell/SafeArea';
import { SearchProducts } from './SearchProducts';
import { type PickedLocation } from './useDirectionPick';
import { useSuggestions } from './useSuggestions';

interface SearchProductProps {
  open?: boolean;
  handleClose: () => void;
  /** Closes the layer that contains the search card, before the page of a hotel opens. */
  closeAllModal?: () => void;
  /** True to pick where directions to a hotel start. The place is only passed to `setLocation`. */
  isDirectionSearch?: boolean;
  setLocation?: (place: PickedLocation) => void;
}

/** The place search, in full screen. */
export function SearchProduct({
  open = false,
  handleClose,
  closeAllModal,
  isDirectionSearch = false,
  setLocation,
}: SearchProductProps) {
  const { suggestions, search, retry } = useSuggestions();

  const close = useCallback(() => {
    search('');
    // Hide a toast that is still behind this page: it would seem to be about the picked place.
    Toast.hide();
    handleClose();
  }, [search, handleClose]);

  return (
    <AppModal name="Search a place" visible={open} animationType="slide" onRequestClose={close}>
      {/* The dialog is a window of its own, so it needs its own safe area. */}
      <SafeArea>
        <SafeAreaHOC>
          <SearchProducts
            suggestions={suggestions}
            isDirectionSearch={isDirectionSearch}
            onChangeText={search}
            onRetry={retry}
            onBackPress={close}
            closeAllModal={closeAllModal}
            setLocation={setLocation}
          />
        </SafeAreaHOC>
      </SafeArea>
    </AppModal>
  );
}
