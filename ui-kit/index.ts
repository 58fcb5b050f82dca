export * from './foundations';
export * as ConsumerComps from './consumer-app';
export { Glyph, type GlyphName } from './consumer-app/Glyph';
