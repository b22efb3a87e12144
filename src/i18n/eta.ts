import {formatMinutes} from './measures';

type Time = number | string | null | undefined;

/** Minutes. */
export type EtaParts = {min: number; max: number};

const RANGE = /(\d+)\s*[-–]\s*(\d+)/;
const LEADING_RANGE = new RegExp(`^${RANGE.source}`);

const isGiven = (time: Time) => time !== undefined && time !== null && time !== '';
const minutes = (time: Time) =>
  isGiven(time) && Number.isFinite(Number(time)) ? Number(time) : leadingNumber(time)?.min;

function rangeIn(text: string, pattern: RegExp): EtaParts | undefined {
  const found = pattern.exec(text);
  return found ? {min: Number(found[1]), max: Number(found[2])} : undefined;
}

function leadingNumber(time: Time): EtaParts | undefined {
  const found = /^\s*\d+/.exec(String(time ?? ''));
  return found ? {min: Number(found[0]), max: Number(found[0])} : undefined;
}

/** For showing a time: a range in the label or the average wins over the two numbers. */
function parseEtaParts(min?: Time, max?: Time, average?: Time, label?: Time) {
  const source = String([label, average, min].find(isGiven) ?? '').trim();
  const written = rangeIn(source, RANGE) ?? (isGiven(max) ? undefined : leadingNumber(source));
  const from = minutes(min);
  return written ?? (from === undefined ? undefined : {min: from, max: minutes(max) ?? from});
}

/** For a basket's own fields: the two numbers win over the text. */
export function parseDeliveryTime(min?: Time, max?: Time, text?: Time): EtaParts | undefined {
  if (typeof min === 'number' && typeof max === 'number') {
    return {min, max};
  }
  const source = String([text, min].find(isGiven) ?? '').trim();
  return rangeIn(source, LEADING_RANGE) ?? leadingNumber(source);
}

/** The middle of the range: "25 min". */
function formatEtaLabel(parts: EtaParts | undefined, unit?: string): string | undefined {
  const middle = parts ? Math.round((parts.min + parts.max) / 2) : 0;
  return Number.isFinite(middle) && middle > 0 ? formatMinutes(middle, unit) : undefined;
}

type VendorEta = {
  takeaway?: unknown;
  deliveryTimeMin?: Time;
  deliveryTimeMax?: Time;
  averageDeliveryTime?: Time;
  etaLabel?: Time;
  unit?: string;
};

/** An order that the customer collects shows no time. */
export function resolveVendorEtaDisplay(eta: VendorEta): string | undefined {
  const {deliveryTimeMin, deliveryTimeMax, averageDeliveryTime, etaLabel} = eta;
  const parts = parseEtaParts(deliveryTimeMin, deliveryTimeMax, averageDeliveryTime, etaLabel);
  return eta.takeaway ? undefined : formatEtaLabel(parts, eta.unit);
}
