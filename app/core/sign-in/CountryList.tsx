import { FImage, FText, FTouchableOpacity, TextField } from '@tarvilo/ui-kit';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { flagOf } from '#/lib/images/flags';
import { Strings } from '#/lib/texts/strings';
import { DP } from '#/lib/theme/dp';
import { useSheetKeyboard } from '../components/sheetKeyboard';
import { countries, type Country } from './countries';

const ROW = DP._48;

export type CountrySelection = Pick<Country, 'code' | 'countryCode' | 'country'>;

export interface CountryListProps {
  onCountryCodeSelect?: (selection: CountrySelection) => void;
}

export default function CountryList({ onCountryCodeSelect }: CountryListProps) {
  const [text, setText] = useState('');
  const list = useRef<FlatList<Country>>(null);
  const found = countries.filter(({ country }) =>
    country.toLowerCase().includes(text.toLowerCase()),
  );

  const search = (next: string) => {
    setText(next);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };

  return (
    <View style={styles.column}>
      <TextField
        label={Strings.SEARCH}
        value={text}
        onChangeText={search}
        {...useSheetKeyboard()}
      />
      <FlatList
        ref={list}
        data={found}
        keyExtractor={({ code }) => code}
        renderItem={({ item }) => <Row country={item} onSelect={onCountryCodeSelect} />}
        getItemLayout={(_, index) => ({ length: ROW, offset: index * ROW, index })}
        // Makes the first tap select a row, even while the keyboard is open.
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
}

interface RowProps {
  country: Country;
  onSelect?: (selection: CountrySelection) => void;
}

function Row({ country: { code, country, countryCode }, onSelect }: RowProps) {
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.5}
      style={styles.row}
      onPress={() => onSelect?.({ code, countryCode, country })}
    >
      <FImage source={flagOf(code)} width={DP._24} height={DP._24} resizeMode="contain" />
      <FText numberOfLines={1} style={styles.name}>
        {country}
      </FText>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // Shrinks if a keyboard or a low window leaves less room, so that the end of the list can be
  // reached.
  column: { flexShrink: 1, height: DP._500, gap: DP._8, paddingHorizontal: DP._16 },
  row: { height: ROW, flexDirection: 'row', alignItems: 'center', gap: DP._12 },
  name: { flex: 1 },
});
