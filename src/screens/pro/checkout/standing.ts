// A purchase in doubt has no id to ask for: only a change of the membership tells that it was paid.
import type {Doubt} from '@/payment/doubts';
import {isPaidUp, owesRenewal, type ProCheckout, type ProDetails} from '@/records/pro';
import {record, text} from '@/records/shape';

enum Subject {
  MEMBERSHIP = 'membership',
  UPGRADE = 'membership upgrade',
  RENEWAL = 'membership renewal',
}

/** Nothing for a change of card, which costs nothing, unless it also pays a failed renewal. */
export function subjectOf(check: ProCheckout, details: ProDetails | null) {
  if (check.changeCardWithoutCheckout) {
    return owesRenewal(details) ? Subject.RENEWAL : undefined;
  }
  return check.upgrade ? Subject.UPGRADE : Subject.MEMBERSHIP;
}

/** `formerType` is the membership from before the payment. */
const purchaseClue = record({formerType: text});

export function showsPurchase({subjects: [subject], clue}: Doubt, details: ProDetails) {
  const type = details.pro_data?.pro_type;
  if (subject === Subject.RENEWAL) {
    return isPaidUp(details);
  }
  const isUpgrade = subject === Subject.UPGRADE;
  return Boolean(type) && !(isUpgrade && type === purchaseClue.read(clue)?.formerType);
}
