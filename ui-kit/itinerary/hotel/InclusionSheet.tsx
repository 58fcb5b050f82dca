import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Greyed } from '../../corporate/greyed';
import { SheetList } from '../../corporate/sheetLists';
import { FImage } from '../../images/FImage';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { type HotelInclusion } from '../types';

interface InclusionSheetProps {
  data?: HotelInclusion[] | null;
  isGreyedOut?: boolean;
}

/**
 * The full list of what a hotel stay includes. The card of the stay shows only the first entries.
 */
export const InclusionSheet = ({ data, isGreyedOut = false }: InclusionSheetProps) => (
  <Greyed value={isGreyedOut}>
    <SheetList
      data={entriesOf(data)}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <Inclusion {...item} />}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={
        <CardText
          size={20}
          color={Color.BLACK}
          greyedOut={false}
          role="heading"
          style={styles.title}
        >
          {Strings.inclusions}
        </CardText>
      }
      contentContainerStyle={styles.list}
    />
  </Greyed>
);

const Gap = () => <Separator style={styles.gap} />;

export const Inclusion = ({ icon, text }: HotelInclusion) => (
  <View style={styles.row}>
    <FImage source={{ uri: icon ?? undefined }} width={16} height={16} />
    <CardText style={styles.text}>{text}</CardText>
  </View>
);

const styles = StyleSheet.create({
  list: { padding: 16 },
  title: { marginBottom: 16 },
  gap: { marginVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
