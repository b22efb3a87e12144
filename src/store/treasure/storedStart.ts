import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';

const RUNNING = STORAGE_KEYS.countdownStartTime;
const asideKey = (customerId: number) => `${RUNNING}:${customerId}`;

/** At a sign-out: the next customer does not inherit the clock, and this one gets no fresh one. */
export async function putStartAside(customerId: number | undefined) {
  const start = await storage.getItem(RUNNING);
  await storage.removeItem(RUNNING);
  if (start && customerId) {
    await storage.setItem(asideKey(customerId), start);
  }
}

/** The start that the customer has left at a sign-out becomes the running one again. */
export async function takeStartBack(customerId: number | undefined) {
  if (!customerId) {
    return;
  }
  const start = await storage.getItem(asideKey(customerId));
  if (start) {
    await storage.setItem(RUNNING, start);
    await storage.removeItem(asideKey(customerId));
  }
}
