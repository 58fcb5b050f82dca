import { platformName } from '@tarvilo/base';
import { hasMapsKey } from './hasMapsKey';
import { PlainMap } from './PlainMap';
import { VendorMap } from './VendorMap';

/** Without a key iOS has a map of its own, while an Android app would end. */
export default hasMapsKey || platformName === 'ios' ? VendorMap : PlainMap;
