import type {Asked} from '@dev-backend/asked';
import {creditReferrals} from '@dev-backend/perks/referrals';
import {creditProCashback} from '@dev-backend/pro/cashback';

/** Before each request, so that whichever route shows the balance shows the same. */
export function bookCredits({account, ...asked}: Asked) {
  if (account) {
    creditProCashback({...asked, account});
    creditReferrals({...asked, account});
  }
}
