import axios from 'axios';
import {AppState} from 'react-native';

import {SERVICE_HOSTS} from '@/constants/buildSettings';
import type {AnalyticsReport} from '@/records/outside';

/** Long enough to gather what one tap causes, and to leave the first screen alone. */
const GATHER_MS = 3000;
/** Without a connection the oldest reports go first. */
const KEPT = 500;

const waiting = new Map<string, AnalyticsReport[]>();
let timer: ReturnType<typeof setTimeout> | undefined;

function send() {
  clearTimeout(timer);
  timer = undefined;
  for (const [service, reports] of waiting) {
    waiting.delete(service);
    axios.post(`${SERVICE_HOSTS.outside}analytics/${service}`, {reports}).catch(() => {
      const later = waiting.get(service) ?? [];
      waiting.set(service, [...reports, ...later].slice(-KEPT));
    });
  }
}

/** Tells the back end what a measuring service would have been told. Never waits, never throws. */
export function report(service: string, entry: AnalyticsReport) {
  if (SERVICE_HOSTS.outside) {
    waiting.set(service, [...(waiting.get(service) ?? []), entry].slice(-KEPT));
    timer ??= setTimeout(send, GATHER_MS);
  }
}

AppState.addEventListener('change', state => state === 'background' && send());
