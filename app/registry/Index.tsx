import { Index as Shell } from '#/core/shell/Index';
import { startServices } from '#/core/shell/startServices';
import { askForHome } from '#/features/home';
import { screens, tabs } from './screens';
import { persistor, store } from './store';

startServices();

export const Index = () => <Shell {...{ store, persistor, screens, tabs }} askAhead={askForHome} />;
