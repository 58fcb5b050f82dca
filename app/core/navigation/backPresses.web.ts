import { eventChannel } from 'redux-saga';

/** This channel never emits, because the browser's back button closes the waiting page itself. */
export const openBackPresses = () => eventChannel<true>(() => () => {});
