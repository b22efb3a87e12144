import axios from 'axios';

import {SERVICE_HOSTS} from '@/constants/buildSettings';
import type {OutsideEvent} from '@/records/outside';

/** The link of the page's own address waits for it. */
const TIMEOUT_MS = 5000;

let launch: Promise<OutsideEvent | null> | undefined;

async function ask(): Promise<OutsideEvent | null> {
  if (!SERVICE_HOSTS.outside) {
    return null;
  }
  const reply = await axios.get<OutsideEvent | null>(`${SERVICE_HOSTS.outside}launch`, {
    timeout: TIMEOUT_MS,
  });
  return reply.data;
}

/** What this run began with, such as a tapped notice. The back end tells it once. */
export const launchEvent = () => (launch ??= ask().catch(() => null));
