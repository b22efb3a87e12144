import {HUAWEI_API_KEY} from '@/constants/buildSettings';

import {huawei} from '.';
import {mobileServices} from '../mobileServices';

const REGION = 'CN';

let isInUse = false;
let starting: Promise<boolean> | undefined;

/**
 * Huawei's services stand in only where Google's are missing, and only in a build with their key:
 * not every phone with Google's services lists them, and such a phone must keep position and push.
 */
export const hasOnlyHuawei = async () =>
  HUAWEI_API_KEY !== '' &&
  (await mobileServices.hasHuawei()) &&
  !(await mobileServices.hasGoogle());

async function startKit(start: Promise<void>, started: string, failed: string) {
  try {
    await start;
    console.log(started);
  } catch (error) {
    console.log(failed, error instanceof Error ? error.message : error);
  }
}

async function start(): Promise<boolean> {
  isInUse = await hasOnlyHuawei();
  if (isInUse) {
    await startKit(
      huawei.startMap(HUAWEI_API_KEY, REGION),
      'MapKit initialized',
      'MapKit initialization error:',
    );
    await startKit(
      huawei.startLocation(),
      'LocationKit initialized',
      'LocationKit initialization error:',
    );
    await startKit(
      huawei.startSites({apiKey: HUAWEI_API_KEY}),
      'Site service initialized',
      'Error initializing site service:',
    );
  }
  return isInUse;
}

/** Starts map, location and places where the phone needs them; it counts as Huawei even when one fails. */
export const startHuaweiKits = () => (starting = start().catch(() => false));

/** Whether this phone uses the kits, once they have started. The splash must not ask them earlier. */
export const huaweiKitsStarted = async () => (await starting) ?? false;

/** Huawei's map, where the phone needs it and the build has it. */
export const huaweiMap = () => (isInUse ? huawei.map : undefined);
