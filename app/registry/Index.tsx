import { Index as Shell } from '#/core/shell/Index';
import { startServices } from '#/core/shell/startServices';
import { screens, tabs } from './screens';
import { persistor, store } from './store';

startServices();

export const Index = () => (
  <Shell store={store} persistor={persistor} screens={screens} tabs={tabs} />
);
