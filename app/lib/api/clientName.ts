import { platformName } from '@tarvilo/base';

/** The app's name for the chain's servers and web pages. */
export const clientName = platformName === 'ios' ? 'TLIos' : 'TLAndroid';
