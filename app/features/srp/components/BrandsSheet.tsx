/*
 * Shows the brands from the home state in a sheet with a button that closes it. The parent owns
 * the `ref`, and the button dismisses the sheet through that same handle.
 */
import { Button, ConsumerComps } from '@tarvilo/ui-kit';
import { type RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { ModalSheet, type SheetHandle } from '#/core/components';
import { DP, Strings } from '#/core/constants';
import { selectBrands } from '#/state/home/selectors';
import { useAppSelector } from '#/state/store/hooks';

/** Explains the brands on the filter sheet. */
export function BrandsSheet({ ref }: { ref: RefObject<SheetHandle | null> }) {
  // While the store has no brands, the list is simply empty.
  const brands = useAppSelector(selectBrands);
  return (
    <ModalSheet ref={ref} style={styles.sheet}>
      <ConsumerComps.ZedoVederaVuZivo
        title={Strings.HOME.OUR_BRANDS}
        data={brands?.data ?? []}
        containerStyle={styles.brands}
      />
      <Button textFont="bold" onPress={() => ref.current?.dismiss()} style={styles.button}>
        {Strings.SRP.OK_GOT_IT}
      </Button>
    </ModalSheet>
  );
}

/**
 * The automatic top margin pushes the button to the bottom of the sheet's fixed height.
 */
const styles = StyleSheet.create({
  sheet: { height: 400 },
  brands: { maxHeight: DP._300 },
  button: { marginTop: 'auto', marginHorizontal: DP._16 },
});
