import {STORAGE_KEYS} from '@/constants/storageKeys';
import {readRecord, storage} from '@/device/storage';
import {list, type Read, table, text} from '@/records/shape';
import {reportError} from '@/services/reportError';

/** The commands that were run, by their conversation. */
const executedActions = table(list(text));
type Executed = Read<typeof executedActions>;

/** A conversation that is left without being closed leaves its ids behind. */
const MOST_SESSIONS = 20;

let written: Promise<unknown> = Promise.resolve();

async function write(update: (executed: Executed) => Executed) {
  const executed = executedActions.read(await readRecord(STORAGE_KEYS.executedActions)) ?? {};
  const kept = Object.entries(update(executed)).slice(-MOST_SESSIONS);
  await storage.setItem(STORAGE_KEYS.executedActions, JSON.stringify(Object.fromEntries(kept)));
}

/** One change after the other, or the later would undo the earlier. */
function change(update: (executed: Executed) => Executed) {
  written = written
    .then(() => write(update))
    .catch((error: unknown) => reportError('Noting a command of the assistant', error));
  return written;
}

/**
 * Whether a command is still to be run; from then on it is not. It is noted before it runs: the app
 * may be ended at any moment, and "add two" must never add four.
 */
export async function claimAction(session_id: string, id: string): Promise<boolean> {
  let isNew = true;
  await change(({[session_id]: ids = [], ...others}) => {
    isNew = !ids.includes(id);
    return {...others, [session_id]: isNew ? [...ids, id] : ids};
  });
  return isNew;
}

/** For a conversation that was closed: its commands cannot come again. */
export const forgetExecutedActions = (session_id: string) =>
  change(executed => {
    delete executed[session_id];
    return executed;
  });
