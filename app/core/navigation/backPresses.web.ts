import { eventChannel } from 'redux-saga';

/** Never emits: in browsers, going back leaves the page and everything that waits there. */
export const openBackPresses = () => eventChannel<true>(() => () => {});
