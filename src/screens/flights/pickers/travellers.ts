import type {Travellers} from '@/store/flights/flightsSlice';

export const KINDS = ['adults', 'children', 'infants'] as const;
export type Kind = (typeof KINDS)[number];

/** Airlines take no more in one booking. */
const MOST = 9;

export const countOf = ({adults, children, infants}: Travellers) => adults + children + infants;

/** An infant flies on an adult's lap. */
export const canAdd = (counts: Travellers, kind: Kind) =>
  countOf(counts) < MOST && (kind !== 'infants' || counts.infants < counts.adults);

export const canRemove = (counts: Travellers, kind: Kind) =>
  counts[kind] > (kind === 'adults' ? 1 : 0);

export function step(counts: Travellers, kind: Kind, by: 1 | -1): Travellers {
  if (!(by > 0 ? canAdd : canRemove)(counts, kind)) {
    return counts;
  }
  const next = {...counts, [kind]: counts[kind] + by};
  return {...next, infants: Math.min(next.infants, next.adults)};
}
