import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL: string | null };
}

/**
 * The demo server runs inside the development server, from which the app loads its script. Release
 * builds contain their script, and have no demo server.
 */
export function demoHost(): string {
  const script = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? '';
  return /^https?:\/\/[^/]+/.exec(script)?.[0] ?? '';
}
