import axios from 'axios';

import {SERVICE_HOSTS} from '@/constants/buildSettings';
import type {OutsideEvent} from '@/records/outside';

let launch: Promise<OutsideEvent | null> | undefined;

async function ask(): Promise<OutsideEvent | null> {
  if (!SERVICE_HOSTS.outside) {
    return null;
  }
  const reply = await axios.get<OutsideEvent | null>(`${SERVICE_HOSTS.outside}launch`);
  return reply.data;
}

/** What this run began with, such as a tapped notice. The back end tells it once. */
export const launchEvent = () => (launch ??= ask().catch(() => null));
