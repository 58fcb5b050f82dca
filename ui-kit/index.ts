export * from './foundations';
export * from './catalogue';
export * from './itinerary';
export * from './planning';
export * from './approvals';
export * as ConsumerComps from './consumer-app';
export type * as ConsumerTypes from './consumer-app/types';
export { Glyph } from './consumer-app/Glyph';
export { type GlyphName } from './consumer-app/glyphs';
