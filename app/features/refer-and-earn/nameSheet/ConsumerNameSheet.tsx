/*
 * Draws the name field and its buttons, and leaves all the work to a reducer and a saga that live
 * as long as the sheet. Typing and saving are dispatched to that local state, and the saga sends
 * the name to the server and then updates the app's store. The sheet does not close itself: a
 * saved name only changes the app's state.
 */
import { Button, FText, FTouchableOpacity, TextField } from '@tarvilo/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadingSpinner, useSheetKeyboard } from '#/core/components';
import { Color, DP, Strings, useLocalReducer } from '#/core/constants';
import { NavigationService, TABS } from '#/core/navigation';
import { useAppStore } from '#/state/store/hooks';
import {
  consumerNameSheetSlice,
  createConsumerNameSheetSaga,
  initConsumerNameUpdate,
  updateConsumerName,
} from './saveName';

const texts = Strings.CONSUMER_NAME_SHEET;

/** Asks for the guest's name, because an invitation tells friends who has sent it. */
export function ConsumerNameSheet() {
  const { bottom } = useSafeAreaInsets();
  // The saga runs on the sheet's local state, so it needs the app's store handed to it to read the
  // guest's data and to report the saved name.
  const app = useAppStore();
  // The initializer runs once for each mounted sheet, so that every render passes the same saga.
  const [saga] = useState(() => createConsumerNameSheetSaga(app));
  const { localState, localDispatch } = useLocalReducer(consumerNameSheetSlice, saga);
  const { isLoading, name, error } = localState;

  const save = () => localDispatch(initConsumerNameUpdate());

  // While a name is being saved, a button without a handler replaces both actions. The keyboard
  // can still submit, but the saga ignores that until the running save has ended. Without a safe
  // area at the bottom, the inset is 0 and the fixed padding applies.
  return (
    <View style={[styles.sheet, { paddingBottom: bottom || DP._24 }]}>
      <FText role="heading" weight={700} style={styles.title}>
        {texts.TITLE}
      </FText>
      <TextField
        value={name}
        placeholder={texts.PLACEHOLDER}
        returnKeyType="done"
        autoComplete="name"
        error={!!error}
        helperText={error}
        onChangeText={(text) => localDispatch(updateConsumerName(text))}
        onSubmitEditing={save}
        {...useSheetKeyboard()}
      />
      {isLoading ? (
        <Button accessibilityLabel="Saving" style={styles.button}>
          <LoadingSpinner />
        </Button>
      ) : (
        <>
          <Button textFont="bold" style={styles.button} onPress={save}>
            {texts.CONTINUE}
          </Button>
          <FTouchableOpacity
            accessibilityRole="button"
            hitSlop={8}
            onPress={() => NavigationService.navigateToTab(TABS.SEARCH)}
          >
            <FText style={styles.home}>{texts.GO_TO_HOME}</FText>
          </FTouchableOpacity>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: DP._16, paddingHorizontal: DP._16 },
  title: { fontSize: DP._16 },
  button: { minHeight: DP._40, paddingVertical: 0 },
  home: { textAlign: 'center', color: Color.DODGER_BLUE },
});
