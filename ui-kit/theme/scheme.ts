import { useMemo } from 'react';
import { useColorScheme, type ColorSchemeName } from 'react-native';

type Scheme = 'light' | 'dark';

// The guest app is always light, whatever the device is set to.
let override: Scheme | '' = 'light';

/** Pass "" to use the scheme of the device. */
export function setTheme(scheme: Scheme | '') {
  override = scheme;
  return scheme;
}

export function useScheme(): ColorSchemeName | null | undefined {
  const deviceScheme = useColorScheme();
  return override || deviceScheme;
}

/**
 * Returns the style sheet of a component, which is created only once. Passes it to `receive` on
 * every render, for components whose other functions read it from a module variable.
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
