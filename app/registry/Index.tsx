import { Index as Shell } from '#/core/shell/Index';
import { startServices } from '#/core/shell/startServices';
import { askForHome } from '#/features/home';
import { plugInStore } from '#/state/store/storeRef';
import { screens, tabs } from './screens';
import { persistor, store } from './store';

plugInStore(store);
startServices();

export const Index = () => <Shell {...{ store, persistor, screens, tabs }} askAhead={askForHome} />;
