import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { lazyPart } from '../components/lazyPart';
import { useBackControl } from '../components/useBackControl';
import { type CountryListProps } from './CountryList';

// The list is loaded only when it opens, because it contains the flags of all countries and few
// guests need it.
const CountryList = lazyPart(() => import('./CountryList'));

interface CountrySelectorProps extends CountryListProps {
  /**
   * Adds a back button. Set it if the list replaces a form, so that the guest can return without
   * choosing a country.
   */
  onBack?: () => void;
}

export function CountrySelector({ onBack, ...list }: CountrySelectorProps) {
  return (
    <>
      <View style={styles.head}>
        {onBack && <WayBack onPress={onBack} />}
        <FText role="heading" weight={700} style={styles.title}>
          Country code
        </FText>
      </View>
      <CountryList {...list} />
    </>
  );
}

function WayBack({ onPress }: { onPress: () => void }) {
  useBackControl(onPress);
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Go back"
      hitSlop={DP._12}
      onPress={onPress}
    >
      <Glyph name="arrow-left" size={DP._24} color={Color.BLACK_17} />
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._12,
    paddingHorizontal: DP._16,
    paddingBottom: DP._16,
  },
  title: { fontSize: DP._16 },
});
