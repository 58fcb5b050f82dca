import { platformName } from '@tarvilo/base';

/** What the chain's servers and pages know this app by. */
export const clientName = platformName === 'ios' ? 'TLIos' : 'TLAndroid';
