import axios from 'axios';

import {SERVICE_HOSTS} from '@/constants/buildSettings';
import type {FlagVariant} from '@/records/outside';
import {createAnswers} from '@/utils/latest';

import {onOutside} from '../outside/channel';
import {readRecord, storage} from '../storage';

type User = {user_id?: string; device_id: string};
type Variants = Partial<Record<string, FlagVariant>>;

type Options = {
  onExposure: (exposure: {flag_key: string; variant?: string}) => void;
  /** The variants have changed while the app runs. */
  onUpdate: () => void;
};

export type ExperimentClient = ReturnType<typeof createExperiments>;

const KEPT_KEY = 'experimentVariants';
const TIMEOUT_MS = 10_000;

/** Remote flags and experiments. The vendor's package belongs here. */
export function createExperiments(key: string, {onExposure, onUpdate}: Options) {
  const answers = createAnswers();
  let variants: Variants = {};
  let user: User | undefined;

  async function fetch(asking: User) {
    user = asking;
    if (!key || !SERVICE_HOSTS.flags) {
      return;
    }
    const isLatest = answers.begin();
    const reply = await axios.get<Variants>(SERVICE_HOSTS.flags, {
      params: asking,
      timeout: TIMEOUT_MS,
    });
    if (isLatest()) {
      variants = reply.data;
      await storage.setItem(KEPT_KEY, JSON.stringify(variants));
    }
  }

  return {
    /** Until the answer is here, or without a connection, the variants of the last run hold. */
    async start(asking: User) {
      variants = (await readRecord<Variants>(KEPT_KEY)) ?? {};
      onOutside('flags', () => user && void fetch(user).then(onUpdate, () => {}));
      await fetch(asking);
    },
    fetch,
    variant: (flag: string): FlagVariant | undefined => variants[flag],
    all: () => variants,
    exposure: (flag: string) => onExposure({flag_key: flag, variant: variants[flag]?.value}),
  };
}
