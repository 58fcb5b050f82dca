/*
 * Shows a link that searches for an update, and in its place a progress bar while one is
 * downloading. `useScriptUpdate` owns the status and the byte counts, and this component turns
 * them into alerts and text.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { showAlert } from '../platform/showAlert';
import { DEVELOPER_OPTIONS } from '../strings/BaseStrings';
import { MEGABYTES_IN_ONE_BYTE } from '../util/Util';
import { colors } from './colors';
import { ProgressBar } from './ProgressBar';
import { TextLink } from './TextLink';
import { useScriptUpdate } from './useScriptUpdate';

export function UpdateRow({ deploymentKey }: { deploymentKey?: string }) {
  const { status, receivedBytes, totalBytes, find } = useScriptUpdate();
  // A ref changes at once, without a render, so a second press in the same moment already sees it.
  const isChecking = useRef(false);

  // This effect runs after every render, so that the alert appears again for as long as the failure
  // lasts.
  useEffect(() => {
    if (status === 'unknown-error') showAlert(DEVELOPER_OPTIONS.ERROR_OCCURED);
  });

  const checkForUpdates = async () => {
    if (isChecking.current) return;
    isChecking.current = true;
    try {
      // False means that nothing was found. On true, `find` has already offered the update itself.
      if (!(await find(deploymentKey))) showAlert(DEVELOPER_OPTIONS.NO_UPDATES_AVAILABLE);
    } catch (error) {
      // A failed search is logged without an alert, so it cannot be mistaken for having no update.
      console.warn(error);
    } finally {
      // Runs after success and failure alike, so the link works again.
      isChecking.current = false;
    }
  };

  // An error status also leads here, which lets the user try again.
  if (status !== 'downloading-package') {
    return <TextLink text={DEVELOPER_OPTIONS.CHECK_FOR_UPDATES} onPress={checkForUpdates} />;
  }
  // A total of 3145728 bytes gives '3.00'.
  const megabytes = (totalBytes * MEGABYTES_IN_ONE_BYTE).toFixed(2);
  return (
    <View>
      <ProgressBar limit={totalBytes} current={receivedBytes} style={progressStyle} />
      <Text style={styles.size}>Download size ={megabytes} MB</Text>
    </View>
  );
}

const progressStyle = {
  marginTop: 16,
  height: 20,
  backgroundColor: colors.white,
  fillColor: colors.navy,
  borderColor: colors.black,
  borderWidth: 1,
  borderRadius: 3,
};

const styles = StyleSheet.create({
  size: { textAlign: 'center', fontSize: 12, color: colors.navy },
});
