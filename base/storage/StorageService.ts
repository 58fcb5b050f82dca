import AsyncStorage from '@react-native-async-storage/async-storage';

/** Stores small values on the device, as JSON. No call rejects: errors are only logged. */
export const StorageService = {
  /**
   * Does not store falsy values. For a falsy value, the stored entry does not change and the result
   * is null.
   */
  async set<Value>(key: string, value: Value): Promise<Value | null> {
    if (!value) return null;
    return orElse(null, async () => {
      await AsyncStorage.setItem(key, JSON.stringify(value));
      return value;
    });
  },

  async get<Value>(key: string, defaultValue: Value): Promise<Value> {
    return orElse(defaultValue, async () => {
      const text = await AsyncStorage.getItem(key);
      return text === null ? defaultValue : JSON.parse(text);
    });
  },

  /** The stored texts, not parsed, in the order of the keys. */
  async multiGet(keys: string[]): Promise<(string | null)[] | null> {
    return orElse(null, async () => {
      const texts = new Map(await AsyncStorage.multiGet(keys));
      return keys.map((key) => texts.get(key) ?? null);
    });
  },

  async remove(key: string): Promise<string | null> {
    return orElse(null, async () => {
      await AsyncStorage.removeItem(key);
      return key;
    });
  },

  async getAllKeys(): Promise<string[]> {
    return orElse([], async () => [...(await AsyncStorage.getAllKeys())]);
  },

  /** Clears the storage of the whole app, including the saved state of its features. */
  async clearAll(): Promise<void> {
    try {
      await AsyncStorage.clear();
      console.log('Storage cleared');
    } catch (error) {
      console.error(error);
    }
  },
};

async function orElse<Answer>(fallback: Answer, work: () => Promise<Answer>): Promise<Answer> {
  try {
    return await work();
  } catch (error) {
    if (error instanceof Error) console.warn(error);
    else console.warn('An unknown error occurred', error);
    return fallback;
  }
}
