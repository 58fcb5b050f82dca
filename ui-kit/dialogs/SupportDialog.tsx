import { Fragment } from 'react';
import { Linking, ScrollView, StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { Phone } from '../icons/actions';
import { Strings } from '../strings/corporate';
import { FText } from '../text/FText';
import { Color } from '../theme/color';
import { entriesOf } from '../utils/records';

interface SupportDialogProps {
  /** Phone numbers with unique names. */
  supportDetails: { name: string; value: string }[];
}

/**
 * Lists the support numbers. A press on a number opens the phone app. The caller closes the dialog.
 */
export function SupportDialog({ supportDetails }: SupportDialogProps) {
  return (
    <View style={styles.dialog}>
      <FText role="heading" style={styles.heading}>
        {Strings.support}
      </FText>
      <ScrollView bounces={false} contentContainerStyle={styles.list}>
        {entriesOf(supportDetails).map(({ name, value }, index) => (
          <Fragment key={index}>
            {index > 0 ? <View style={styles.line} /> : null}
            <FTouchableOpacity
              accessibilityRole="button"
              onPress={() => dial(value)}
              style={styles.row}
            >
              <FText style={styles.name}>{name}</FText>
              <Phone />
            </FTouchableOpacity>
          </Fragment>
        ))}
      </ScrollView>
    </View>
  );
}

function dial(number: string) {
  // `openURL` fails on devices that cannot make calls. Ignore the error, because the app cannot do
  // anything about it.
  Linking.openURL(`tel:${number}`).catch(() => {});
}

const styles = StyleSheet.create({
  dialog: { paddingBottom: 30 },
  heading: { fontSize: 20, color: Color.BLACK, marginVertical: 18, marginLeft: 16 },
  list: { paddingHorizontal: 10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
  name: { flexShrink: 1, fontSize: 16, color: Color.GREY_PURPLE },
  line: { height: 1, backgroundColor: Color.PALE_GREY, marginHorizontal: 16, marginVertical: 7 },
});
