import { platformName } from '@tarvilo/base';
import { hasMapsKey } from './hasMapsKey';
import { PlainMap } from './PlainMap';
import { VendorMap } from './VendorMap';

/**
 * Without a key for Google's map, Android shows `PlainMap`, because `VendorMap` would crash there.
 * iOS needs no key, because it has a map of its own.
 */
export default hasMapsKey || platformName === 'ios' ? VendorMap : PlainMap;
