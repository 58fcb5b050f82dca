import { type PropsWithChildren } from 'react';
import { StatusBar, View, type StatusBarStyle, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color } from '../theme/color';
import { pageColor, ScreenEdges } from './screenEdges';

export interface SafeAreaHOCProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>;
  barStyle?: StatusBarStyle;
  /** Colour of the page and of the area behind the status bar. */
  barBackgroundColor?: string;
  disableTop?: boolean;
  disableBottom?: boolean;
}

/** The outermost view of a screen. It keeps the content inside the safe area. */
export function SafeAreaHOC({
  children,
  style,
  barStyle,
  barBackgroundColor,
  disableTop,
  disableBottom,
}: SafeAreaHOCProps) {
  const insets = useSafeAreaInsets();
  const top = disableTop ? 0 : insets.top;
  const backgroundColor = barBackgroundColor ?? pageColor;
  return (
    <View style={[{ flex: 1, backgroundColor, paddingTop: top }, style]}>
      <StatusBar barStyle={barStyle ?? 'light-content'} />
      {children}
      <ScreenEdges
        top={top}
        bottom={disableBottom ? 0 : insets.bottom}
        barColor={barBackgroundColor || Color.TWILIGHT_BLUE}
      />
    </View>
  );
}
