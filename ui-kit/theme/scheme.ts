import { useMemo } from 'react';
import { useColorScheme, type ColorSchemeName } from 'react-native';

type Scheme = 'light' | 'dark';

// The guest app is drawn in the light scheme only, whatever the device is set to.
let override: Scheme | '' = 'light';

/** An empty scheme leaves the choice to the device. */
export function setTheme(scheme: Scheme | '') {
  override = scheme;
  return scheme;
}

export function useScheme(): ColorSchemeName | null | undefined {
  const deviceScheme = useColorScheme();
  return override || deviceScheme;
}

/**
 * The style sheet of a component, built once. `receive` gets it on every drawing, for components
 * whose other functions read it from a variable of their module.
 */
export function useStyles<Sheet>(
  createStyles: (scheme: Scheme) => Sheet,
  receive?: (styles: Sheet) => void,
) {
  const theme: Scheme = 'light';
  const Styles = useMemo(() => createStyles(theme), [createStyles]);
  receive?.(Styles);
  return { theme, Styles };
}

export function getThemeColor(dark: string, light: string, scheme?: string | null): string {
  return scheme === 'dark' ? dark : light;
}
