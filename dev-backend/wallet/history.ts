import type {SignedIn} from '@dev-backend/guards';
import {movementsOf, type WalletMovement} from '@dev-backend/payments/wallet';
import {EARLIER_FRIENDS, REWARD, rewardTitle} from '@dev-backend/perks/referrals';
import {say, type Words} from '@dev-backend/words';
import {now, recordsOf, type World} from '@dev-backend/world';

import type {Sent} from '@/records/shape';
import {TransactionKind, TransactionType, type walletTransaction} from '@/records/wallet';
import {roundToCents} from '@/utils/price/cents';

export const TOP_UP: Words = ['Wallet top-up', 'شحن المحفظة'];

const {CARD, GIFT, WALLET} = TransactionKind;
const HOUR = 3_600_000;

type Row = [amount: number, kind: TransactionKind, title: Words];

/** Some weeks of a wallet, newest first. They add up to nothing. */
const ROUND: Row[] = [
  [-64.5, WALLET, ['Order at Forno Rosso', 'طلب من فورنو روسو']],
  [-25, GIFT, ['Sent to Daniel Reyes', 'تحويل إلى Daniel Reyes']],
  [4.75, WALLET, ['Cashback on your groceries', 'استرداد نقدي على مشترياتك']],
  [-1250, WALLET, ['Hotel: two nights by the sea', 'فندق: ليلتان على البحر']],
  [1250, CARD, TOP_UP],
  [18, WALLET, ['Refund: a missing item', 'استرداد: منتج ناقص']],
  [-83.25, WALLET, ['Weekly groceries', 'مشتريات الأسبوع']],
  [50, GIFT, ['Received from Layla Aziz', 'تحويل من Layla Aziz']],
  [100, CARD, TOP_UP],
];

const REFERRALS = EARLIER_FRIENDS.filter(({hasOrdered}) => hasOrdered).map((friend): Row => [
  REWARD,
  WALLET,
  rewardTitle(friend),
]);

/** A first top-up, so many rounds, then `latest`: together what the wallet holds in a new world. */
function past(world: World, rounds: number, balance: number, latest: Row[] = []): WalletMovement[] {
  const rows: Row[] = [
    ...latest,
    ...Array.from({length: rounds}, () => ROUND).flat(),
    [latest.reduce((rest, [amount]) => rest - amount, balance), CARD, TOP_UP],
  ];
  return rows.map(([amount, kind, title], index) => ({
    amount,
    kind,
    title,
    at: new Date(now(world).getTime() - (index + 1) * 43.3 * HOUR).toISOString(),
  }));
}

const earlierIn = recordsOf('earlierMovements', (world): Record<number, WalletMovement[]> => ({
  102: past(world, 5, 250.5, REFERRALS),
  121: past(world, 0, 20),
  131: past(world, 1, 500),
  151: past(world, 0, 80),
}));

const grouped = (amount: number) =>
  roundToCents(Math.abs(amount)).toLocaleString('en-US', {minimumFractionDigits: 2});

/** Newest first. */
export const historyOf = (asked: SignedIn): Sent<typeof walletTransaction>[] =>
  [
    ...movementsOf(asked.world, asked.account.id),
    ...(earlierIn(asked.world)[asked.account.id] ?? []),
  ].map(({amount, title, kind = WALLET, at}) => ({
    description: `${grouped(amount)}:${say(title, asked)}`,
    type: amount < 0 ? TransactionType.OUT : TransactionType.IN,
    payment_type: String(kind),
    ins_date: at,
  }));
