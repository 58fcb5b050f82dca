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
  /** Closes the overlay that holds the search card, before the page of a hotel opens. */
  closeAllModal?: () => void;
  /** Then the place search leaves the hotel search alone and only reports the place. */
  isDirectionSearch?: boolean;
  setLocation?: (place: PickedLocation) => void;
}

/** The place search over the whole screen. */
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
    // A message lies behind this page. Seen only now, it would seem to be about the place picked.
    Toast.hide();
    handleClose();
  }, [search, handleClose]);

  return (
    <AppModal name="Search a place" visible={open} animationType="slide" onRequestClose={close}>
      {/* A window of its own, which the app's safe area does not reach. */}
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
