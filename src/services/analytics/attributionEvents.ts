/*
 * Starts the attribution service and passes its findings on: where an installation came from goes
 * to the event service as properties of the person, and a deferred link is held until somebody
 * takes it. The link and the mark of its delivery live in this module, so they last for one run of
 * the app. Errors in the callbacks and in the tracking request are logged and go no further.
 */
import {ANALYTICS_KEYS} from '@/constants/buildSettings';
import {events} from '@/device/analytics/events';
import {emitAppEvent} from '@/device/appEvents';
import {attribution} from '@/device/attribution';
import {type Attribution, type DeferredLink, TRACKING_AUTHORISED} from '@/device/attribution/types';

import {attempt} from './attempt';

/** What is kept of an attribution, and the property of the person that holds it. */
const KEPT: [keyof Attribution, string][] = [
  ['network', '[Adjust]network'],
  ['campaign', '[Adjust]campaign'],
  ['adgroup', '[Adjust]adgroup'],
  ['creative', '[Adjust]creative'],
  ['clickLabel', '[Adjust]click_label'],
  ['trackerToken', '[Adjust]tracker_token'],
  ['trackerName', '[Adjust]tracker_name'],
  ['adid', '[Adjust]adid'],
  ['costType', '[Adjust]cost_type'],
  ['costAmount', '[Adjust]cost_amount'],
  ['costCurrency', '[Adjust]cost_currency'],
];

export function forwardAttribution(given: Attribution | null | undefined) {
  const setOnce = Object.fromEntries(
    KEPT.flatMap(([field, property]) => {
      // Missing and empty fields are left out, but a costAmount of 0 is kept, as "0".
      const value = given?.[field] ?? '';
      return value === '' ? [] : [[property, String(value)]];
    }),
  );
  // With nothing to keep, no identify call is made.
  if (Object.keys(setOnce).length > 0) {
    events.identify({setOnce});
  }
}

let pendingLink: string | null = null;
/**
 * Stays true after the link was taken, so a second link in the same run is ignored and cannot open
 * another screen.
 */
let isDelivered = false;

/** Whoever takes the link also opens it. */
export function takeDeferredLink(): string | null {
  // Read and cleared in one step: a second caller gets null and does not open the link again.
  const link = pendingLink;
  pendingLink = null;
  return link;
}

function receiveDeferredLink(given: DeferredLink) {
  // The link comes as plain text or as an object, whose uri goes before its url.
  const link = typeof given === 'string' ? given : given?.uri || given?.url;
  if (link && !isDelivered) {
    isDelivered = true;
    // Stored before the event goes out, so that a listener can take it at once.
    pendingLink = link;
    emitAppEvent('adjust_deeplink', {url: link, source: 'deferred'});
  }
}

export function startAttribution() {
  attribution.start({
    appToken: ANALYTICS_KEYS.attribution,
    environment: 'production',
    logLevel: 'verbose',
    readsAdServices: true,
    readsIAd: false,
    needsCost: true,
    consentWaitingInterval: 15,
    onAttribution: given =>
      attempt('Adjust attribution deeplink error', () => forwardAttribution(given)),
    onDeferredDeeplink(link) {
      attempt('Adjust deferred deeplink error', () => receiveDeferredLink(link));
      return true;
    },
  });
}

/** Asks the customer of an iPhone whether their installation may be told from others. */
export async function requestTracking() {
  try {
    const status = await attribution.requestTrackingAuthorization();
    // Has its own catch, so that a failure after the customer's answer is logged apart from a
    // failed request.
    try {
      attribution.checkForNewTrackingStatus?.();
      // The advertising id is asked for only with consent; after a refusal id is false and nothing
      // is sent.
      const id = status === TRACKING_AUTHORISED && (await attribution.getAdvertisingId());
      if (id) {
        events.identify({setOnce: {'[Adjust]ios_idfa': id}});
      }
    } catch (error) {
      console.error('ATT post-resolve error', error);
    }
  } catch (error) {
    console.error('ATT request error', error);
  }
}
