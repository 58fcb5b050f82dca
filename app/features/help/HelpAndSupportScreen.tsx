import { AppInfoLayer } from '@tarvilo/base';
import {
  Button,
  ConsumerComps,
  FText,
  FTouchableOpacity,
  Glyph,
  SafeAreaHOC,
} from '@tarvilo/ui-kit';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HelpAndSupportAnalytics } from '#/core/analytics/profileEvents';
import { FBottomSheet, type SheetHandle } from '#/core/components';
import { Color, DP, Strings, Utils } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { useOwnRoute } from '#/core/navigation/useOwnRoute';
import { selectHelplineNumber } from '#/state/home/selectors';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { DeleteUserSheet } from './DeleteUserSheet';
import { supportOptions } from './supportOptions';

const texts = Strings.HELP_AND_SUPPORT_SCREEN;

export default function HelpAndSupportScreen() {
  const { bottom } = useSafeAreaInsets();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const careNumber = useAppSelector(selectHelplineNumber);
  const sheet = useRef<SheetHandle>(null);
  const hasAccountGone = useRef(false);
  const { close } = useOwnRoute();
  const { getAppVersion, getJsVersion, getBuildNumber } = AppInfoLayer;

  return (
    <SafeAreaHOC disableBottom>
      <ConsumerComps.StackHeader
        title={texts.SCREEN_TITLE}
        onBackClick={NavigationService.goBack}
      />
      <ScrollView
        style={styles.page}
        contentContainerStyle={[styles.content, { paddingBottom: bottom || DP._24 }]}
      >
        {supportOptions.map(({ key, label, icon, getUrl }) =>
          getUrl || isLoggedIn ? (
            <FTouchableOpacity
              key={key}
              accessibilityRole="button"
              style={styles.row}
              onPress={() => {
                const category = SCREENS.HELP_AND_SUPPORT;
                HelpAndSupportAnalytics({ category, action: 'Link Clicked', label: key });
                if (getUrl) {
                  NavigationService.navigate(SCREENS.WEB_VIEW, { url: getUrl(), title: label });
                } else sheet.current?.present();
              }}
            >
              <Glyph name={icon} size={DP._22} color={Color.GREY_75} />
              <FText style={styles.label}>{label}</FText>
            </FTouchableOpacity>
          ) : null,
        )}
        {!!careNumber && (
          <Button
            type="NO_COLOR"
            onPress={() => Utils.openDialScreen(careNumber)}
            style={styles.call}
          >
            {texts.CALL_CUSTOMER_CARE}
          </Button>
        )}
        <View style={styles.foot}>
          <FText style={styles.small}>
            {`${getAppVersion()} (${getJsVersion()}) (${getBuildNumber()})`}
          </FText>
          <FText style={styles.small}>{Strings.RESERVED_TEXT}</FText>
        </View>
      </ScrollView>
      {/* Close this page after the sheet. Otherwise a second press would hit the previous page. */}
      <FBottomSheet ref={sheet} onDismiss={() => hasAccountGone.current && close()}>
        <DeleteUserSheet
          close={(isDeleted) => {
            hasAccountGone.current = isDeleted;
            sheet.current?.dismiss();
          }}
        />
      </FBottomSheet>
    </SafeAreaHOC>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.GREY_F5 },
  content: { flexGrow: 1 },
  row: {
    minHeight: DP._48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._16,
    paddingVertical: DP._8,
    paddingHorizontal: DP._16,
    borderBottomWidth: 1,
    borderBottomColor: Color.GREY_9,
    backgroundColor: Color.WHITE,
  },
  label: { flex: 1 },
  call: {
    margin: DP._16,
    borderWidth: 1,
    borderColor: Color.THEME_BLUE,
    backgroundColor: Color.TRANSPARENT,
  },
  foot: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', gap: DP._4 },
  small: { fontSize: DP._12, textAlign: 'center', color: Color.GREY_75 },
});
