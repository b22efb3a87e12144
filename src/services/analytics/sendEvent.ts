/*
 * Passes one event to several services, each call with its own error handling. Messaging and
 * events get the properties as given, the commerce log gets them under rewritten names, and the
 * attribution service gets them as texts, if there is a token.
 */
import {events} from '@/device/analytics/events';
import {attribution} from '@/device/attribution';
import {logCommerceEvent} from '@/device/commerceEvents';
import {messaging} from '@/device/messaging';

import {asText, attempt} from './attempt';
import type {EventProperties} from './eventProperties';

const isPresent = (value: unknown) => value !== null && value !== undefined;
/**
 * 'Order Placed' becomes 'order_placed'; property names go through the same change.
 */
const toName = (text: string) => text.toLowerCase().replaceAll(' ', '_');

const mapEntries = (properties: EventProperties, name: (key: string) => string) =>
  Object.fromEntries(Object.entries(properties).map(([key, value]) => [name(key), value]));

/** Only few events have a token of the attribution service. */
export function sendEvent(
  name: string,
  token: string | null,
  properties: EventProperties,
  sendToFirebase: boolean,
) {
  attempt('Braze.logCustomEvent error:', () => messaging.logCustomEvent(name, properties));
  attempt('track error:', () => events.track(name, properties));
  if (sendToFirebase) {
    // The log call returns a promise, so its rejection is handled on the promise itself.
    logCommerceEvent(toName(name), mapEntries(properties, toName)).catch((error: unknown) =>
      console.error('Firebase analytics logEvent error:', error),
    );
  }
  if (token) {
    // Null and undefined are removed before asText; empty texts, 0 and false are kept.
    attempt('Adjust trackEvent error:', () =>
      attribution.trackEvent(
        token,
        Object.fromEntries(
          Object.entries(properties)
            .filter(([, value]) => isPresent(value))
            .map(([key, value]) => [key, asText(value)]),
        ),
      ),
    );
  }
}
