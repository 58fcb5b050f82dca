export * from './foundations';
export * as ConsumerComps from './consumer-app';
export type * as ConsumerTypes from './consumer-app/types';
export { Glyph, type GlyphName } from './consumer-app/Glyph';
