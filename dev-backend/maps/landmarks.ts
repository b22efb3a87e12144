import type {Words} from '@dev-backend/words';

import type {Point} from '@/records/common';

export type Landmark = Point & {
  id: string;
  name: Words;
  emoji: string;
};

type Row = [english: string, arabic: string, emoji: string, latitude: number, longitude: number];

const ROWS: Row[] = [
  ['Old Souq', 'السوق القديم', '🛍️', 25.2874, 51.5332],
  ['Dhow Harbour', 'مرفأ السنابك', '⛵', 25.2896, 51.5443],
  ['Maritime Museum', 'المتحف البحري', '🏛️', 25.2938, 51.5392],
  ['Clock Tower Square', 'ساحة برج الساعة', '🕰️', 25.2862, 51.5215],
  ['Harbour Tower', 'برج المرفأ', '🏢', 25.2897, 51.5262],
  ['Grand Mosque', 'الجامع الكبير', '🕌', 25.3115, 51.5062],
  ['Central Station', 'المحطة المركزية', '🚉', 25.3012, 51.5148],
  ['Pearl Mall', 'مجمع اللؤلؤ', '🛒', 25.3248, 51.5301],
  ['Falcon Stadium', 'استاد الصقر', '🏟️', 25.2522, 51.4721],
  ['Palm Court', 'ساحة النخيل', '🌴', 25.3869, 51.5203],
  ['Botanical House', 'البيت النباتي', '🌺', 25.3845, 51.5262],
  ['Lagoon Promenade', 'ممشى البحيرة', '🌅', 25.3702, 51.5521],
  ['Opera on the Water', 'الأوبرا على الماء', '🎭', 25.3655, 51.5515],
  ['University Library', 'مكتبة الجامعة', '📚', 25.3768, 51.4912],
  ['University Hospital', 'مستشفى الجامعة', '🏥', 25.3705, 51.4832],
  ['Science Park', 'واحة العلوم', '🔬', 25.3835, 51.4755],
  ['Westfields Market', 'سوق الحقول الغربية', '🥕', 25.3122, 51.4421],
  ['Camel Track', 'مضمار الهجن', '🐪', 25.3268, 51.4158],
  ['Caravan Hotel', 'فندق القافلة', '🏨', 25.3052, 51.4698],
  ['South Gate Mall', 'مجمع البوابة الجنوبية', '🛍️', 25.2422, 51.5181],
  ['Furniture Mile', 'شارع الأثاث', '🛋️', 25.2315, 51.5042],
  ['City Airport', 'مطار المدينة', '✈️', 25.2588, 51.5641],
  ['Cargo Village', 'قرية الشحن', '📦', 25.2475, 51.5583],
  ['Dune Camp', 'مخيم الكثبان', '🏕️', 25.2122, 51.4135],
  ['Lighthouse', 'المنارة', '🗼', 25.3068, 51.5648],
  ['Orchard Park Café', 'مقهى البستان', '☕', 25.3305, 51.5012],
  ['North Ring Clinic', 'عيادة الدائري الشمالي', '🩺', 25.4052, 51.5188],
  ['Heron Cinema', 'سينما البلشون', '🍿', 25.3992, 51.5405],
];

/** Places that people of the town know by name. */
export const LANDMARKS: Landmark[] = ROWS.map(([english, arabic, emoji, latitude, longitude]) => ({
  id: english.toLowerCase().replaceAll(/[^a-z]+/g, '-'),
  name: [english, arabic],
  emoji,
  latitude,
  longitude,
}));
