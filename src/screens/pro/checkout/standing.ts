// A purchase in doubt has no id to ask for: only a change of the membership tells that it was paid.
import {sha256Hex} from '@/device/crypto/digest';
import {isPaidUp, owesRenewal, type ProCheckout, type ProDetails} from '@/records/pro';
import {boolean, type Read, record, text} from '@/records/shape';

const standing = record({
  type: text,
  owes: boolean,
  /** A digest of the row that names what renewals are charged to. */
  means: text,
});
type Standing = Read<typeof standing>;

function meansIn(details: ProDetails | null) {
  const row = details?.rows.find(({action}) => action?.type === 'change_payment_method');
  return row && sha256Hex(row.body);
}

export const standingOf = (type: string | undefined, details: ProDetails | null): Standing => ({
  type,
  owes: owesRenewal(details),
  means: meansIn(details),
});

/** A change of card may be repeated at no cost, unless it also pays a failed renewal. */
export function subjectsOf(check: ProCheckout, {owes}: Standing) {
  if (check.changeCardWithoutCheckout) {
    return owes ? ['membership renewal'] : [];
  }
  return [check.upgrade ? 'membership upgrade' : 'membership'];
}

/** `clue` is the standing before the payment. */
export function showsPurchase(check: ProCheckout, clue: unknown, details: ProDetails) {
  const before = standing.read(clue) ?? {};
  const now = standingOf(details.pro_data?.pro_type, details);
  if (!check.changeCardWithoutCheckout) {
    return Boolean(now.type) && !(check.upgrade && now.type === before.type);
  }
  return before.owes
    ? isPaidUp(details)
    : Boolean(before.means && now.means) && now.means !== before.means;
}
