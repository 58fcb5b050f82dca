import { type ReactNode, useEffect } from 'react';
import { AppState } from 'react-native';
import { AppInfoLayer } from '../config/AppInfoLayer';
import { DeviceTimeFormat } from '../dates/DeviceTimeFormat';
import { DeveloperOptions } from '../developer/DeveloperOptions';
import { type DOprops } from '../developer/types';
import { NetworkLayer } from '../network/NetworkLayer';
import { clearIconNumber } from '../notifications/clearIconNumber';
import { NotificationLayer } from '../notifications/NotificationLayer';
import { GestureRoot } from './GestureRoot';

/**
 * The number of mounted apps. Android may mount a new app component before it unmounts the old
 * component.
 */
let openWindows = 0;

interface KeelstoneHOCProps {
  children?: ReactNode;
  DOprops?: DOprops;
  disableNotificationLayer?: boolean;
  onAppLaunch?: () => void;
  onAppForeground?: () => void;
  onAppGoneBackground?: () => void;
  onAppKill?: () => void;
}

/**
 * Wraps the whole app, starts the services, and calls back when the app comes to the foreground or
 * leaves it. Pass stable callbacks: if one changes, everything stops and starts again.
 */
export function KeelstoneHOC({
  children,
  DOprops: developerData,
  disableNotificationLayer = false,
  onAppLaunch,
  onAppForeground,
  onAppGoneBackground,
  onAppKill,
}: KeelstoneHOCProps) {
  useEffect(() => {
    openWindows += 1;
    NotificationLayer.subscribe();
    if (!disableNotificationLayer) NotificationLayer.init();
    NetworkLayer.init();
    // Clear the number only if the app is in the foreground, because the system may also start the
    // app in the background.
    if (AppState.currentState === 'active') clearIconNumber();
    onAppLaunch?.();

    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'active') {
        DeviceTimeFormat.updateStatus();
        clearIconNumber();
        onAppForeground?.();
        console.log('App is in active state');
      } else if (state === 'inactive' || state === 'background') {
        onAppGoneBackground?.();
        console.log('App is in background/inactive');
      }
    });

    return () => {
      appState.remove();
      openWindows -= 1;
      if (openWindows === 0) {
        NotificationLayer.unsubscribe();
        NetworkLayer.unsubscribe();
      }
      onAppKill?.();
    };
  }, [onAppLaunch, onAppForeground, onAppGoneBackground, onAppKill, disableNotificationLayer]);

  return (
    <GestureRoot style={{ flex: 1 }}>
      {children}
      {AppInfoLayer.isDebugBuild() && <DeveloperOptions developerData={developerData} />}
    </GestureRoot>
  );
}
