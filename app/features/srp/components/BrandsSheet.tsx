import { ConsumerComps, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { type RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { ModalSheet } from '../../../core/components/ModalSheet';
import { type SheetHandle } from '../../../core/components/sheet.types';
import { DP, Strings } from '../../../core/constants';
import { selectBrands } from '../../../core/home/selectors';
import { useAppSelector } from '../../../core/store/storeRef';

/** What the brands on the filter sheet stand for. */
export function BrandsSheet({ ref }: { ref: RefObject<SheetHandle | null> }) {
  const brands = useAppSelector(selectBrands);
  return (
    <ModalSheet ref={ref} style={styles.sheet}>
      <ConsumerComps.ZedoVederaVuZivo
        title={Strings.HOME.OUR_BRANDS}
        data={brands?.data ?? []}
        containerStyle={styles.brands}
      />
      <FTouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.7}
        onPress={() => ref.current?.dismiss()}
        style={styles.button}
      >
        <FText type="bold">{Strings.SRP.OK_GOT_IT}</FText>
      </FTouchableOpacity>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: 400 },
  brands: { maxHeight: DP._300 },
  button: { alignItems: 'center', marginTop: 'auto', padding: DP._16 },
});
