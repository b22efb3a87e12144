import {balanceOf, cardNoticeOf, savedCardsOf} from '@dev-backend/checkout/means';
import type {SignedIn} from '@dev-backend/guards';
import {marketCurrency} from '@dev-backend/town/countries';

import type {paymentOptions} from '@/records/payment';
import type {Sent} from '@/records/shape';

/** What a booking, a top-up or a membership of this price may be paid with. */
export const paymentOptionsOf = (asked: SignedIn, total: number): Sent<typeof paymentOptions> => ({
  ...cardNoticeOf(asked),
  total_amount: total,
  walletAmount: balanceOf(asked),
  currency: marketCurrency(asked.market),
  isOnOnlinePayment: true,
  applePayEnabled: true,
  googlePayEnabled: true,
  payLaterEnabled: false,
  isOnWalletPlusOnlinePayment: true,
  isOnWalletPlusAppPayPayment: true,
  isOnWalletPlusGooglePayPayment: true,
  OP_CS: 1,
  OP_QP: 1,
  save_card: true,
  isEnableSaveTheCard: true,
  cards: savedCardsOf(asked),
});
