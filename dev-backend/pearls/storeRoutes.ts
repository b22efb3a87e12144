import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {moveWallet} from '@dev-backend/payments/wallet';
import {refuse} from '@dev-backend/refuse';
import {serve, serveCustomer} from '@dev-backend/serve';
import {bookOf, NO_ADDRESS} from '@dev-backend/town/addresses';
import {inMarketCurrency} from '@dev-backend/town/money';
import {say, type Words} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import type {pearlRedeemResult} from '@/records/pearlsClub';
import {rewardDetailsGet} from '@/records/routes/pearlRewards';
import {loyaltyRedeemPost, loyaltyStoreGet} from '@/records/routes/pearlsClub';
import type {Sent} from '@/records/shape';

import {spendPearls} from './account';
import {codePicture} from './codePicture';
import {codeOf} from './redemptionRoutes';
import {findReward, KIND_NAMES, RewardKind, REWARDS, type TownReward} from './rewardCatalogue';
import {
  cannotBeRedeemed,
  redemptionsIn,
  rewardPicture,
  rewardRecord,
  stockOf,
  stockText,
  type TownRedemption,
} from './rewards';
import {KIND_WORDS, ONLY_ONCE, termsOf} from './rewardWords';
import {spaced} from './tiers';

const NO_REWARD: Words = ['There is no such reward.', 'لا توجد مكافأة كهذه.'];
const FIRST_REDEMPTION = 80_001;

export const pearlStoreRoutes = new Hono<TownEnv>();

serve(pearlStoreRoutes, loyaltyStoreGet, asked => {
  const {fields} = asked;
  const kinds = readText(fields.filter_id).split(',').filter(Boolean).map(Number);
  const found = REWARDS.filter(({kind}) => kinds.length === 0 || kinds.includes(kind));
  const start = readNumber(fields.start) ?? 0;
  const end = start + (readNumber(fields.limit) ?? 12);
  const level = readNumber(fields.tier_id) ?? 1;
  return {
    data: {
      redeemables: found.slice(start, end).map(reward => rewardRecord(asked, reward, level)),
      filters: Object.entries(KIND_NAMES).map(([id, name]) => ({id, name: say(name, asked)})),
      pagination: {has_more: end < found.length},
    },
  };
});

serveCustomer(pearlStoreRoutes, rewardDetailsGet, (asked, context) => {
  const reward = findReward(readNumber(asked.fields.id));
  if (!reward) {
    return refuse(context, 404, NO_REWARD);
  }
  const lines = [...KIND_WORDS[reward.kind].lines, ...(reward.isOnce ? [ONLY_ONCE] : [])];
  return {
    data: {
      stock_text: stockText(asked, reward),
      needs_address: reward.kind === RewardKind.DELIVERED,
      lines: lines.map(line => say(line, asked)),
      terms: termsOf(reward, asked),
    },
  };
});

/** All that is checked but the balance. */
function obstacleTo(asked: SignedIn, reward: TownReward, addressId?: number): Words | undefined {
  const {world, account} = asked;
  const {local, shipping} = bookOf(world, account.id);
  if (reward.tier > (account.pearls?.tier ?? 0)) {
    return ['This reward needs a **higher tier**.', 'تتطلب هذه المكافأة **مستوى أعلى**.'];
  }
  if (stockOf(world, reward) <= 0) {
    return ['This reward is **out of stock**.', '**نفدت كمية** هذه المكافأة.'];
  }
  if (cannotBeRedeemed(asked).includes(reward.id)) {
    return ['You have **already redeemed** this reward.', '**سبق أن استبدلت** هذه المكافأة.'];
  }
  const hasAddress = [...local, ...shipping].some(({id}) => id === addressId);
  return reward.kind === RewardKind.DELIVERED && !hasAddress ? NO_ADDRESS : undefined;
}

function resultOf(
  asked: SignedIn,
  reward: TownReward,
  redemption: TownRedemption,
): Sent<typeof pearlRedeemResult> {
  const {done, next} = KIND_WORDS[reward.kind];
  const code = codeOf(redemption);
  return {
    title: inMarketCurrency(asked, say(reward.name, asked)),
    description: say(done, asked),
    footer: say([`${spaced(reward.price)} pearls spent`, `استخدمت ${reward.price} لؤلؤة`], asked),
    image: rewardPicture(asked, reward),
    action_text: say(next, asked),
    action: reward.riyals
      ? 'type:wallet'
      : reward.kind === RewardKind.DONATION
        ? null
        : 'type:pearl_store_redemptions',
    stock_text: stockText(asked, reward),
    redeemables: {cannot_be_redeemed: cannotBeRedeemed(asked)},
    ...(reward.partner && {
      image: codePicture(asked.origin, code),
      image_type: 'qr',
      voucher_code: code,
      download_action: {redemption_id: redemption.id},
    }),
  };
}

serveCustomer(pearlStoreRoutes, loyaltyRedeemPost, (asked, context) => {
  const {world, account, fields} = asked;
  const reward = findReward(readNumber(fields.redeemable_id));
  if (!reward) {
    return refuse(context, 404, NO_REWARD);
  }
  const address_id = readNumber(fields.address_id);
  const obstacle = obstacleTo(asked, reward, address_id);
  if (obstacle || !spendPearls(asked, reward.price, reward.name)) {
    return refuse(
      context,
      400,
      obstacle ?? ['You do not have **enough pearls**.', 'ليس لديك **ما يكفي من اللآلئ**.'],
    );
  }
  const redemptions = redemptionsIn(world);
  const id = Math.max(FIRST_REDEMPTION - 1, ...Object.keys(redemptions).map(Number)) + 1;
  const redemption = {
    id,
    customer_id: account.id,
    reward_id: reward.id,
    at: now(world).getTime(),
    address_id,
  };
  redemptions[id] = redemption;
  if (reward.riyals) {
    moveWallet(world, account.id, reward.riyals, ['Pearls reward', 'مكافأة اللآلئ']);
  }
  return {data: resultOf(asked, reward, redemption)};
});
