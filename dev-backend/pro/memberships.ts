import type {Asked} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {type Account, accountsIn} from '@dev-backend/town/accounts';
import {now, recordsOf, type World} from '@dev-backend/world';

import {PlanTypeId} from '@/records/pro';
import type {Id} from '@/records/shape';
import {roundToCents} from '@/utils/price/cents';

import {FAMILY_YEARLY, findPlan, MONTHLY, type Plan} from './plans';

export const DAY_MS = 86_400_000;
/** The owner has one of them. */
const FAMILY_PLACES = 5;
const REFUND_DAYS = 14;

/** Of the customer who pays. Those whom they invited have only `pro` in their account. */
export type Membership = {
  planId: number;
  /** When the present period began, and what it cost. */
  since: number;
  paid: number;
  /** What renewals are charged to; nothing after a code. */
  means?: {label: string; cardId?: Id};
  renews: boolean;
  hasFailedRenewal?: boolean;
  members: {id: number; name: string}[];
  inviteCode: string;
};

export const membershipsIn = recordsOf('memberships', (world): Record<number, Membership> => {
  const begun = (plan: Plan, daysAgo: number, inviteCode: string) => ({
    planId: plan.id,
    since: now(world).getTime() - daysAgo * DAY_MS,
    paid: plan.price,
    renews: true,
    members: [],
    inviteCode,
  });
  return {
    121: {...begun(MONTHLY, 6, 'FAM121'), means: {label: 'Google Pay'}},
    122: {
      ...begun(FAMILY_YEARLY, 140, 'FAM124'),
      means: {label: '•••• 1111', cardId: 1},
      members: [
        {id: 9001, name: 'Khalid Nasser'},
        {id: 9002, name: 'Mona Nasser'},
      ],
    },
    123: {
      ...begun(MONTHLY, 31, 'FAM123'),
      means: {label: '•••• 0007', cardId: 1},
      hasFailedRenewal: true,
    },
  };
});

export const membershipOf = ({world, account}: SignedIn): Membership | undefined =>
  account.pro ? membershipsIn(world)[account.id] : undefined;

export const planOf = ({planId}: Membership) => findPlan(planId) ?? MONTHLY;
export const endOf = (held: Membership) => held.since + planOf(held).days * DAY_MS;
export const freePlaces = (held: Membership) =>
  planOf(held).type === PlanTypeId.FAMILY ? FAMILY_PLACES - 1 - held.members.length : 0;

const daysUsed = (world: World, {since}: Membership) =>
  Math.floor((now(world).getTime() - since) / DAY_MS);

/** What the days that are left have cost. */
export const unusedValue = (world: World, held: Membership) =>
  roundToCents(held.paid * Math.max(0, 1 - daysUsed(world, held) / planOf(held).days));

export const refundOf = (world: World, held: Membership) =>
  daysUsed(world, held) < REFUND_DAYS ? unusedValue(world, held) : 0;

export function findFamily(world: World, isIt: (held: Membership) => boolean) {
  const [id, held] = Object.entries(membershipsIn(world)).find(([, one]) => isIt(one)) ?? [];
  const owner = accountsIn(world)[Number(id)];
  return owner && held && planOf(held).type === PlanTypeId.FAMILY ? {owner, held} : undefined;
}

export function grantPro(account: Account, type: PlanTypeId) {
  const savings = account.pro?.savings ?? 0;
  account.pro = {type: type === PlanTypeId.FAMILY ? 'family' : 'single', savings};
}

/** Also for an upgrade and for a prize. Without a means nothing renews. */
export function startMembership(
  {world, account}: SignedIn,
  plan: Plan,
  paid = 0,
  means?: Membership['means'],
) {
  membershipsIn(world)[account.id] = {
    planId: plan.id,
    since: now(world).getTime(),
    paid,
    means,
    renews: means !== undefined,
    members: [],
    inviteCode: `FAM${account.id}X`,
  };
  grantPro(account, plan.type);
}

export function revokePro(world: World, id: number) {
  const account = accountsIn(world)[id];
  if (account) {
    account.pro = null;
  }
}

export function endMembership({world, account}: SignedIn, {members}: Membership) {
  [account, ...members].forEach(({id}) => revokePro(world, id));
  delete membershipsIn(world)[account.id];
}

export const dateText = ({language}: Asked, time: number) =>
  new Date(time).toLocaleDateString(language ? 'ar-u-nu-latn' : 'en-GB', {dateStyle: 'long'});
