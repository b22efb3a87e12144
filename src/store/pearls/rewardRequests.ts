// Each of these answers belongs to the page or sheet that asked; the partition keeps none.
import {
  partnerReceiptGet,
  partnerVoucherGet,
  redemptionsGet,
  rewardDetailsGet,
} from '@/records/routes/pearlRewards';
import {createRouteAction, VERIFY_LIMIT} from '@/store/createRequestAction';

export const pearlRedeemDetailsAction = createRouteAction('pearls/redeemDetails', rewardDetailsGet);
export const pearlRedemptionsAction = createRouteAction('pearls/redemptions', redemptionsGet);
export const pearlVoucherAction = createRouteAction('pearls/voucher', partnerVoucherGet);
export const pearlReceiptAction = createRouteAction(
  'pearls/receipt',
  partnerReceiptGet,
  VERIFY_LIMIT,
);
