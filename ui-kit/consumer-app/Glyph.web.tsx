import { View } from 'react-native';
import { tID } from '../utils/testId';
import { outlineOf } from './glyphs';
import { type GlyphProps } from './types';

/**
 * Renders a plain `<svg>` element, because `react-native-svg` would render several views for each
 * icon. Lists have many icons.
 */
export function Glyph({ name, size, color, testID, style }: GlyphProps) {
  return (
    <View testID={tID(testID)} style={[{ width: size, height: size }, style]}>
      <svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
        <path d={outlineOf(name)} fill={String(color)} />
      </svg>
    </View>
  );
}
