import {STORAGE_KEYS} from '@/constants/storageKeys';
import {readRecord} from '@/device/storage';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import {customerLandingGet, landingConfigGet, publicLandingGet} from '@/records/routes/home';
import {ask} from '@/services/api/ask';
import {Cancelled, isCancelled} from '@/services/api/errors';
import {getStore} from '@/services/storeAccess';
import {wait} from '@/utils/wait';
import {within} from '@/utils/within';

/** Home can do without this answer. A sign-out still ends the whole fetch. */
function withoutAnswer(error: unknown) {
  if (isCancelled(error)) {
    throw error;
  }
  return {data: {}};
}

/**
 * The rows wait for the configuration, so one that hangs is given up before they count as late. A slow one
 * still comes in that time: without it, home lacks rows that are chosen for the customer.
 */
const CONFIG = {timeout: 7000};

/** So long home waits for what was asked early: the configuration, and then the rows themselves. */
const EARLY_MS = CONFIG.timeout + 5000;

async function askPublicLanding(signal?: AbortSignal) {
  const config = await ask(landingConfigGet, undefined, {...CONFIG, signal}).catch(withoutAnswer);
  return ask(publicLandingGet, config.data, {signal});
}

const askOwnLanding = (signal?: AbortSignal) => ask(customerLandingGet, undefined, {signal});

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
  | {
      sender: string;
      until: number;
      open: ReturnType<typeof askPublicLanding>;
      own: ReturnType<typeof askOwnLanding>;
      lost: AbortController;
    }
  | undefined;

/**
 * Asks for home's public rows at the last place, and for what the customer has above them, while the phone
 * still looks for its position.
 */
export async function askLandingEarly() {
  const sender = await readSender();
  if (sender.location != null) {
    const lost = new AbortController();
    const [open, own] = [askPublicLanding(lost.signal), askOwnLanding(lost.signal)];
    // Home will ask anew.
    open.catch(() => {});
    own.catch(() => {});
    early = {sender: JSON.stringify(sender), until: Date.now() + FRESH_MS, open, own, lost};
  }
}

/**
 * It has left before the phone was known to have a connection, and may hang where a new one would not. A
 * browser holds the new one back until the first has ended.
 */
async function unlessLost<Reply>(answer: Promise<Reply>, lost: AbortController) {
  const found = await within(
    answer.catch(() => undefined),
    EARLY_MS,
  );
  if (!found) {
    lost.abort();
  }
  return found;
}

/**
 * The public rows, and the customer's own landing as it comes: those that the start has asked for, once,
 * if they are still the right ones.
 */
export async function getLandings(signal: AbortSignal) {
  const held = early;
  early = undefined;
  if (held && Date.now() < held.until && JSON.stringify(await readSender()) === held.sender) {
    const open = await unlessLost(held.open, held.lost);
    // Drawing the rows holds up whatever home asks for beside them: that leaves first.
    await wait(0);
    if (signal.aborted) {
      throw new Cancelled();
    }
    if (open) {
      const own = unlessLost(held.own, held.lost).then(found => found ?? askOwnLanding(signal));
      return {open, own: own.catch(withoutAnswer)};
    }
  }
  // Beside the rows, not after them: the gifts that home shows would go and come again.
  const own = askOwnLanding(signal).catch(withoutAnswer);
  own.catch(() => {});
  return {open: await askPublicLanding(signal), own};
}
