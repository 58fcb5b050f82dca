import { Button, FImage, FText, useAnnouncement } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadingSpinner } from '#/core/components';
import { Color, DP, ImageConst, Strings, useLocalReducer } from '#/core/constants';
import { deleteUserSaga, deleteUserSlice, initiateDeleteUser } from './deleteUser';

const texts = Strings.DELETE_USER_SHEET;

interface DeleteUserSheetProps {
  /**
   * Closes the sheet. If `isDeleted` is true, the account is deleted, and the page below the sheet
   * must close too.
   */
  close: (isDeleted: boolean) => void;
}

/** Asks the guest to confirm, deletes the account, and shows the result. */
export function DeleteUserSheet({ close }: DeleteUserSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const { localState, localDispatch } = useLocalReducer(deleteUserSlice, deleteUserSaga);
  const { title, isLoading, isUserDeleted, accountDeletionInitiated } = localState;
  // If deleting has failed, a toast already says why.
  useAnnouncement(isUserDeleted ? title : '');

  const goOn = () =>
    accountDeletionInitiated ? close(isUserDeleted) : localDispatch(initiateDeleteUser());

  return (
    <View style={[styles.sheet, { paddingBottom: bottom || DP._24 }]}>
      <FImage
        source={
          isUserDeleted ? ImageConst.userDeleteHeaderSuccess() : ImageConst.userDeleteHeaderError()
        }
        width={DP._40}
        height={DP._40}
      />
      <View role="status">
        <FText role="heading" style={styles.title}>
          {title}
        </FText>
      </View>
      <View style={styles.buttons}>
        {!accountDeletionInitiated && (
          <Button
            type="NO_COLOR"
            disabled={isLoading}
            onPress={() => close(false)}
            style={styles.outlined}
          >
            {texts.NO}
          </Button>
        )}
        <Button disabled={isLoading} onPress={goOn} style={styles.button}>
          {isLoading ? <LoadingSpinner /> : accountDeletionInitiated ? texts.OKAY : texts.YES}
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: DP._16, paddingHorizontal: DP._16 },
  title: { fontSize: DP._16, textAlign: 'center' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: DP._16 },
  button: { flex: 1 },
  outlined: {
    flex: 1,
    borderWidth: 1,
    borderColor: Color.THEME_BLUE,
    backgroundColor: Color.TRANSPARENT,
  },
});
