import {closeDoubt, type Doubt, dropDoubt} from '@/payment/doubts';
import {type Ending, failed, type Surroundings} from '@/payment/ending';
import {endingBy, findOut, look} from '@/payment/inquiry';

import type {OpenPage, PageResult} from './types';

type Claim = Extract<PageResult, {status: 'paid' | 'closedPaid'}>;

/** A page's "paid" counts once the back end shows it. Only without a list there is the page to go by. */
async function confirm(
  around: Surroundings,
  claim: Claim,
  page: OpenPage,
  doubt?: Doubt,
): Promise<Ending> {
  const isLink = claim.status === 'paid';
  const road = isLink ? 'link' : 'closedPage';
  const told = isLink ? {ticketUrl: claim.ticketUrl} : {message: page.message};
  if (doubt) {
    const found = await findOut(around, doubt);
    return endingBy(found.status === 'paid' ? {...found, ...told} : found, around, {road, doubt});
  }
  if (!isLink || claim.isOperators || page.linkId !== undefined) {
    return {status: 'paid', paid: {status: 'paid', id: page.id, ...told}, road};
  }
  const notice = around.text(
    'payment_outcome_unknown',
    'We cannot tell yet whether your last payment went through. Please check before you pay again.',
  );
  return failed({step: 'page'}, notice);
}

async function endWithoutClaim(
  around: Surroundings,
  result: Exclude<PageResult, Claim>,
  doubt?: Doubt,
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
      const finding = doubt && (await look(around, doubt));
      if (finding?.status === 'paid') {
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
  doubt?: Doubt,
): Promise<Ending> {
  const result = await around.showPage(page);
  if (result.status === 'paid' || result.status === 'closedPaid') {
    return confirm(around, result, page, doubt);
  }
  if (doubt) {
    // Only the operator's own no is certain.
    await ('isOperators' in result && result.isOperators ? dropDoubt(doubt) : closeDoubt(doubt));
  }
  const ending = await endWithoutClaim(around, result, doubt);
  return ending.status === 'paid' ? ending : {...ending, pendingId: page.id};
}
