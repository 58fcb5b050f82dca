const page = () => document.getElementById('splash');

/** The page itself draws the outline of the app, below the place where the app appears. */
export const splash = {
  keep() {},
  isVisible: () => page() !== null,
  async hide() {
    page()?.remove();
  },
};
