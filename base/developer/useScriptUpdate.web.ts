import { type ScriptUpdate } from './types';

/** A browser loads the newest script with the page. */
export function useScriptUpdate(): ScriptUpdate {
  return {
    status: 'up-to-date',
    receivedBytes: 0,
    totalBytes: 0,
    find: async () => false,
  };
}
