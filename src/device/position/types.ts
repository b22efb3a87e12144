import {Platform} from 'react-native';

import type {Point} from '@/records/common';

/** What each reader of the position asks of the phone. */
export const LIMITS = {
  /** The start takes what is at hand; its time-out grows from attempt to attempt. */
  start: {highAccuracy: false, timeoutMs: 1000, maximumAgeMs: 60_000},
  /** Checks whether the phone is still near the chosen place. iPhones are exact enough without. */
  exact: {highAccuracy: Platform.OS !== 'ios', timeoutMs: 15_000, maximumAgeMs: 10_000},
  /** The registration form looks once, if the start could not. */
  registration: {highAccuracy: false, timeoutMs: 10_000, maximumAgeMs: 5000},
  /** A vendor's distance for pick-up: the page must not wait for a fresh fix. */
  takeaway: {highAccuracy: true, timeoutMs: 5000, maximumAgeMs: 30_000},
  /** Puts the pin of a map on the customer's door. */
  pin: {highAccuracy: true, timeoutMs: 15_000, maximumAgeMs: 10_000},
};
export type PositionProfile = keyof typeof LIMITS;

export type PermissionRequest = {
  /**
   * For a tap that means "turn it on": where the system no longer asks, its settings open. A browser's
   * can't be opened, so the customer is told of them.
   */
  leadsToSettings?: boolean;
  /**
   * A browser's question may stay open for ever, and by then counts as refused. A phone's covers the app
   * until it is answered.
   */
  patienceMs?: number;
  title?: string;
  message?: string;
  negative?: string;
  positive?: string;
};

export type PositionWatch = {
  onMove: (point: Point) => void;
  onError?: (error: unknown) => void;
  /** Metres that the phone has to move before it reports again. */
  distanceFilter?: number;
  /** The usual time between two reports. Only Android goes by it. */
  intervalMs?: number;
};

export type PositionDevice = {
  /** Rejects when the phone refuses or finds nothing in time. */
  readPosition: (profile: PositionProfile, timeoutMs?: number) => Promise<Point>;
  /** Reports each move until the returned function is called. */
  watchPosition: (watch: PositionWatch) => () => void;
};

export type PositionPermission = {
  /** Asks the customer when the system still allows it. Never rejects. */
  askPermission: (request?: PermissionRequest) => Promise<boolean>;
  /** Only looks; for checks that must not surprise the customer. Never rejects. */
  hasPermission: () => Promise<boolean>;
};
