/*
 * Passes events, profiles, purchases and customer ids on to the services for analytics, messaging,
 * attribution and sessions, and answers questions about flags. Starting up brings the event
 * service first, because its device id is needed for the flags and for the session sample. An
 * event is completed from the store before it is sent; a profile first makes sure that the
 * services know the customer. Flags are fetched at the start and again for a new customer id, and
 * an app event then tells listeners to read them anew. Failures of the services are mostly logged
 * here, so that measuring does not stop the caller.
 */
import {ANALYTICS_KEYS, KeyConstants} from '@/constants/buildSettings';
import {events} from '@/device/analytics/events';
import {createExperiments} from '@/device/analytics/experiments';
import type {ExperimentClient} from '@/device/analytics/types';
import {emitAppEvent} from '@/device/appEvents';
import {attribution} from '@/device/attribution';
import type {Attribution} from '@/device/attribution/types';
import {deviceInfo} from '@/device/deviceInfo';
import {messaging} from '@/device/messaging';
import type {Purchase} from '@/device/messaging/types';
import {sessionAnalytics} from '@/device/sessionAnalytics';
import {storage} from '@/device/storage';
import type {Point} from '@/records/common';
import {replyText} from '@/services/api/replyText';
import {clearInteractions, getStore} from '@/services/storeAccess';

import {asText, attempt} from './attempt';
import {
  forwardAttribution,
  requestTracking,
  startAttribution,
  takeDeferredLink,
} from './attributionEvents';
import {deviceSample} from './deviceSample';
import {eventProperties, type EventProperties} from './eventProperties';
import {sendProfile} from './profile';
import {sendEvent} from './sendEvent';

/**
 * Sent after a failed start or fetch as well, so it means "read the flags again" and not "the
 * flags have changed".
 */
export const EXPERIMENT_UPDATE_EVENT = 'amplitude_experiment_updated';

type Id = number | string;
type Nullable<T> = {[Key in keyof T]: T[Key] | null};

/**
 * Compared with a device's sample by "<": a sample of 0.07 starts session analytics, one of 0.1
 * does not.
 */
const SESSION_SHARE = 0.1;
const REPLAY_SHARE = 0.001;
/** Late enough for everything that still belongs to the order. */
const CLEAR_INTERACTIONS_MS = 1000;

/** A developer build that asks another back end than the real one has its own analytics. */
async function getAmplitudeApiKey(): Promise<string> {
  if (KeyConstants.IS_DEV_MODE) {
    // A label that is missing or cannot be read becomes empty and selects the production key.
    // "Production EU" does so too, since case is ignored; "staging" selects the development key.
    const label = ((await storage.getItem('baseURLText').catch(() => null)) ?? '').toLowerCase();
    return label === '' || label.includes('production')
      ? ANALYTICS_KEYS.production
      : ANALYTICS_KEYS.development;
  }
  return ANALYTICS_KEYS.production;
}

/**
 * The one door to everything that measures, and to the flags that decide what is shown. Recording
 * reads the store, so reducers never call it.
 */
class AnalyticService {
  /** Where the run's first tap on the home screen led; the checkout reports it. */
  first_click_source: unknown = null;
  first_click_target_id: unknown = null;
  first_click_target_vertical: unknown = null;
  first_click_promo_id: unknown = null;

  /**
   * Keyed by text, so that vendor 12 and vendor "12" share one entry.
   */
  private coffeeDiscoverySources = new Map<string, string>();
  private experiments: ExperimentClient | undefined;
  /**
   * The id last given to setUserId. The flag client starts with it, and profileSet compares
   * against it.
   */
  private userId: string | undefined;
  /**
   * Flags may be asked for at every render; remembering the key limits the warning to one for
   * each.
   */
  private askedEarly = new Set<string>();

  setCoffeeDiscoverySource(vendorId: Id, source: string) {
    this.coffeeDiscoverySources.set(String(vendorId), source);
  }

  getCoffeeDiscoverySource(vendorId?: Id | null): string | undefined {
    return this.coffeeDiscoverySources.get(String(vendorId));
  }

  notifyExperimentUpdated() {
    emitAppEvent(EXPERIMENT_UPDATE_EVENT);
  }

  async initConfig(): Promise<void> {
    const key = await getAmplitudeApiKey();
    // Caught here so that a failure does not keep the flags, sessions and attribution from
    // starting.
    await events
      .init(key)
      .catch((error: unknown) => console.error('Amplitude init failed:', error));
    const deviceId = await events.getDeviceId().catch(() => '');
    await this.startExperiments(key, deviceId);
    if (deviceSample(deviceId) < SESSION_SHARE) {
      attempt('Session analytics start error:', () =>
        sessionAnalytics.start(ANALYTICS_KEYS.session, {logLevel: 'error'}),
      );
    }
    attempt('Adjust start error:', startAttribution);
    if (!KeyConstants.IS_DEV_MODE) {
      await this.initSessionReplay().catch((error: unknown) =>
        console.error('Session Replay init failed:', error),
      );
    }
  }

  private async startExperiments(key: string, device_id: string) {
    // A second initConfig keeps the existing client, along with the flags it holds.
    if (this.experiments) {
      return;
    }
    try {
      // The client is stored before its start is awaited. Flags can be asked for meanwhile, and a
      // later customer id can still fetch them if the start fails.
      this.experiments = createExperiments(key, {
        onExposure: exposure => events.track('$exposure', exposure),
        onUpdate: () => this.notifyExperimentUpdated(),
      });
      // An id set before the client existed could not fetch anything; it reaches the flags through
      // this call.
      await this.experiments.start({user_id: this.userId, device_id});
    } catch (error) {
      console.warn('Amplitude experiment start failed', replyText(error, ''));
    }
    this.notifyExperimentUpdated();
  }

  async initSessionReplay(): Promise<void> {
    await events.addSessionReplay({sampleRate: REPLAY_SHARE});
  }

  consumePendingAdjustDeeplink(): string | null {
    return takeDeferredLink();
  }

  forwardAdjustAttributionToAmplitude(given: Attribution) {
    forwardAttribution(given);
  }

  requestATT() {
    if (deviceInfo.systemName === 'ios') {
      void requestTracking();
    }
  }

  /** Every flag is off until the service has started. */
  private started(method: string, key: string): ExperimentClient | undefined {
    if (!this.experiments && !this.askedEarly.has(key)) {
      this.askedEarly.add(key);
      console.warn(`${method}("${key}") called before Experiment was initialized`);
    }
    return this.experiments;
  }

  /**
   * Gives undefined for an unknown flag, a client not yet created and a failed read alike, so
   * callers need a single fallback.
   */
  private readVariant(method: string, key: string) {
    try {
      return this.started(method, key)?.all()[key];
    } catch (error) {
      console.warn(`${method}("${key}") failed`, error);
      return undefined;
    }
  }

  isFeatureEnabled(key: string): boolean {
    return this.isFeatureEnabledWithPayload(key).enabled;
  }

  isFeatureEnabledWithPayload(key: string): {enabled: boolean; payload: unknown} {
    const variant = this.readVariant('isFeatureEnabled', key);
    // Only the exact value "on" enables a flag. A variant "blue" with a payload gives enabled
    // false, yet its payload is still handed out.
    return {enabled: variant?.value === 'on', payload: variant?.payload ?? null};
  }

  getVariantValue(key: string): string | undefined {
    return this.readVariant('getVariantValue', key)?.value;
  }

  trackExposure(key: string) {
    try {
      this.started('trackExposure', key)?.exposure(key);
    } catch (error) {
      console.warn(`trackExposure("${key}") failed`, error);
    }
  }

  persistFirstClick(name: string, properties: EventProperties) {
    // The source doubles as the mark that a tap was kept. A tap without a click_source leaves it
    // null, so the next home_click is taken instead.
    if (name === 'home_click' && this.first_click_source === null) {
      this.first_click_source = properties.click_source ?? null;
      this.first_click_target_id = properties.target_id ?? null;
      this.first_click_target_vertical = properties.target_vertical ?? null;
      this.first_click_promo_id = properties.promo_id ?? null;
    }
  }

  /** Tells every service who the customer is. Their flags may differ from a guest's. */
  setUserId(id: string) {
    // Remembered before any service is called, so a failing service cannot lose it.
    this.userId = id;
    attempt('Session analytics user error:', () => {
      sessionAnalytics.setCustomUserId(id);
      sessionAnalytics.setCustomTag('Movaro_ID', id);
    });
    attempt('Braze.changeUser error:', () => messaging.changeUser(id));
    attempt('Amplitude setUserId error:', () => events.setUserId(id));
    // Not awaited: right after setUserId the flags are still the former ones, and the update event
    // tells when to read again.
    void this.refetchExperiments(id);
  }

  /** What is recorded from now on is not the former customer's. */
  clearUserId() {
    // Without this, customer "7" signing out and in again would equal the remembered id, and
    // profileSet would not set the user again.
    this.userId = undefined;
    attempt('Amplitude setUserId error:', () => events.setUserId(undefined));
  }

  private async refetchExperiments(user_id: string) {
    try {
      // Before the client exists the whole call is skipped, the device id included, and only the
      // notice below goes out.
      await this.experiments?.fetch({user_id, device_id: await events.getDeviceId()});
    } catch (error) {
      console.warn('Amplitude experiment fetch failed after user update', replyText(error, ''));
    }
    this.notifyExperimentUpdated();
  }

  setPushTokenForAdjust(token: string) {
    attempt('Adjust push token error:', () => attribution.setPushToken(token));
  }

  setLastKnownLocation({latitude, longitude}: Nullable<Point>) {
    // Compared with null because 0 is a valid coordinate, on the equator or the prime meridian.
    if (latitude !== null && longitude !== null) {
      attempt('Braze location error:', () => messaging.setLastKnownLocation({latitude, longitude}));
    }
  }

  /** Sends one event to every service. Few events have a token of the attribution service. */
  recordEvent(
    name: string,
    adjustToken: string | null = null,
    properties: EventProperties = {},
    {sendToFirebase = true}: {sendToFirebase?: boolean} = {},
  ) {
    // Reading the store and building the properties happen inside too, so an error there costs
    // this event but never disturbs the screen that recorded it.
    attempt(`Event "${name}" failed:`, () => {
      this.persistFirstClick(name, properties);
      const complete = eventProperties(name, properties, getStore().getState());
      sendEvent(name, adjustToken, complete, sendToFirebase);
      if (name === 'Order Placed') {
        setTimeout(clearInteractions, CLEAR_INTERACTIONS_MS);
      }
    });
  }

  /** Tells the services what is known about the customer; what the caller adds wins. */
  profileSet(extra: EventProperties = {}) {
    attempt(`${deviceInfo.systemName} Braze Profile Set Error:`, () => {
      const state = getStore().getState();
      // The signed-in customer's id wins over the caller's Identity. With neither, the text is
      // empty and no user is set, but the profile is still sent.
      const id = asText(state.auth.userData.id || extra.Identity || '');
      // Setting the user also fetches flags, so a repeated profile of the same customer must not
      // do it. It comes before sendProfile, so that the attributes go to the new customer.
      if (id && id !== this.userId) {
        this.setUserId(id);
      }
      sendProfile(state, extra);
    });
  }

  cartSet(attributes: EventProperties = {}) {
    attempt(`${deviceInfo.systemName} Cart Set Error:`, () => {
      for (const [name, value] of Object.entries(attributes)) {
        // Also drops the text "undefined", left by a missing value made into text. 0, false and ""
        // do pass; 0 is sent as "0".
        if (value !== null && value !== undefined && value !== 'undefined') {
          messaging.setCustomUserAttribute(name, asText(value));
        }
      }
    });
  }

  logPurchase(purchase: Purchase) {
    attempt('Braze logPurchase error:', () => messaging.logPurchase(purchase));
  }

  /** Accepts the charge of a paid order; no service wants it any more. */
  recordCharged(_properties: EventProperties, _items: EventProperties[]) {}
}

export default new AnalyticService();
