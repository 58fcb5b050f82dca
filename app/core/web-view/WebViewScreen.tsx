import { useNavigation } from '@react-navigation/native';
import { Toast, WebView } from '@tarvilo/base';
import { ConsumerComps, FText, SafeAreaHOC } from '@tarvilo/ui-kit';
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '#/lib/texts/appConstants';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { Color } from '#/lib/theme/color';
import { openOutside } from '#/lib/utils/openOutside';
import { LoaderSize, LoadingSpinner } from '../components/LoadingSpinner';
import { validateUrl } from '../navigation/address';
import { NavigationService } from '../navigation/NavigationService';
import { useOwnRoute } from '../navigation/useOwnRoute';
import { useRouteParams } from '../navigation/useRouteParams';
import { FrameNotice } from './FrameNotice';
import { addAppQuery, foreignHost, getPageRequest, isSamePage, isWebPage } from './pageAddress';

/** Links for other apps of the phone: to call, to write or to pay. */
const forThePhone = /^(tel|mailto|whatsapp|upi):/i;

type LoadFilter = NonNullable<ComponentProps<typeof WebView>['onShouldStartLoadWithRequest']>;

/**
 * Shows one web page. When the guest presses a link on the page, the app decides where the link
 * opens. Some links open in this same screen.
 */
export default function WebViewScreen() {
  const { url, title } = useRouteParams<'WebView'>();
  const { isFocused, setParams } = useNavigation();
  const { close } = useOwnRoute();
  const address = addAppQuery(url);
  const isLoadable = isWebPage(address);
  const host = foreignHost(address);

  function giveUp() {
    if (isFocused()) Toast.show(ERROR_MESSAGE.SOMETHING_WENT_WRONG, true);
    close();
  }

  const refuse = useEffectEvent(giveUp);
  useEffect(() => {
    if (!isLoadable) refuse();
  }, [isLoadable]);

  const mayLoad: LoadFilter = ({ url: next, isTopFrame }) => {
    // Frames inside the page may always load. Android calls this function only for the page itself,
    // and `isTopFrame` is then undefined.
    if (isTopFrame === false || isSamePage(next, address)) return true;
    if (forThePhone.test(next)) openOutside(next);
    else if (validateUrl(next)) NavigationService.navigateUsingDeeplink(next);
    return false;
  };

  return (
    <SafeAreaHOC>
      <ConsumerComps.StackHeader
        title={title || (host ? undefined : appConstants.tarvilo)}
        textStyle={styles.title}
        leftView={
          !!host && (
            <FText
              role={title ? undefined : 'heading'}
              style={[styles.host, !!title && styles.beside]}
            >
              {host}
            </FText>
          )
        }
        onBackClick={NavigationService.goBack}
      />
      {isLoadable && (
        <>
          <WebView
            // The `key` mounts a new web view for each page, so that each page starts with the
            // spinner.
            key={address}
            {...getPageRequest(address)}
            // Without this, links such as "tel:" never reach `mayLoad`.
            originWhitelist={['*']}
            onShouldStartLoadWithRequest={mayLoad}
            onMessage={({ nativeEvent }) => setParams({ title: nativeEvent.data })}
            onError={giveUp}
            renderLoading={() => <Loading />}
          />
          <FrameNotice address={address} />
        </>
      )}
    </SafeAreaHOC>
  );
}

function Loading() {
  return (
    <View style={[StyleSheet.absoluteFill, styles.loading]}>
      <LoadingSpinner size={LoaderSize.MEDIUM} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontFamily: 'Roboto-Bold' },
  // The host name is never cut off, because its end tells the guest whose site this is.
  host: { maxWidth: '100%', fontSize: 12, color: Color.WHITE },
  beside: { maxWidth: '60%', marginLeft: 8 },
  loading: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.WHITE,
  },
});
