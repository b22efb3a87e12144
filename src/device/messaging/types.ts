import type {Point} from '@/records/common';
import type {InAppMessage} from '@/records/outside';

export type StandardProfile = {
  first_name: string;
  last_name: string;
  email: string;
  phone: string;
  country: string;
  language: string;
  gender: 'male' | 'female';
  home_city: string;
};

export type Purchase = {
  product: string;
  price: string;
  currency: string;
  quantity: number;
  properties: Record<string, string>;
};

export type MessageListener = (message: InAppMessage | null) => void;

/** Messages to customers, and what they are chosen by. */
export type Messaging = {
  logCustomEvent: (name: string, properties: Record<string, unknown>) => void;
  logPurchase: (purchase: Purchase) => void;
  changeUser: (id: string) => void;
  setCustomUserAttribute: (name: string, value: string) => void;
  setStandardProfile: (profile: Partial<StandardProfile>) => void;
  /** The month counts from 1. */
  setDateOfBirth: (year: number, month: number, day: number) => void;
  setLastKnownLocation: (point: Point) => void;
  hideCurrentInAppMessage: () => void;
  /** Tells which message the app should draw now; null means none any more. */
  onInAppMessage: (listener: MessageListener) => () => void;
};
