import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { tID } from '../utils/testId';
import { outlineOf } from './glyphs';
import { type GlyphProps } from './types';

/**
 * A small icon in one colour. Screen readers skip the icon, so the text next to it or the button
 * around it must say what it means.
 */
export function Glyph({ name, size, color, testID, style }: GlyphProps) {
  return (
    <View testID={tID(testID)} style={[{ width: size, height: size }, style]}>
      <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
        <Path d={outlineOf(name)} fill={color} />
      </Svg>
    </View>
  );
}
