import { type Store } from '@reduxjs/toolkit';
import { KeelstoneHOC, PermissionLayer, PermissionStatus } from '@tarvilo/base';
import { Provider } from 'react-redux';
import { type Persistor } from 'redux-persist';
import { PersistGate } from 'redux-persist/integration/react';
import { firstConnectionReport } from '#/lib/services/connection';
import { selectHasSeenWalkthrough } from '#/state/app/selectors';
import { initApp } from '#/state/app/slice';
import { store as appStore } from '#/state/store/storeRef';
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
  /** Requests the data of the first screen before that screen renders. */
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

/** Runs when the stored state is loaded, before anything renders. */
async function prepare(askAhead: () => void) {
  dropStrayGuest();
  followOtherTabs();
  keepStayOfTab();
  await Promise.all([loadDoubts(), firstConnectionReport()]);
  // New guests see the walkthrough first. Request nothing for them yet, because they need other
  // data if they sign in there.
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
  // Wait for the stored state. Otherwise every launch would count as the first launch. Wait for the
  // navigator, too, because the server's answer may open a page.
  await ready;
  appStore.dispatch(initApp());
  // Do this last, when the link in the browser's URL has been opened. Otherwise that link would
  // replace the stored one.
  await followHeldLink();
}
