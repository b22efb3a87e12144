import type {SignedIn} from '@dev-backend/guards';
import {ordersOf} from '@dev-backend/orders/orders';
import {moveWallet} from '@dev-backend/payments/wallet';
import {accountsIn} from '@dev-backend/town/accounts';
import type {Words} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

/** For each friend who has ordered. */
export const REWARD = 15;

type Friend = {name: Words; hasOrdered: boolean};

/** Whom 102 has invited before the world began. */
export const EARLIER_FRIENDS: Friend[] = [
  {name: ['Salma Nasser', 'سلمى ناصر'], hasOrdered: true},
  {name: ['Yousef Karam', 'يوسف كرم'], hasOrdered: false},
  {name: ['Abdulrahman bin Khalid Al Mansoori', 'عبدالرحمن بن خالد المنصوري'], hasOrdered: true},
  {name: ['Dana Aziz', 'دانة عزيز'], hasOrdered: false},
  {name: ['Hamad Fares', 'حمد فارس'], hasOrdered: true},
];

export const rewardTitle = ({name}: Friend): Words => [
  `You invited ${name[0]}`,
  `مكافأة دعوة ${name[1]}`,
];

/** The friends for whom the reward has been paid. */
const rewardedIn = recordsOf('rewardedFriends', (): Record<number, boolean> => ({}));

/** Who has registered with this customer's code. */
const registeredBy = ({world, account}: SignedIn) =>
  Object.values(accountsIn(world))
    .filter(({invited_by}) => invited_by === account.id)
    .map(({id, first_name, last_name}) => ({
      id,
      name: [`${first_name} ${last_name}`, `${first_name} ${last_name}`] as const,
      hasOrdered: ordersOf(world, id).some(({started_at}) => started_at !== null),
    }));

export const friendsOf = (asked: SignedIn): Friend[] => [
  ...registeredBy(asked),
  ...(asked.account.id === 102 ? EARLIER_FRIENDS : []),
];

/** Pays for the friends who have placed their first order since the last request. */
export function creditReferrals(asked: SignedIn) {
  const rewarded = rewardedIn(asked.world);
  for (const friend of registeredBy(asked)) {
    if (friend.hasOrdered && !rewarded[friend.id]) {
      rewarded[friend.id] = true;
      moveWallet(asked.world, asked.account.id, REWARD, rewardTitle(friend));
    }
  }
}
