/*
 * Draws a row with a coloured bar, an icon, a text and a button for syncing contacts. The row has
 * no press handler of its own: SyncContactButton does the work and gets only a label and styles
 * from here.
 */
import { FImage, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { SyncContactButton } from '../../../sync-contacts';

const texts = Strings.REFER_AND_EARN_SCREEN;

export function SyncContactsWidget() {
  return (
    <View style={styles.row}>
      <View style={styles.bar} />
      <FImage source={ImageConst.syncContactsIcon()} width={DP._60} height={DP._60} />
      <FText style={styles.text}>{texts.CONTACT_WIDGET_TITLE}</FText>
      <SyncContactButton
        label={texts.SYNC_NOW}
        labelStyle={styles.label}
        buttonStyle={styles.button}
      />
    </View>
  );
}

/**
 * The row has no left padding, so `bar` touches its edge. The text takes the space that the other
 * items leave, and the row can grow with it because only a minimum height is set.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: DP._77,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._8,
    marginHorizontal: DP._10,
    paddingRight: DP._10,
    borderWidth: 1,
    borderColor: Color.BLUE_03,
    backgroundColor: Color.WHITE,
  },
  bar: { width: DP._4, height: '100%', backgroundColor: Color.BLUE_03 },
  text: { flex: 1, fontSize: DP._12 },
  label: { fontSize: DP._12, fontWeight: '700', color: Color.DARK_BLUE_GREY },
  button: {
    width: DP._92,
    minHeight: DP._35,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 0,
    borderWidth: 1,
    borderRadius: DP._4,
    borderColor: Color.DARK_BLUE_GREY,
    backgroundColor: Color.TRANSPARENT,
  },
});
