import { platformName } from '@tarvilo/base';
import { hasMapsKey } from './hasMapsKey';
import { PlainMap } from './PlainMap';
import { VendorMap } from './VendorMap';

/** Without a key, iOS shows a map of its own, but Android would crash. */
export default hasMapsKey || platformName === 'ios' ? VendorMap : PlainMap;
