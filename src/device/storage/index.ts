import AsyncStorage from '@react-native-async-storage/async-storage';

/** What a full phone has not taken. It stands before what is stored, which is older. */
const held = new Map<string, string>();

/** The phone's key-value storage: texts by name. Secrets belong to `device/secretStorage`. */
export const storage = {
  getItem: async (key: string) => held.get(key) ?? AsyncStorage.getItem(key),
  setItem: async (key: string, value: string) => {
    await AsyncStorage.setItem(key, value);
    held.delete(key);
  },
  removeItem: async (key: string) => {
    held.delete(key);
    await AsyncStorage.removeItem(key);
  },
  /** For what this run has to go by: never rejects, and on a full phone holds until the app ends. */
  keepItem: (key: string, value: string) =>
    storage.setItem(key, value).catch(() => void held.set(key, value)),
};

/** The record stored under a name; nothing when it is absent or unreadable. */
export async function readRecord<T extends object>(key: string): Promise<Partial<T> | undefined> {
  try {
    const value: unknown = JSON.parse((await storage.getItem(key)) ?? 'null');
    return typeof value === 'object' && value !== null ? value : undefined;
  } catch {
    return undefined;
  }
}
