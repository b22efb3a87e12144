import {emitAppEvent} from '@/device/appEvents';

export const EXPERIMENT_UPDATE_EVENT = 'amplitude_experiment_updated';

export type EventProperties = Record<string, unknown>;
type Id = number | string;
type Variant = {value?: string; payload?: unknown};

/** The one door to everything that measures, and to the flags that decide what is shown. */
class AnalyticService {
  first_click_source: unknown = null;
  first_click_target_id: unknown = null;
  first_click_target_vertical: unknown = null;
  first_click_promo_id: unknown = null;

  private coffeeDiscoverySources = new Map<string, string>();
  private variants: Record<string, Variant> = {};
  private pendingDeeplink: string | null = null;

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
    this.notifyExperimentUpdated();
  }

  async initSessionReplay(): Promise<void> {}

  consumePendingAdjustDeeplink(): string | null {
    const link = this.pendingDeeplink;
    this.pendingDeeplink = null;
    return link;
  }

  requestATT() {}

  isFeatureEnabled(key: string): boolean {
    return this.variants[key]?.value === 'on';
  }

  isFeatureEnabledWithPayload(key: string): {enabled: boolean; payload: unknown} {
    return {enabled: this.isFeatureEnabled(key), payload: this.variants[key]?.payload ?? null};
  }

  getVariantValue(key: string): string | undefined {
    return this.variants[key]?.value;
  }

  trackExposure(_key: string) {}

  persistFirstClick(name: string, properties: EventProperties) {
    if (name === 'home_click' && this.first_click_source === null) {
      this.first_click_source = properties.click_source ?? null;
      this.first_click_target_id = properties.target_id ?? null;
      this.first_click_target_vertical = properties.target_vertical ?? null;
      this.first_click_promo_id = properties.promo_id ?? null;
    }
  }

  setUserId(_id: string) {}

  setPushTokenForAdjust(_token: string) {}

  recordEvent(
    name: string,
    _adjustToken: string | null = null,
    properties: EventProperties = {},
    _options: {sendToFirebase: boolean} = {sendToFirebase: true},
  ) {
    this.persistFirstClick(name, properties);
  }

  profileSet(_extra: EventProperties = {}) {}

  cartSet(_attributes: EventProperties = {}) {}

  /** Accepts the charge of a paid order; no service wants it any more. */
  recordCharged(_properties: EventProperties, _items: EventProperties[]) {}
}

export default new AnalyticService();
