import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ComponentProps } from 'react';
import { View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { tID } from '../utils/testId';

export type GlyphName = ComponentProps<typeof MaterialCommunityIcons>['name'];

interface GlyphProps {
  name: GlyphName;
  size: number;
  color: ColorValue;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** A glyph of the icon font. Its box keeps the place free until the font has arrived. */
export function Glyph({ name, size, color, testID, style }: GlyphProps) {
  return (
    <View testID={tID(testID)} style={[{ width: size, height: size }, style]}>
      <MaterialCommunityIcons name={name} size={size} color={color} aria-hidden />
    </View>
  );
}
