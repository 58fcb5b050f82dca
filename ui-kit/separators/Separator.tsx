import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { Color } from '../theme/color';

export interface SeparatorProps extends ViewProps {
  /** Style of a box around the line. The box gets all other props except `style`. */
  containerStyle?: StyleProp<ViewStyle>;
}

export function Separator({ style, containerStyle, ...rest }: SeparatorProps) {
  const line = <View style={[styles.line, style]} />;
  if (!containerStyle) return line;
  return (
    <View {...rest} style={containerStyle}>
      {line}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: Color.PALE_GREY },
});
