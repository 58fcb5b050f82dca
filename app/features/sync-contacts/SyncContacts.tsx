/*
 * Shows the page that explains the contact sync and offers it, with a way to the referral page
 * below. Whether the sync is offered depends on hasAddressBook, which each platform's address book
 * module sets. In a browser a text takes the place of the button, so the sync cannot be started
 * from here. The sync itself, its loading state and the sign-in check belong to SyncContactButton.
 */
import { Button, FImage, FText } from '@tarvilo/ui-kit';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaWrapper } from '#/core/components';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { SCREENS } from '#/core/navigation';
import { useOwnRoute } from '#/core/navigation/useOwnRoute';
import { hasAddressBook } from './addressBook';
import { SyncContactButton } from './SyncContactButton';

const texts = Strings.SYNC_CONTACTS;

/**
 * This must stay the default export, because index.ts hands the whole imported module to
 * lazyScreen without picking a member.
 */
export default function SyncContacts() {
  // The referral page replaces this one instead of opening on top of it.
  const { replace } = useOwnRoute();
  return (
    <SafeAreaWrapper headerTitle={texts.TITLE}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <FImage source={ImageConst.syncContactBg()} resizeMode="contain" style={styles.picture} />
        <FText weight={700} style={styles.title}>
          {texts.TITLE}
        </FText>
        <FText style={styles.text}>{texts.INFO_TEXT}</FText>
        {hasAddressBook ? (
          <SyncContactButton label={texts.TITLE} buttonStyle={styles.button} />
        ) : (
          <FText style={styles.text}>{texts.ONLY_ON_PHONES}</FText>
        )}
        <Button
          type="NO_COLOR"
          activeOpacity={1}
          style={[styles.button, styles.outlined]}
          onPress={() => replace(SCREENS.REFER_AND_EARN)}
        >
          {texts.REFER_AND_EARN}
        </Button>
      </ScrollView>
    </SafeAreaWrapper>
  );
}

/**
 * The content centres its children, which would make the buttons only as wide as their labels. The
 * stretch in the button style gives them the full width.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  content: { alignItems: 'center', gap: DP._16, padding: DP._16 },
  picture: { width: '100%', height: DP._180 },
  title: { fontSize: DP._20 },
  text: { textAlign: 'center', color: Color.GREY_75 },
  button: { alignSelf: 'stretch' },
  outlined: { borderWidth: 1, borderColor: Color.THEME_BLUE, backgroundColor: Color.TRANSPARENT },
});
