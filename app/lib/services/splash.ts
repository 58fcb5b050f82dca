import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

let isVisible = true;

export const splash = {
  /** Call this before the first render. Otherwise the first render hides the splash screen. */
  keep() {
    setOptions({ fade: true });
    preventAutoHideAsync();
  },

  isVisible: () => isVisible,

  async hide() {
    isVisible = false;
    await hideAsync();
  },
};
