/*
 * Draws the button that starts a contact sync and shows a spinner in its place while the sync
 * runs. A press dispatches syncAllContacts to the saga, which turns isLoading on and off through
 * the slice, and this component only reads that flag. Sign-in is checked at the press, before the
 * saga and its permission question.
 */
import { Button } from '@tarvilo/ui-kit';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { LoadingSpinner } from '#/core/components';
import { useLocalReducer } from '#/core/constants';
import { NavigationService, TABS } from '#/core/navigation';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { syncAllContacts, syncContactSaga, syncContactSlice } from './sendContacts';

interface SyncContactButtonProps {
  label: string;
  /**
   * Has no effect while the spinner is shown, whereas buttonStyle applies to both states.
   */
  labelStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

/** Invites the people in the guest's address book. Signed-out guests have to sign in first. */
export function SyncContactButton({ label, labelStyle, buttonStyle }: SyncContactButtonProps) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const { localState, localDispatch } = useLocalReducer(syncContactSlice, syncContactSaga);
  if (localState.isLoading) {
    return (
      <View style={[styles.waiting, buttonStyle]}>
        <LoadingSpinner />
      </View>
    );
  }
  return (
    <Button
      textStyle={labelStyle}
      style={buttonStyle}
      onPress={() => {
        // After signing in, the guest has to press the button again, because nothing here
        // remembers the first press.
        if (isLoggedIn) localDispatch(syncAllContacts());
        else NavigationService.navigateToTab(TABS.PROFILE, { openLoginSheet: true });
      }}
    >
      {label}
    </Button>
  );
}

/**
 * The minimum height keeps the spinner's box from shrinking to the size of the spinner.
 */
const styles = StyleSheet.create({
  waiting: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
