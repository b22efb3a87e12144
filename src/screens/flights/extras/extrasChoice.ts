import type {ExtraOffer, ExtraServices, ExtrasSelection} from '@/records/flight';
import type {Id} from '@/records/shape';

export type Service = 'baggage' | 'meal';
export type LegKey = 'departure' | 'return';
export type Choice = {optionId: Id; quantity?: number};

export const LEGS: LegKey[] = ['departure', 'return'];

export const offersOf = (services: ExtraServices | null, service: Service) =>
  services?.[service === 'baggage' ? 'baggage' : 'meals'] ?? {departure: [], return: []};

export const chosenOf = (selection: ExtrasSelection, passenger: string, leg: LegKey) =>
  selection[passenger]?.[leg] ?? null;

export const choose = (
  selection: ExtrasSelection,
  passenger: string,
  leg: LegKey,
  choice: Choice | null,
): ExtrasSelection => ({...selection, [passenger]: {...selection[passenger], [leg]: choice}});

/** The first one more takes the first offer; the last one less leaves nothing. */
export function stepQuantity(
  selection: ExtrasSelection,
  passenger: string,
  leg: LegKey,
  step: 1 | -1,
  offers: ExtraOffer[],
): ExtrasSelection {
  const current = chosenOf(selection, passenger, leg);
  const quantity = (current ? (current.quantity ?? 1) : 0) + step;
  const optionId = current?.optionId ?? offers[0]?.id;
  const choice = quantity > 0 && optionId !== undefined ? {optionId, quantity} : null;
  return choose(selection, passenger, leg, choice);
}

export const hasAny = (selection: ExtrasSelection): boolean =>
  Object.values(selection).some(legs => Object.values(legs).some(Boolean));

export const priceOf = (choice: Choice | null, offers: ExtraOffer[]): number =>
  (offers.find(({id}) => id === choice?.optionId)?.amount ?? 0) * (choice?.quantity ?? 1);

/** 0 when nothing is offered. */
export function lowestPrice({departure, return: back}: ExtraServices['baggage']): number {
  const amounts = [...departure, ...back].map(({amount}) => amount);
  return amounts.length > 0 ? Math.min(...amounts) : 0;
}

/** What every bag begins with says nothing under "Checked bag". */
export function titleOf({title}: ExtraOffer): string {
  const own = title.replace(/Baggage, |أمتعة، /, '').trim();
  return own.charAt(0).toUpperCase() + own.slice(1);
}
