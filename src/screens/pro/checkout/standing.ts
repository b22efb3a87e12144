// A purchase in doubt has no id to ask for: only a change of the membership tells that it was paid.
import {sha256Hex} from '@/device/crypto/digest';
import type {Doubt} from '@/payment/doubts';
import {isPaidUp, owesRenewal, type ProCheckout, type ProDetails} from '@/records/pro';
import {type Read, record, text} from '@/records/shape';

export enum Subject {
  MEMBERSHIP = 'membership',
  UPGRADE = 'membership upgrade',
  RENEWAL = 'membership renewal',
}

/** None for a change of card, which costs nothing, unless it also pays a failed renewal. */
export function subjectsOf(check: ProCheckout, details: ProDetails | null): string[] {
  if (check.changeCardWithoutCheckout) {
    return owesRenewal(details) ? [Subject.RENEWAL] : [];
  }
  return [check.upgrade ? Subject.UPGRADE : Subject.MEMBERSHIP];
}

const standing = record({
  type: text,
  /** A digest of the row that names what renewals are charged to. */
  means: text,
});
type Standing = Read<typeof standing>;

export function standingOf(type: string | undefined, details: ProDetails | null): Standing {
  const row = details?.rows.find(({action}) => action?.type === 'change_payment_method');
  return {type, means: row && sha256Hex(row.body)};
}

/** The doubt's clue is the standing before the payment. */
export function showsPurchase({subjects: [subject], clue, saidPaid}: Doubt, details: ProDetails) {
  const before = standing.read(clue) ?? {};
  const now = standingOf(details.pro_data?.pro_type, details);
  switch (subject) {
    case Subject.MEMBERSHIP:
      return Boolean(now.type);
    case Subject.UPGRADE:
      // Both plans may have one type: then only the operator's own result page can tell.
      return Boolean(now.type) && (now.type !== before.type || saidPaid === true);
    case Subject.RENEWAL:
      return isPaidUp(details);
    case undefined:
    default:
      return Boolean(before.means && now.means) && now.means !== before.means;
  }
}
