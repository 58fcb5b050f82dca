/*
 * Looks for an update with `expo-updates`, asks in an alert whether to install it, then downloads
 * it and restarts the app. `find` resolves once the alert is requested; the installation starts
 * later, from its button, and reports through `status`.
 */
import {
  checkForUpdateAsync,
  fetchUpdateAsync,
  type Manifest,
  reloadAsync,
  setUpdateRequestHeadersOverride,
  useUpdates,
} from 'expo-updates';
import { useState } from 'react';
import { showAlert } from '../platform/showAlert';
import { type ScriptUpdate } from './types';

export function useScriptUpdate(): ScriptUpdate {
  const [status, setStatus] = useState<ScriptUpdate['status']>('up-to-date');
  const [totalBytes, setTotalBytes] = useState(0);
  const { downloadProgress = 0 } = useUpdates();

  const install = async (manifest: Manifest) => {
    setStatus('downloading-package');
    try {
      // The size serves only the progress display, so a failed request for it counts as 0 and the
      // download goes on.
      setTotalBytes(await sizeOfScript(manifest).catch(() => 0));
      await fetchUpdateAsync();
      await reloadAsync();
    } catch (error) {
      console.warn(error);
      setStatus('unknown-error');
    }
  };

  const find = async (deploymentKey?: string) => {
    if (deploymentKey) {
      // This must come before the check, which sends these headers.
      setUpdateRequestHeadersOverride({ 'expo-channel-name': deploymentKey });
    }
    // If the check fails, `find` rejects and `status` stays as it was.
    const { manifest } = await checkForUpdateAsync();
    if (!manifest) return false;
    showAlert('Update available', `An update is available. ${releaseDescription(manifest)}`, [
      { text: 'Ignore', style: 'cancel' },
      { text: 'Install', onPress: () => install(manifest) },
    ]);
    return true;
  };

  // A fraction of 0.25 of 4,000,000 bytes gives 1,000,000.
  return { status, receivedBytes: downloadProgress * totalBytes, totalBytes, find };
}

function releaseDescription(manifest: Manifest): string {
  return ('extra' in manifest && manifest.extra?.expoClient?.extra?.releaseDescription) || '';
}

/**
 * Returns the size of the script in bytes. The app must ask for the size, because the update
 * service reports only which fraction of the download has arrived.
 */
async function sizeOfScript(manifest: Manifest): Promise<number> {
  if (!('launchAsset' in manifest)) return 0;
  const { headers } = await fetch(manifest.launchAsset.url, { method: 'HEAD' });
  // Without the header this is `Number(null)`, which is 0.
  return Number(headers.get('Content-Length'));
}
