import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL: string | null };
}

/**
 * Returns the address from which the app loads its script. The demo server has the same address,
 * because it runs inside the development server. Release builds contain their script, and have no
 * demo server.
 */
export function demoHost(): string {
  const script = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? '';
  return /^https?:\/\/[^/]+/.exec(script)?.[0] ?? '';
}
