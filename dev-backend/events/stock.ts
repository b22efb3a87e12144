import type {Asked} from '@dev-backend/asked';
import {say, type Words} from '@dev-backend/words';

import type {eventTicketItem, eventTicketSection} from '@/records/event';
import type {Sent} from '@/records/shape';

import type {TownSession} from './sessions';
import {type TownEvent} from './town';

/** One kind of ticket, or an add-on, for one session. */
export type OnSale = {
  id: number;
  title: Words;
  group: Words;
  description?: Words;
  price: number;
  offer: number | null;
  /** The most for one customer. */
  limit: number;
  stock: number;
  isAddon?: true;
  isStopped?: true;
  alert?: Words;
  /** Of the tickets that it goes with; as many of them have to be held. */
  needs?: {ids: number[]; note: Words};
};

/** Room in an id for what one session sells. */
const PLACES = 10;
const FIRST_ADDON = 5;

const STANDING: Words = ['Standing', 'وقوفاً'];
const SEATED: Words = ['Seated', 'جلوساً'];
const ADDONS: Words = ['Add-ons', 'إضافات'];

const rounded = (price: number) => Math.round(price / 5) * 5;

function ticketsOf({id, event}: TownSession): OnSale[] {
  const price = (factor: number) => {
    const full = rounded(event.price * factor);
    const offer = event.discount ? rounded(full * (1 - event.discount / 100)) : null;
    return {price: full, offer};
  };
  const at = (place: number) => id * PLACES + place;
  if (event.isFree) {
    return [
      {
        id: at(0),
        title: ['Entry', 'دخول'],
        group: STANDING,
        price: 0,
        offer: null,
        limit: 4,
        stock: 200,
      },
    ];
  }
  return [
    {id: at(0), title: ['Regular', 'عادية'], group: STANDING, ...price(1), limit: 6, stock: 60},
    {
      id: at(1),
      title: ['Front area', 'المنطقة الأمامية'],
      group: STANDING,
      ...price(1.5),
      limit: 4,
      stock: 5,
      alert: ['Only a few left', 'بقي القليل فقط'],
    },
    {
      id: at(2),
      title: ['Row A to F', 'الصفوف أ إلى و'],
      group: SEATED,
      ...price(2),
      limit: 6,
      stock: 24,
    },
    // Every third event has no boxes left.
    {
      id: at(3),
      title: ['Box', 'مقصورة'],
      group: SEATED,
      ...price(3.2),
      limit: 2,
      stock: event.id % 3 === 0 ? 0 : 4,
    },
  ];
}

const WITH_ADDONS = new Set([4001, 4002]);

function addonsOf({id, event}: TownSession, tickets: OnSale[]): OnSale[] {
  const addon = (place: number, title: Words, price: number, rest?: Partial<OnSale>): OnSale => ({
    id: id * PLACES + FIRST_ADDON + place,
    title,
    group: ADDONS,
    price,
    offer: null,
    limit: 4,
    stock: 100,
    isAddon: true,
    ...rest,
  });
  const boxes = tickets.slice(2).map(ticket => ticket.id);
  return WITH_ADDONS.has(event.id)
    ? [
        addon(0, ['Parking', 'موقف سيارة'], 20, {
          description: ['A place in the covered car park', 'مكان في الموقف المغطى'],
        }),
        addon(1, ['Poster', 'ملصق'], 35, {offer: 25}),
        addon(2, ['Meet the artists', 'لقاء الفنانين'], 90, {
          description: [
            'Half an hour backstage after the show, with tea and sweets. Please come to the side door with your ticket.',
            'نصف ساعة خلف الكواليس بعد العرض مع الشاي والحلويات. يرجى الحضور إلى الباب الجانبي مع تذكرتك.',
          ],
          needs: {
            ids: boxes,
            note: ['Goes with a seated ticket', 'متاح مع تذكرة جلوس'],
          },
        }),
        addon(3, ['Dinner on the terrace', 'عشاء على الشرفة'], 140, {isStopped: true}),
      ]
    : [];
}

/** Everything that a session sells, the add-ons last. */
export function onSale(session: TownSession): OnSale[] {
  const tickets = ticketsOf(session);
  return [...tickets, ...addonsOf(session, tickets)];
}

/** What one costs. */
export const chargeFor = ({price, offer}: OnSale) => offer ?? price;

export const cheapestOf = ({price, discount}: TownEvent) =>
  discount ? {price, offer: rounded(price * (1 - discount / 100))} : {price, offer: null};

type Counts = (id: number) => {held: number; left: number};

export function itemOf(
  asked: Pick<Asked, 'language'>,
  one: OnSale,
  count: Counts,
): Sent<typeof eventTicketItem> {
  const {held, left} = count(one.id);
  return {
    id: one.id,
    title: say(one.title, asked),
    description: one.description?.[asked.language],
    price: one.price,
    offer_price: one.offer,
    max_limit: one.limit,
    current_stock: left,
    is_free: chargeFor(one) === 0,
    alert: left > 0 ? one.alert?.[asked.language] : undefined,
    is_addon: one.isAddon ?? false,
    quantity: held,
    currency_code: 'QAR',
    is_stop_sales: one.isStopped ?? false,
    validation_message: one.needs?.note[asked.language],
    ...(one.needs && {required_ticket_ids: one.needs.ids}),
  };
}

export function sectionsOf(
  asked: Pick<Asked, 'language'>,
  items: OnSale[],
  count: Counts,
): Sent<typeof eventTicketSection>[] {
  const groups = [...new Set(items.filter(({isAddon}) => !isAddon).map(({group}) => group))];
  return groups.map(group => ({
    title: say(group, asked),
    is_addon: false,
    items: items.filter(one => one.group === group).map(one => itemOf(asked, one, count)),
  }));
}
