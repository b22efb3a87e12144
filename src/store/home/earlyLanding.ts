import {STORAGE_KEYS} from '@/constants/storageKeys';
import {readRecord} from '@/device/storage';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import {landingConfigGet, publicLandingGet} from '@/records/routes/home';
import {ask} from '@/services/api/ask';
import {Cancelled, isCancelled} from '@/services/api/errors';
import {getStore} from '@/services/storeAccess';
import {POLL} from '@/store/createRequestAction';
import {wait} from '@/utils/wait';
import {within} from '@/utils/within';

/** Home can do without this answer. A sign-out still ends the whole fetch. */
export function withoutAnswer(error: unknown) {
  if (isCancelled(error)) {
    throw error;
  }
  return {data: {}};
}

async function askPublicLanding(signal?: AbortSignal) {
  const config = await ask(landingConfigGet, undefined, {signal}).catch(withoutAnswer);
  return ask(publicLandingGet, config.data, {signal});
}

/** What both requests are sent with: rows that were asked for otherwise are of no use. */
async function readSender() {
  const [info, place] = await Promise.all([
    readRecord(STORAGE_KEYS.initialInfo),
    readRecord<DeliveryDetails>(STORAGE_KEYS.deliveryDetails),
  ]);
  return {
    ...info,
    token: getStore().getState().auth.token,
    cell: place?.cell_id,
    location: place?.location_id,
  };
}

/** The start may stay on the location chooser for minutes. */
const FRESH_MS = 30_000;

let early:
  | {sender: string; until: number; landing: ReturnType<typeof askPublicLanding>}
  | undefined;

/** Asks for home's public rows at the last place, while the phone still looks for its position. */
export async function askLandingEarly() {
  const sender = await readSender();
  if (sender.location != null) {
    const landing = askPublicLanding();
    landing.catch(() => {}); // Home will ask anew.
    early = {sender: JSON.stringify(sender), until: Date.now() + FRESH_MS, landing};
  }
}

/** The public rows: those that the start has asked for, once, if they are still the right ones. */
export async function getPublicLanding(signal: AbortSignal) {
  const held = early;
  early = undefined;
  if (held && Date.now() < held.until && JSON.stringify(await readSender()) === held.sender) {
    // It has left before the phone was known to have a connection, and may hang where a new one would not.
    const landing = await within(
      held.landing.catch(() => undefined),
      POLL.timeout,
    );
    // Drawing the rows holds up whatever home asks for beside them: that leaves first.
    await wait(0);
    if (signal.aborted) {
      throw new Cancelled();
    }
    if (landing) {
      return landing;
    }
  }
  return askPublicLanding(signal);
}
