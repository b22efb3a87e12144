import type {Asked} from '@dev-backend/asked';
import {money} from '@dev-backend/town/money';
import {tilePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import {PlanTypeId, type ProPlan} from '@/records/pro';

export type Plan = {
  id: number;
  type: PlanTypeId;
  name: Words;
  price: number;
  /** The price before the offer. */
  was?: number;
  days: number;
  motif: string;
  isCustom?: boolean;
};

const {SINGLE, FAMILY} = PlanTypeId;

export const MONTHLY: Plan = {
  id: 11,
  type: SINGLE,
  name: ['Monthly', 'شهري'],
  price: 15,
  was: 30,
  days: 30,
  motif: '🛵',
};
export const FAMILY_YEARLY: Plan = {
  id: 22,
  type: FAMILY,
  name: ['Family yearly', 'عائلي سنوي'],
  price: 349,
  was: 420,
  days: 365,
  motif: '🏡',
};

export const PLANS: Plan[] = [
  MONTHLY,
  {id: 12, type: SINGLE, name: ['Yearly', 'سنوي'], price: 149, was: 180, days: 365, motif: '👑'},
  {
    id: 21,
    type: FAMILY,
    name: ['Family monthly', 'عائلي شهري'],
    price: 35,
    was: 50,
    days: 30,
    motif: '🏠',
  },
  FAMILY_YEARLY,
  {
    id: 31,
    type: SINGLE,
    name: ['Three months', 'ثلاثة أشهر'],
    price: 42,
    days: 90,
    motif: '🌴',
    isCustom: true,
  },
];

export const findPlan = (id: number | undefined) => PLANS.find(plan => plan.id === id);

export function priceText(asked: Asked, amount: number) {
  const figure = Number.isInteger(amount) ? amount : amount.toFixed(2);
  return money(asked, figure);
}

export function planRecord(asked: Asked, {id, name, price, was, days, motif}: Plan): ProPlan {
  const amount = priceText(asked, price);
  return {
    id,
    name: say(name, asked),
    amount,
    description: was
      ? `${priceText(asked, was)}-${amount}`
      : say([`Every ${days} days`, `كل ${days} يوماً`], asked),
    image: tilePicture(asked, motif),
  };
}
