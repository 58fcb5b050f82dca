/*
 * Lists facts about the running build and offers values to copy. Both copy actions go through
 * `copy`, which writes to the clipboard and then confirms with an alert. The id row, the token
 * link and the update row each appear only under their own condition.
 */
import { setStringAsync } from 'expo-clipboard';
import { StyleSheet, Text, View } from 'react-native';
import { AppInfoLayer } from '../config/AppInfoLayer';
import { NotificationLayer } from '../notifications/NotificationLayer';
import { showAlert } from '../platform/showAlert';
import { DEVELOPER_OPTIONS } from '../strings/BaseStrings';
import { colors } from './colors';
import { FramedButton } from './FramedButton';
import { TextLink } from './TextLink';
import { UpdateRow } from './UpdateRow';

interface InformationBlockProps {
  ctId?: string;
  codePushDeploymentKey?: string;
  isAuthorized: boolean;
}

export function InformationBlock({
  ctId,
  codePushDeploymentKey,
  isAuthorized,
}: InformationBlockProps) {
  // Read on each render without a subscription, so a token that arrives later shows only after
  // another render. An empty string hides the link.
  const pushToken = NotificationLayer.getFCMToken();
  // Each text is also its React key, so the prefixes must keep the lines distinct.
  const facts = [
    DEVELOPER_OPTIONS.JS_BUNDLE_VERSION_EQUAL + AppInfoLayer.getJsVersion(),
    DEVELOPER_OPTIONS.BUNDLE_IDENTIFIER_EQUAL + AppInfoLayer.getBundleId(),
    DEVELOPER_OPTIONS.VERSION_EQUAL + AppInfoLayer.getAppVersion(),
  ];

  // Waiting for the clipboard means that a failed write shows no message of success.
  const copy = async (text: string, message: string) => {
    await setStringAsync(text);
    showAlert(message);
  };

  return (
    <View style={styles.block}>
      {facts.map((fact) => (
        <Text key={fact}>{fact}</Text>
      ))}
      {ctId && (
        <View style={styles.row}>
          <Text style={styles.id}>{DEVELOPER_OPTIONS.CTID_EQUAL + ctId}</Text>
          <FramedButton
            text={DEVELOPER_OPTIONS.COPY}
            color={colors.navy}
            onPress={() => copy(ctId, 'CTid copied')}
          />
        </View>
      )}
      {pushToken !== '' && (
        <TextLink
          text={DEVELOPER_OPTIONS.COPY_DEVICE_TOKEN}
          hitSlop={{ right: 16, top: 50 }}
          onPress={() => copy(pushToken, DEVELOPER_OPTIONS.COPIED)}
        />
      )}
      {!isAuthorized && <UpdateRow deploymentKey={codePushDeploymentKey} />}
    </View>
  );
}

/**
 * The id may shrink and wrap, which leaves room for the copy button beside it.
 */
const styles = StyleSheet.create({
  block: { gap: 8, padding: 16, backgroundColor: colors.lightGrey },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  id: { flexShrink: 1 },
});
