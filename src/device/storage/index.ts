import AsyncStorage from '@react-native-async-storage/async-storage';

/** The phone's key-value storage: texts by name. Secrets belong to `device/secretStorage`. */
export const storage = {
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, value: string) => AsyncStorage.setItem(key, value),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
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
