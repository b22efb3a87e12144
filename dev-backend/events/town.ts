import {diceOf} from '@dev-backend/pictures/dice';
import {AREAS, DEFAULT_POINT} from '@dev-backend/town/areas';
import type {Words} from '@dev-backend/words';

import type {Point} from '@/records/common';
import {TicketType} from '@/records/event';

/** By id, with the emoji of its chip. */
export const CATEGORIES = {
  1: {name: ['Concerts', 'حفلات موسيقية'], motif: '🎤'},
  2: {name: ['Sports', 'رياضة'], motif: '⚽'},
  3: {name: ['Theatre', 'مسرح'], motif: '🎭'},
  4: {name: ['Family', 'عائلة'], motif: '🎪'},
  5: {name: ['Exhibitions', 'معارض'], motif: '🖼️'},
} satisfies Record<number, {name: Words; motif: string}>;
export type CategoryId = keyof typeof CATEGORIES;

export type TownEvent = Point & {
  id: number;
  slug: string;
  name: Words;
  category: CategoryId;
  /** Of its pictures, the main emoji first. */
  motif: string;
  venue: Words;
  /** Of its cheapest ticket, before any offer. */
  price: number;
  /** Percent off, at some events. */
  discount: number;
  rating: number;
  ticketType: number;
  isFree?: true;
  /** Sold elsewhere. */
  link?: string;
  hasNoSessions?: true;
  ages?: [from: number, to: number];
};

type Special = Partial<TownEvent> | undefined;

/** The hard cases, by place in the list. The tickets of the first two come with add-ons. */
const SPECIAL: Special[] = [
  undefined,
  {ticketType: TicketType.DELIVERED},
  {ticketType: TicketType.MATCH},
  {isFree: true, price: 0},
  {link: 'https://tickets.example/jazz'},
  {hasNoSessions: true},
  {ages: [18, 25]},
];

/** Category, symbol, name, venue. */
const NAMES = `1 🎤 Night of the Oud / ليلة العود @ Amphitheatre / المدرج المفتوح
4 🎡 Winter Fair / معرض الشتاء @ Corniche Park / حديقة الكورنيش
2 ⚽ Falcons v Mariners / الصقور ضد البحارة @ Lagoon Stadium / استاد البحيرة
5 🖼️ Open Studios / المراسم المفتوحة @ Old Harbour Sheds / مستودعات المرفأ
1 🎷 Jazz on the Quay / جاز على الرصيف @ Quay Nine / الرصيف التاسع
3 🎭 The Pearl Merchant / تاجر اللؤلؤ @ Opera House / دار الأوبرا
1 🎧 After Dark / بعد المغيب @ Warehouse Six / المستودع السادس
2 🏀 City Hoops Final / نهائي سلة المدينة @ Sports Hall / الصالة الرياضية
3 🎻 Strings at Seven / أوتار في السابعة @ Opera House / دار الأوبرا
4 🦕 Dino Days / أيام الديناصورات @ Expo Hall / قاعة المعارض
5 🚗 Classic Cars / سيارات كلاسيكية @ Expo Hall / قاعة المعارض
1 🥁 Drums of the Gulf / طبول الخليج @ Amphitheatre / المدرج المفتوح
2 🎾 Desert Open / بطولة الصحراء المفتوحة @ Tennis Park / حديقة التنس
3 🤡 Clowns Without Shoes / مهرجون بلا أحذية @ Little Theatre / المسرح الصغير
4 🪁 Kite Festival / مهرجان الطائرات الورقية @ Dunes Beach / شاطئ الكثبان
5 📷 Light and Salt / ضوء وملح @ Photo House / بيت الصورة
1 🎹 Piano by Candlelight / بيانو على ضوء الشموع @ Courtyard Hall / قاعة الفناء
2 🏃 Harbour Run / سباق المرفأ @ Old Harbour / المرفأ القديم
3 🎬 Silent Films, Live Music / أفلام صامتة وموسيقى حية @ Garden Cinema / سينما الحديقة
4 🐬 Sea Camp / مخيم البحر @ Lagoon Pier / رصيف البحيرة
5 🧵 Weavers' Week / أسبوع النساجين @ Craft Market / سوق الحرف
1 🪘 Songs of the Dhow / أغاني السنبوك @ Quay Nine / الرصيف التاسع
2 🥋 Karate Cup / كأس الكاراتيه @ Sports Hall / الصالة الرياضية
3 🎪 Circus Samar / سيرك سمر @ White Tent / الخيمة البيضاء
4 🚂 Toy Train Town / مدينة القطارات @ Expo Hall / قاعة المعارض
5 🍯 Honey and Dates / عسل وتمر @ Craft Market / سوق الحرف
1 🌙 Moonlight Choir / جوقة ضوء القمر @ Amphitheatre / المدرج المفتوح`;

const FIRST_ID = 4001;
/** Events stand within so many degrees of their area's centre. */
const SPREAD = 0.008;

function readEvent(line: string, index: number): TownEvent {
  const id = FIRST_ID + index;
  const [, category, symbol = '', english = '', arabic = '', place = '', arabicPlace = ''] =
    /^(\d) (\S+) (.+?) \/ (.+?) @ (.+?) \/ (.+)$/.exec(line) ?? [];
  const {between} = diceOf(`event ${id}`);
  const area = AREAS[index % (AREAS.length - 1)] ?? DEFAULT_POINT;
  const kind = Number(category) as CategoryId;
  return {
    id,
    slug: `${english.toLowerCase().replaceAll(/[^a-z]+/g, '-')}-${id}`,
    name: [english, arabic],
    category: kind,
    motif: `${symbol} ${CATEGORIES[kind].motif}`,
    venue: [place, arabicPlace],
    latitude: area.latitude + between(-SPREAD, SPREAD),
    longitude: area.longitude + between(-SPREAD, SPREAD),
    price: Math.round(between(40, 320) / 5) * 5,
    discount: index % 6 === 5 ? 20 : 0,
    rating: Math.round(between(3.8, 5) * 10) / 10,
    ticketType: 1,
    ...SPECIAL[index],
  };
}

export const EVENTS: TownEvent[] = NAMES.split('\n').map(readEvent);

export const findEvent = (slug: unknown) => EVENTS.find(event => event.slug === slug);

/** "4001", or any id made from it. */
export const eventOf = (id: number) => EVENTS.find(event => event.id === id);
