import {
  amendDoubt,
  closeDoubt,
  type Doubt,
  dropDoubt,
  isCostless,
  notePage,
} from '@/payment/doubts';
import {type Ending, failed, type Surroundings} from '@/payment/ending';
import {endingBy, findOut, look} from '@/payment/inquiry';
import type {Paid} from '@/payment/types';

import type {OpenPage, PageResult} from './types';

type Claim = Extract<PageResult, {status: 'paid' | 'closedPaid'}>;

/**
 * A page's "paid" counts once the back end shows it. The operator's own is believed where nothing is at stake,
 * and noted for where the back end cannot tell.
 */
async function confirm(around: Surroundings, claim: Claim, page: OpenPage, doubt: Doubt) {
  const isLink = claim.status === 'paid';
  const found = {road: isLink ? 'link' : 'closedPage', doubt} as const;
  const told: Partial<Paid> = {};
  if (claim.status === 'closedPaid') {
    told.message = page.message;
  } else if (claim.ticketUrl) {
    told.ticketUrl = claim.ticketUrl;
  }
  const isOperators = !isLink || claim.isOperators;
  if (isOperators) {
    await amendDoubt(doubt, {saidPaid: true});
  }
  const outcome =
    isCostless(doubt) && isOperators
      ? ({status: 'paid', id: page.id} as const)
      : await findOut(around, doubt, {since: Date.now()});
  return endingBy(outcome.status === 'paid' ? {...outcome, ...told} : outcome, around, found);
}

async function endWithoutClaim(
  around: Surroundings,
  result: Exclude<PageResult, Claim>,
  doubt: Doubt,
): Promise<Ending> {
  const {text, host} = around;
  switch (result.status) {
    case 'cancelled':
      return failed(
        {step: 'cancelled'},
        text('Payment_mode_has_been_cancelled', 'Payment cancelled'),
      );
    case 'failed':
      return failed(
        {step: 'page'},
        result.message || text('payment_failed_notice', 'Payment failed'),
      );
    case 'closedUnpaid':
    case 'abandoned': {
      // The customer may have closed it just after they had paid.
      const finding = await look(around, doubt);
      if (finding.status === 'paid') {
        return {status: 'paid', paid: finding, road: 'lookup', doubt};
      }
      const step = result.status === 'abandoned' ? 'cancelled' : 'closedPage';
      const next = host().rules.leavesWithPage ? 'back' : undefined;
      return {status: 'unpaid', failure: {step, reason: 'payment_webview_failed'}, next};
    }
  }
}

/** From the opening of a payment page to the end of the attempt. */
export async function followPage(
  around: Surroundings,
  page: OpenPage,
  doubt: Doubt,
): Promise<Ending> {
  void notePage(doubt);
  const result = await around.showPage(page);
  if (result.status === 'paid' || result.status === 'closedPaid') {
    return confirm(around, result, page, doubt);
  }
  // Only the operator's own no is certain.
  await ('isOperators' in result && result.isOperators ? dropDoubt(doubt) : closeDoubt(doubt));
  const ending = await endWithoutClaim(around, result, doubt);
  return ending.status === 'paid' ? ending : {...ending, pendingId: page.id};
}
