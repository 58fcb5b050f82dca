import { View } from 'react-native';
import { tID } from '../utils/testId';
import { outlineOf } from './glyphs';
import { type GlyphProps } from './types';

/** A plain SVG: lists have many glyphs, and `react-native-svg` renders several views for each. */
export function Glyph({ name, size, color, testID, style }: GlyphProps) {
  return (
    <View testID={tID(testID)} style={[{ width: size, height: size }, style]}>
      <svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
        <path d={outlineOf(name)} fill={String(color)} />
      </svg>
    </View>
  );
}
