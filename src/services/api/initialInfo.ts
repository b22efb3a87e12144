import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import type {Id} from '@/records/shape';

/** Start-up information that travels on most requests. */
export type InitialInfo = {
  AppVersion: string;
  country_code: Id;
  currency_code: string;
  language_id: number;
  device_type: string;
};

/** A record that is there but damaged fails the request instead of sending it half empty. */
export async function readInitialInfo(): Promise<Partial<InitialInfo>> {
  const stored = (await storage.getItem(STORAGE_KEYS.initialInfo)) ?? '{}';
  return (JSON.parse(stored) as Partial<InitialInfo> | null) ?? {};
}

export const writeInitialInfo = (info: InitialInfo) =>
  storage.keepItem(STORAGE_KEYS.initialInfo, JSON.stringify(info));
