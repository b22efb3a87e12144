import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import {balanceOf, cardsIn} from '@dev-backend/checkout/means';
import type {SignedIn} from '@dev-backend/guards';
import {charge, payReplyOf} from '@dev-backend/payments/charge';
import {paymentOptionsOf} from '@dev-backend/payments/options';
import {moveWallet} from '@dev-backend/payments/wallet';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {money} from '@dev-backend/town/money';
import {say} from '@dev-backend/words';

import {PaymentCode} from '@/constants/payment';
import {walletCardDelete, walletHistory, walletRefill} from '@/records/routes/wallet';
import {TransactionKind} from '@/records/wallet';

import {familyOf, familyRoutes} from './family';
import {historyOf, TOP_UP} from './history';
import {transferRoutes} from './transfers';

const MINIMUM = 10;
const MAXIMUM = 10_000;
const PRESETS = [50, 100, '200', 500];
const MEANS: unknown[] = [PaymentCode.CARD, PaymentCode.APPLE_PAY, PaymentCode.GOOGLE_PAY];

/** Left out while there is nothing to tell. */
function pageOf(asked: SignedIn) {
  const rows = historyOf(asked);
  return rows.length > 0
    ? rows.slice(readNumber(asked.fields.start), readNumber(asked.fields.end))
    : undefined;
}

export const walletRoutes = new Hono<TownEnv>().route('/', familyRoutes).route('/', transferRoutes);

serveCustomer(walletRoutes, walletHistory, asked => ({
  ...paymentOptionsOf(asked, 0),
  current_balance: balanceOf(asked).toFixed(2),
  history: pageOf(asked),
  value: PRESETS.map(value => ({value})),
  minimumDeposit: MINIMUM,
  family: familyOf(asked),
}));

serveCustomer(walletRoutes, walletRefill, (asked, context) => {
  const amount = readNumber(asked.fields.amount) ?? 0;
  if (amount < MINIMUM || amount > MAXIMUM) {
    return refuse(context, 400, [
      `A top-up is between ${money(asked, MINIMUM)} and ${money(asked, MAXIMUM)}.`,
      `يجب أن يكون مبلغ الشحن بين ${money(asked, MINIMUM)} و${money(asked, MAXIMUM)}.`,
    ]);
  }
  if (!MEANS.includes(readNumber(asked.fields.payment_type))) {
    return refuse(context, 400, ['A top-up is paid by card.', 'يُدفع الشحن بالبطاقة.']);
  }
  const charged = charge(asked, {
    due: amount,
    title: TOP_UP,
    onPaid: () => moveWallet(asked.world, asked.account.id, amount, TOP_UP, TransactionKind.CARD),
  });
  if (charged.status === 'refused') {
    return refuse(context, 400, charged.words);
  }
  // The app shows a paid top-up's status as it comes.
  const payment_status = say(
    [
      `${money(asked, amount)} has been added to your wallet.`,
      `أُضيف ${money(asked, amount)} إلى محفظتك.`,
    ],
    asked,
  );
  return {...payReplyOf(asked, charged), ...(charged.status === 'paid' && {payment_status})};
});

serveCustomer(walletRoutes, walletCardDelete, ({world, account, fields}, context) => {
  const cards = cardsIn(world)[account.id] ?? [];
  const place = cards.findIndex(({id}) => id === readNumber(fields.card_id));
  if (place < 0) {
    return refuse(context, 404, ['This card is no longer saved.', 'لم تعد هذه البطاقة محفوظة.']);
  }
  cards.splice(place, 1);
  return {};
});
