import axios from 'axios';

import {SERVICE_HOSTS} from '@/constants/buildSettings';
import {flagVariants} from '@/records/outside';
import {createAnswers} from '@/utils/latest';

import {makers} from '../makers';
import {onOutside} from '../outside/channel';
import {readRecord, storage} from '../storage';
import type {CreateExperiments, ExperimentUser, Variants} from './types';

const KEPT_KEY = 'experimentVariants';
const TIMEOUT_MS = 10_000;

const createStandIn: CreateExperiments = (key, {onExposure, onUpdate}) => {
  const answers = createAnswers();
  let variants: Variants = {};
  let user: ExperimentUser | undefined;

  async function fetch(asking: ExperimentUser) {
    user = asking;
    if (!key || !SERVICE_HOSTS.flags) {
      return;
    }
    const isLatest = answers.begin();
    const reply = await axios.get<unknown>(SERVICE_HOSTS.flags, {
      params: asking,
      timeout: TIMEOUT_MS,
    });
    const answered = flagVariants.read(reply.data);
    if (!answered) {
      throw new Error('The flags cannot be read');
    }
    if (isLatest()) {
      variants = answered;
      await storage.setItem(KEPT_KEY, JSON.stringify(variants));
    }
  }

  return {
    async start(asking) {
      user ??= asking;
      variants = flagVariants.read(await readRecord(KEPT_KEY)) ?? {};
      onOutside('flags', () => user && void fetch(user).then(onUpdate, () => {}));
      // A customer who has signed in meanwhile is the one to ask for.
      await fetch(user);
    },
    fetch,
    all: () => variants,
    exposure: flag => onExposure({flag_key: flag, variant: variants[flag]?.value}),
  };
};

export const createExperiments = makers.amplitude?.createExperiments ?? createStandIn;
