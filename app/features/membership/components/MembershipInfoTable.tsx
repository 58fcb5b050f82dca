import { FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';

type Cell = string | number | undefined;

/** A table whose first row is the heading. */
export function MembershipInfoTable({ tableData }: { tableData: Cell[][] }) {
  return (
    <View>
      {tableData.map((cells, row) => (
        <View key={row} style={styles.row}>
          {cells.map((cell, column) => (
            <View key={column} style={[styles.cell, row === 0 && styles.headCell]}>
              <FText weight={500} style={[styles.text, row === 0 && styles.headText]}>
                {cell}
              </FText>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: {
    flex: 1,
    minHeight: DP._40,
    justifyContent: 'center',
    paddingLeft: DP._4,
    marginRight: DP._2,
    borderBottomWidth: DP._2,
    borderBottomColor: Color.BACKGROUND,
    backgroundColor: Color.WHITE,
  },
  headCell: { backgroundColor: Color.THEME_BLUE },
  text: { fontSize: DP._12, color: Color.BLACK },
  headText: { fontSize: DP._10, color: Color.WHITE },
});
