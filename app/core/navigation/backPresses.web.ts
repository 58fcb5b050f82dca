import { eventChannel } from 'redux-saga';

/** Never emits: in browsers, going back leaves the page that is waiting. */
export const openBackPresses = () => eventChannel<true>(() => () => {});
