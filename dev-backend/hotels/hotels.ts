import {diceOf} from '@dev-backend/pictures/dice';
import {AREAS, type Area, DEFAULT_POINT} from '@dev-backend/town/areas';
import type {Words} from '@dev-backend/words';

import type {Point} from '@/records/common';

/** By `value` of the filters. */
export const FACILITIES = {
  pool: ['Swimming pool', 'مسبح'],
  beach: ['Private beach', 'شاطئ خاص'],
  spa: ['Spa', 'سبا'],
  gym: ['Gym', 'نادٍ رياضي'],
  breakfast: ['Breakfast', 'فطور'],
  wifi: ['Free Wi-Fi', 'واي فاي مجاني'],
  parking: ['Free parking', 'موقف مجاني'],
  family: ['Family rooms', 'غرف عائلية'],
  shuttle: ['Airport shuttle', 'نقل من المطار'],
  restaurant: ['Restaurant', 'مطعم'],
} satisfies Record<string, Words>;
export type Facility = keyof typeof FACILITIES;

export type TownHotel = Point & {
  id: number;
  name: Words;
  area: Area;
  /** Of its pictures, the main emoji first. */
  motif: string;
  stars: number;
  /** Out of ten. */
  rating: number;
  reviews: number;
  /** One room for two, one night. */
  price: number;
  facilities: Facility[];
  /** Rooms of a supplier are told by hashes, the others by references. */
  provider?: 1;
  isSoldOut: boolean;
  /** Percent off, in some hotels. */
  discount: number;
};

/** Symbol, stars, name. The first five show the hard cases: see `rooms.ts`. */
const NAMES = `🌊 4 Harbour Inn / نزل المرفأ; 🌴 4 Palm Court Hotel / فندق ساحة النخيل; 🐚 5 The Pearl Diver / غواص اللؤلؤ
🏛️ 4 Old Souq Residence / نزل السوق القديم; 🏙️ 5 Grand Lagoon / اللاغون الكبير; ⛵ 3 Dhow Inn / نزل السنبوك
🕌 4 Minaret View / إطلالة المئذنة; 🌺 3 Botanical House / البيت النباتي; 🏜️ 5 Dune Pavilion / جناح الكثبان
🗼 3 Lighthouse Rooms / غرف المنارة; 🎭 4 Opera Suites / أجنحة الأوبرا; 🌅 4 Promenade / فندق الممشى
📚 2 Campus Lodge / نزل الجامعة; ✈️ 3 Runway Hotel / فندق المدرج; 🦅 5 Falcon Towers / أبراج الصقر
🐪 3 Caravan Hotel / فندق القافلة; 🌙 4 Crescent Bay / خليج الهلال; 🛍️ 3 Pearl Mall Hotel / فندق مجمع اللؤلؤ
🏝️ 5 Sandbar Resort / منتجع الرمال; 🌿 4 Green Courtyard / الفناء الأخضر; 🪔 3 Lantern House / بيت الفانوس
🎣 2 Fisherman's Rest / استراحة الصياد; 🌌 5 Thuraya Heights / مرتفعات الثريا; 🚉 2 Station Rooms / غرف المحطة
🧭 4 Meridian Quay / رصيف ميريديان; 🕊️ 3 White Dove / الحمامة البيضاء; 🏟️ 3 Stadium Hotel / فندق الاستاد
🫖 4 Majlis Boutique / مجلس بوتيك; 🦚 5 Peacock Gardens / حدائق الطاووس; 🌾 2 Westfields Inn / نزل الحقول الغربية
🔭 4 Observatory / فندق المرصد; 🪷 5 Lotus Spa Resort / منتجع اللوتس; 🎨 3 Gallery Rooms / غرف المعرض
🌬️ 4 Shamal / فندق الشمال; 🧳 2 Traveller's Nest / عش المسافر; 🏰 5 Citadel Palace / قصر القلعة
🐬 4 Dolphin Beach / شاطئ الدلفين; 🍊 3 Orange Grove / بستان البرتقال; ☀️ 4 Sunrise Terrace / شرفة الشروق; 🌃 3 Night & Day / ليل نهار`;

const FIRST_ID = 3001;
const NIGHT_BY_STARS = [0, 120, 180, 290, 460, 820];
const COMMON: Facility[] = ['wifi', 'restaurant'];
const BY_CHANCE: Facility[] = ['pool', 'spa', 'gym', 'breakfast', 'parking', 'family', 'shuttle'];
/** Hotels stand within so many degrees of their area's centre. */
const SPREAD = 0.011;

function readHotel(entry: string, index: number): TownHotel {
  const id = FIRST_ID + index;
  const [, symbol = '', digit = '3', english = '', arabic = ''] =
    /(\S+) (\d) (.+) \/ (.+)/.exec(entry.trim()) ?? [];
  const {between} = diceOf(`hotel ${id}`);
  const area = AREAS[index % AREAS.length] ?? {...DEFAULT_POINT, id: 2, name: ['', '']};
  const stars = Number(digit);
  const rating = Math.round((5.2 + stars * 0.75 + between(0, 1.1)) * 10) / 10;
  return {
    id,
    name: [english, arabic],
    area,
    motif: `🏨 ${symbol}`,
    latitude: area.latitude + between(-SPREAD, SPREAD),
    longitude: area.longitude + between(-SPREAD, SPREAD),
    stars,
    rating: Math.min(rating, 9.8),
    reviews: Math.round(between(80, 2400)),
    price: Math.round(((NIGHT_BY_STARS[stars] ?? 300) * between(0.85, 1.35)) / 5) * 5,
    facilities: [
      ...COMMON,
      ...BY_CHANCE.filter(() => between(0, 5.5) < stars),
      ...(stars > 3 && [1, 3].includes(area.id) ? (['beach'] as const) : []),
    ],
    ...(index % 2 === 1 && {provider: 1}),
    isSoldOut: id === 3003 || id % 13 === 0,
    discount: index % 4 === 0 ? 15 : 0,
  };
}

export const HOTELS: TownHotel[] = NAMES.split(/[;\n]/).map(readHotel);

export const findHotel = (id: unknown) => HOTELS.find(hotel => String(hotel.id) === String(id));

const REVIEW_WORDS: [from: number, words: Words][] = [
  [9, ['Exceptional', 'استثنائي']],
  [8.4, ['Excellent', 'ممتاز']],
  [7.5, ['Very good', 'جيد جداً']],
  [0, ['Good', 'جيد']],
];

export const reviewWordOf = ({rating}: TownHotel): Words =>
  REVIEW_WORDS.find(([from]) => rating >= from)?.[1] ?? ['Good', 'جيد'];
