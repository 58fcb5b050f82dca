const page = () => document.getElementById('splash');

/** The placeholder that `public/index.html` shows until the app has rendered. */
export const splash = {
  keep() {},
  isVisible: () => page() !== null,
  async hide() {
    page()?.remove();
  },
};
