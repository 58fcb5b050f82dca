import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { Suspense } from 'react';
import { StyleSheet } from 'react-native';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { lazyPart } from '../components/lazyPart';
import { useBackControl } from '../components/useBackControl';
import { type CountryListProps } from './CountryList';

// With the flags of the world, which few guests need.
const CountryList = lazyPart(() => import('./CountryList'));

interface CountrySelectorProps extends CountryListProps {
  /** Where the list stands in the place of a form, and the form is to come back unchanged. */
  onBack?: () => void;
}

export function CountrySelector({ onBack, ...list }: CountrySelectorProps) {
  return (
    <>
      {onBack && <WayBack onPress={onBack} />}
      <Suspense>
        <CountryList {...list} />
      </Suspense>
    </>
  );
}

function WayBack({ onPress }: { onPress: () => void }) {
  useBackControl(onPress);
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Go back"
      activeOpacity={0.5}
      onPress={onPress}
      style={styles.back}
    >
      <Glyph name="arrow-left" size={DP._24} color={Color.BLACK_17} />
      <FText weight={500}>Country code</FText>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  back: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: DP._12,
    paddingVertical: DP._12,
    paddingHorizontal: DP._16,
  },
});
