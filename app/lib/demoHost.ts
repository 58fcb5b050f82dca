import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL: string | null };
}

/**
 * The demo server answers where the development server does, which the app's script comes from.
 * Release builds bring their script along, and have no demo server.
 */
export function demoHost(): string {
  const script = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? '';
  return /^https?:\/\/[^/]+/.exec(script)?.[0] ?? '';
}
