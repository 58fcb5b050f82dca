import { Button, FText } from '@tarvilo/ui-kit';
import { type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModal } from '#/core/components/AppModal';
import { Color, DP } from '#/core/constants';

export const dialogPadding = DP._24;

interface DayDialogProps extends PropsWithChildren {
  label: string;
  /** Undefined while there is no valid date to confirm. */
  onConfirm?: () => void;
  onCancel: () => void;
}

export function DayDialog({ label, onConfirm, onCancel, children }: DayDialogProps) {
  return (
    <AppModal transparent animationType="fade" aria-label={label} onRequestClose={onCancel}>
      <View style={styles.screen}>
        <View style={styles.dialog}>
          <FText role="heading" weight={700} style={styles.title}>
            {label}
          </FText>
          {children}
          <View style={styles.buttons}>
            <Button type="NO_COLOR" style={styles.button} onPress={onCancel}>
              Cancel
            </Button>
            <Button disabled={!onConfirm} style={styles.button} onPress={onConfirm}>
              OK
            </Button>
          </View>
        </View>
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    padding: DP._16,
    backgroundColor: Color.MODAL_TRANSPARENT,
  },
  dialog: {
    gap: DP._16,
    padding: dialogPadding,
    borderRadius: DP._16,
    backgroundColor: Color.WHITE,
  },
  title: { fontSize: DP._16 },
  buttons: { flexDirection: 'row', gap: DP._12 },
  button: { flex: 1 },
});
