import type {SignedIn} from '@dev-backend/guards';
import {moveWallet} from '@dev-backend/payments/wallet';
import {grantVoucher, type HeldVoucher, vouchersOf} from '@dev-backend/perks/vouchers';
import {membershipOf, startMembership} from '@dev-backend/pro/memberships';
import {MONTHLY} from '@dev-backend/pro/plans';
import {inMarketCurrency} from '@dev-backend/town/money';
import {say, type Words} from '@dev-backend/words';

import {parcelsIn} from './progress';

type Prize = {name: Words; motif: string} & (
  | {kind: 'wallet'; amount: number}
  | {kind: 'voucher'; code: HeldVoucher['code']}
  | {kind: 'pro' | 'address'}
);

const credit = (amount: number, motif: string): Prize => ({
  kind: 'wallet',
  amount,
  name: [`QAR ${amount} credit`, `رصيد QAR ${amount}`],
  motif,
});

/** In the order of the boxes, so that whoever tries the app can choose what to win. */
export const PRIZES = [
  credit(25, '💰'),
  {kind: 'voucher', code: 'GIFT20', name: ['QAR 20 voucher', 'قسيمة QAR 20'], motif: '🎟️'},
  {kind: 'pro', name: ['A month of Pro', 'شهر من برو'], motif: '👑'},
  {kind: 'address', name: ['Headphones', 'سماعات رأس'], motif: '🎧'},
  credit(100, '💎'),
  {kind: 'voucher', code: 'GIFTRIDE', name: ['A free delivery', 'توصيلة مجانية'], motif: '🛵'},
  {kind: 'address', name: ['A smart watch', 'ساعة ذكية'], motif: '⌚'},
  credit(10, '🪙'),
  {kind: 'address', name: ['A box of chocolates', 'علبة شوكولاتة'], motif: '🍫'},
] as const satisfies Prize[];

export const prizeName = (asked: SignedIn, {name}: Prize) =>
  inMarketCurrency(asked, say(name, asked));

export const FOLLOW_UPS = {
  wallet: [
    ['Open my wallet', 'افتح محفظتي'],
    ['The credit is in your wallet.', 'أُضيف الرصيد إلى محفظتك.'],
  ],
  voucher: [
    ['See my vouchers', 'اعرض قسائمي'],
    ['Use it within 30 days.', 'استخدمها خلال 30 يوماً.'],
  ],
  pro: [
    ['See my membership', 'اعرض عضويتي'],
    ['Your month begins today.', 'يبدأ شهرك اليوم.'],
  ],
  address: [
    ['Choose an address', 'اختر عنواناً'],
    ['We bring it within three days.', 'نوصلها إليك خلال ثلاثة أيام.'],
  ],
} as const;

const isHeld = (asked: SignedIn, prize: Prize) =>
  prize.kind === 'voucher'
    ? vouchersOf(asked).some(({code}) => code === prize.code)
    : prize.kind === 'pro' && membershipOf(asked) !== undefined;

/** Hands over the prize of a box. For what the customer has already there is credit. */
export function award(asked: SignedIn, challengeId: number, box: number) {
  const {world, account} = asked;
  const inBox = PRIZES[box];
  const prize = inBox && !isHeld(asked, inBox) ? inBox : PRIZES[0];
  if (prize.kind === 'wallet') {
    moveWallet(world, account.id, prize.amount, ['Challenge gift', 'هدية التحدّي']);
  } else if (prize.kind === 'voucher') {
    grantVoucher(asked, prize.code, 30);
  } else if (prize.kind === 'pro') {
    startMembership(asked, MONTHLY);
  } else {
    parcelsIn(world)[challengeId] = {customer_id: account.id};
  }
  return prize;
}
