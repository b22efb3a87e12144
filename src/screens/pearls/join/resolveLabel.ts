import {isRTL} from '@/device/direction';
import type {PearlLabel} from '@/records/pearlsClub';

/** A label in the reader's language. An empty text is meant to be empty, and does not fall back. */
export function resolveLabel(value: PearlLabel | undefined, fallback = ''): string {
  if (typeof value === 'string') {
    return value;
  }
  const {en, ar, label} = value ?? {};
  if (en !== undefined || ar !== undefined) {
    return (isRTL() ? ar : en) || en || ar || fallback;
  }
  return label ?? fallback;
}
