/** What members have redeemed, and the rewards as they stand after it. */

import type {Asked} from '@dev-backend/asked';
import {inMarketCurrency} from '@dev-backend/town/money';
import {scenePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';
import {now, recordsOf, type World} from '@dev-backend/world';

import type {pearlRedeemable} from '@/records/pearls';
import type {Sent} from '@/records/shape';

import {REWARDS, type TownReward} from './rewardCatalogue';

export const DAY = 24 * 60 * 60 * 1000;

export type TownRedemption = {
  id: number;
  customer_id: number;
  reward_id: number;
  /** Milliseconds of the world's clock. */
  at: number;
  address_id?: number;
  /** The partner has taken the voucher. */
  is_used?: boolean;
};

/** The rewards that a member got before the world began, the newest first. The second is used. */
const PAST = {113: [6005, 6008, 6006], 115: [6005, 6014, 6030, 6021, 6009, 6007, 6011]};

export const redemptionsIn = recordsOf(
  'pearlRedemptions',
  (world): Record<number, TownRedemption> => {
    const past = Object.entries(PAST).flatMap(([customer, rewards]) =>
      rewards.map((reward_id, place) => ({
        id: Number(customer) * 100 + place + 1,
        customer_id: Number(customer),
        reward_id,
        at: now(world).getTime() - (7 + place * 24) * DAY,
        is_used: place === 1,
      })),
    );
    return Object.fromEntries(past.map(redemption => [redemption.id, redemption]));
  },
);

/** Newest first. */
export const redemptionsOf = (world: World, customerId?: number) =>
  Object.values(redemptionsIn(world))
    .filter(({customer_id}) => customer_id === customerId)
    .sort((one, other) => other.at - one.at || other.id - one.id);

export const stockOf = (world: World, {id, stock = Infinity}: TownReward) =>
  stock - Object.values(redemptionsIn(world)).filter(({reward_id}) => reward_id === id).length;

export function stockText(asked: Asked, reward: TownReward) {
  const left = stockOf(asked.world, reward);
  const words: Words =
    left > 0 ? [`Only ${left} left`, `المتبقي ${left} فقط`] : ['Out of stock', 'نفدت الكمية'];
  return left === Infinity ? null : say(words, asked);
}

/** The ids of what is sold out, and of what this member could have only once. */
export function cannotBeRedeemed({world, account}: Asked): number[] {
  const had = redemptionsOf(world, account?.id).map(({reward_id}) => reward_id);
  return REWARDS.filter(
    reward => stockOf(world, reward) <= 0 || (reward.isOnce && had.includes(reward.id)),
  ).map(({id}) => id);
}

export const rewardPicture = (asked: Asked, {id, motif}: TownReward) =>
  scenePicture(asked, 'square', motif, id);

/** A reward as it is shown under the tier of this level. */
export const rewardRecord = (
  asked: Asked,
  reward: TownReward,
  level: number,
): Sent<typeof pearlRedeemable> => ({
  id: reward.id,
  name: inMarketCurrency(asked, say(reward.name, asked)),
  image: rewardPicture(asked, reward),
  redeem_price: reward.id % 7 === 0 ? String(reward.price) : reward.price,
  is_locked: reward.tier > Math.max(level, asked.account?.pearls?.tier ?? 0),
  stock_text: stockText(asked, reward),
});

/** The hub's row of a tier: some rewards that begin on it, then the store's first ones. */
export function tierRewards(asked: Asked, level: number) {
  const own = REWARDS.filter(({tier}) => tier === level).slice(0, 3);
  return [...new Set([...own, ...REWARDS.slice(0, 5)])].map(reward =>
    rewardRecord(asked, reward, level),
  );
}
