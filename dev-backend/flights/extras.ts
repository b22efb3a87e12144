import type {Asked} from '@dev-backend/asked';
import {say, type Words} from '@dev-backend/words';

import type {extraServices} from '@/records/flight';
import {isRecord, type Sent} from '@/records/shape';

import type {Way} from './offers';

type Offer = {id: string; title: Words; amount: number};

const BAGS: Offer[] = [
  {id: 'bag-10', title: ['Baggage, 10 kg extra', 'أمتعة، 10 كغ إضافية'], amount: 95},
  {id: 'bag-23', title: ['Baggage, 23 kg extra', 'أمتعة، 23 كغ إضافية'], amount: 180},
  {id: 'bag-sport', title: ['Baggage, sports gear', 'أمتعة، معدات رياضية'], amount: 240},
];
const MEALS: Offer[] = [
  {id: 'meal-machboos', title: ['Chicken machboos', 'مجبوس دجاج'], amount: 42},
  {id: 'meal-pasta', title: ['Pasta with vegetables', 'باستا بالخضار'], amount: 36.5},
  {id: 'meal-children', title: ["Children's box", 'وجبة أطفال'], amount: 28},
  {id: 'meal-fruit', title: ['Fruit plate', 'طبق فواكه'], amount: 24},
];

/** Before two in the morning nobody sells anything, and on a short flight nobody is served. */
function soldOn([first, ...others]: [Way, ...Way[]]) {
  const isOpen = first.hops[0].departs >= 2 * 60;
  const isLong = [first, ...others].some(({hops}) => hops.some(({takes}) => takes > 75));
  return {bags: isOpen, meals: isOpen && isLong};
}

const LEGS = {outbound: 'departure', inbound: 'return'} as const;

export function extrasOf(asked: Pick<Asked, 'language'>, ways: [Way, ...Way[]]) {
  const {bags, meals} = soldOn(ways);
  const offersOf = (offers: Offer[], isSold: boolean) =>
    Object.fromEntries(
      ways.map(({direction}) => [
        LEGS[direction],
        isSold ? offers.map(offer => ({...offer, title: say(offer.title, asked)})) : [],
      ]),
    );
  const reply: Sent<typeof extraServices> = {
    is_baggage_available: bags,
    is_meal_available: meals,
    baggage: offersOf(BAGS, bags),
    meals: offersOf(MEALS, meals),
    included: [
      {
        title: say(['Included in your fare', 'مشمول في سعرك'], asked),
        items: [
          {icon: 'luggage', text: say(['Cabin bag, 7 kg', 'حقيبة مقصورة 7 كغ'], asked)},
          {icon: 'restaurant', text: say(['Water and a snack', 'ماء ووجبة خفيفة'], asked)},
        ],
      },
    ],
  };
  return reply;
}

export type ChosenExtra = {
  leg: 'departure' | 'return';
  passenger: string;
  title: Words;
  amount: number;
};

/** Null when one of them is not sold on this flight, or not to these passengers. */
export function readExtras(
  sent: unknown,
  ways: [Way, ...Way[]],
  names: Record<string, string>,
): ChosenExtra[] | null {
  const sold = soldOn(ways);
  const offers = [...(sold.bags ? BAGS : []), ...(sold.meals ? MEALS : [])];
  const chosen = (Array.isArray(sent) ? sent : []).filter(isRecord).map(extra => {
    const offer = offers.find(({id}) => id === extra.option_id);
    const way = ways.find(({direction}) => direction === extra.behaviour);
    const quantity = Number(extra.quantity ?? 1);
    const passenger = names[String(extra.passenger_id)];
    return offer && way && passenger && Number.isInteger(quantity) && quantity > 0
      ? {
          leg: LEGS[way.direction],
          passenger,
          title:
            quantity > 1
              ? ([`${quantity} × ${offer.title[0]}`, `${quantity} × ${offer.title[1]}`] as const)
              : offer.title,
          amount: offer.amount * quantity,
        }
      : null;
  });
  return chosen.every(extra => extra !== null) ? chosen : null;
}
