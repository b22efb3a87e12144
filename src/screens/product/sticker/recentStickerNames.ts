import {STORAGE_KEYS} from '@/constants/storageKeys';
import {readRecord, storage} from '@/device/storage';

const MOST_NAMES = 10;

const isSameName = (one: string, other: string) =>
  one.trim().toLowerCase() === other.trim().toLowerCase();

/** Newest first. */
export async function getRecentStickerNames(): Promise<string[]> {
  const stored: unknown = await readRecord(STORAGE_KEYS.recentStickerNames);
  return Array.isArray(stored) ? stored.filter(name => typeof name === 'string') : [];
}

/** The names are a convenience: a storage that fails is not worth a message. */
async function write(names: string[]) {
  await storage.setItem(STORAGE_KEYS.recentStickerNames, JSON.stringify(names)).catch(() => {});
  return names;
}

/** A name that is known already comes first in the form it was stored in. */
export async function saveRecentStickerName(given: string) {
  const name = given.trim();
  const names = await getRecentStickerNames();
  if (!name) {
    return names;
  }
  const first = names.find(one => isSameName(one, name)) ?? name;
  return write([first, ...names.filter(one => !isSameName(one, name))].slice(0, MOST_NAMES));
}

export const removeRecentStickerName = async (name: string) =>
  write((await getRecentStickerNames()).filter(one => !isSameName(one, name)));
