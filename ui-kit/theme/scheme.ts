import { useMemo } from 'react';
import { useColorScheme, type ColorSchemeName } from 'react-native';

type Scheme = 'light' | 'dark';

// The guest app always uses the light scheme, even if the device uses the dark one.
let override: Scheme | '' = 'light';

/** With "" the app uses the scheme of the device. */
export function setTheme(scheme: Scheme | '') {
  override = scheme;
  return scheme;
}

export function useScheme(): ColorSchemeName | null | undefined {
  const deviceScheme = useColorScheme();
  return override || deviceScheme;
}

/**
 * Returns the style sheet of a component. The sheet is created only once. Some components have
 * functions that read the sheet from a module variable. They set that variable in `receive`, which
 * is called on every render.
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
