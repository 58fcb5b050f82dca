import { Button, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';
import { NavigationService, TABS } from '#/core/navigation';
import { type BookingListTab, CONSTANTS } from '#/state/booking/constants';

export function RenderEmptyList({ tab }: { tab: BookingListTab }) {
  return (
    <View style={styles.notice}>
      <FText style={styles.text}>{CONSTANTS.DO_NOT_HAVE_BOOKING_TEXT(tab)}</FText>
      <Button
        textFont="medium"
        onPress={() => NavigationService.navigateToTab(TABS.SEARCH)}
        style={styles.button}
      >
        {CONSTANTS.BOOK_NOW}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: DP._16, padding: DP._16 },
  text: { fontSize: DP._14, color: Color.GREY_7C },
  button: { paddingHorizontal: DP._32 },
});
