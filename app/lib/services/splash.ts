import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

let isVisible = true;

export const splash = {
  /** To be called before anything is drawn: the system hides it with the first drawing otherwise. */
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
