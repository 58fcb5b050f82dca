import { type Store } from '@reduxjs/toolkit';
import { KeelstoneHOC, PermissionLayer, PermissionStatus } from '@tarvilo/base';
import { Provider } from 'react-redux';
import { type Persistor } from 'redux-persist';
import { PersistGate } from 'redux-persist/integration/react';
import { firstConnectionReport } from '#/lib/services/connection';
import { selectHasSeenWalkthrough } from '#/state/app/selectors';
import { initApp } from '#/state/app/slice';
import { store as appStore } from '#/state/store/storeRef';
import { followDays } from '../launch/followDays';
import { followOtherTabs } from '../launch/otherTabs';
import { keepStayOfTab } from '../launch/stayOfTab';
import { followLaunchLink } from '../navigation/linking';
import { loadDoubts } from '../payment/doubts';
import { followHeldLink } from '../payment/heldLink';
import { dropStrayGuest } from '../sign-in/signOut';
import { App, type AppProps } from './App';
import { ConfirmGoogleCaptcha } from './ConfirmGoogleCaptcha';
import { developerData } from './developerData';

interface IndexProps extends Omit<AppProps, 'onReady'> {
  store: Store;
  persistor: Persistor;
  /** Asks the server for what the first screen shows, while that is being drawn. */
  askAhead: () => void;
}

export function Index({ store, persistor, screens, tabs, askAhead }: IndexProps) {
  return (
    <KeelstoneHOC DOprops={developerData} disableNotificationLayer onAppLaunch={onAppLaunch}>
      <Provider store={store}>
        <PersistGate persistor={persistor} onBeforeLift={() => prepare(askAhead)}>
          <App screens={screens} tabs={tabs} onReady={announceReady} />
          <ConfirmGoogleCaptcha />
        </PersistGate>
      </Provider>
    </KeelstoneHOC>
  );
}

/** With the stored state back, and nothing drawn yet. */
async function prepare(askAhead: () => void) {
  dropStrayGuest();
  followOtherTabs();
  followDays();
  keepStayOfTab();
  await Promise.all([loadDoubts(), firstConnectionReport()]);
  // Newcomers sign in first, and then get a page of their own.
  if (selectHasSeenWalkthrough(appStore.getState())) askAhead();
}

let announceReady!: () => void;
const ready = new Promise<void>((resolve) => {
  announceReady = resolve;
});

async function onAppLaunch() {
  void followLaunchLink();
  const { status } = await PermissionLayer.checkNotificationPermission();
  if (status === PermissionStatus.DENIED) PermissionLayer.requestNotificationPermission();
  // Not before the stored state is back, or each launch would look like the very first one, nor
  // before there are screens: what the server answers may open one.
  await ready;
  appStore.dispatch(initApp());
  // The page of the address has opened by now, and would take its place.
  await followHeldLink();
}
