/** The forty rewards of the pearls store. */

import type {Words} from '@dev-backend/words';

/** Also the ids of the store's filters. */
export enum RewardKind {
  DELIVERED = 1,
  VOUCHER,
  WALLET,
  DONATION,
}
const {DELIVERED, VOUCHER, WALLET, DONATION} = RewardKind;

export const KIND_NAMES: Record<RewardKind, Words> = {
  [DELIVERED]: ['Gifts', 'هدايا'],
  [VOUCHER]: ['Vouchers', 'قسائم'],
  [WALLET]: ['Wallet credit', 'رصيد المحفظة'],
  [DONATION]: ['Giving', 'عطاء'],
};

export type TownReward = {
  id: number;
  kind: RewardKind;
  motif: string;
  price: number;
  name: Words;
  /** The lowest tier that may have it. */
  tier: number;
  /** At the start of a world; without it there is no end to them. */
  stock?: number;
  /** One for each member. */
  isOnce?: boolean;
  partner?: Words;
  /** Of wallet credit. */
  riyals?: number;
};

type More = Partial<Pick<TownReward, 'tier' | 'stock' | 'isOnce' | 'partner' | 'riyals'>>;
type Row = [
  kind: RewardKind,
  motif: string,
  price: number,
  english: string,
  arabic: string,
  more?: More,
];

const credit = (riyals: number, price: number, more?: More): Row => [
  WALLET,
  riyals < 50 ? '🪙' : '💰',
  price,
  `QAR ${riyals} wallet credit`,
  `رصيد محفظة QAR ${riyals}`,
  {riyals, ...more},
];

const CAFE: More = {partner: ['Cardamom Café', 'مقهى الهيل']};
const CINEMA: More = {partner: ['Lantern Cinema', 'سينما الفانوس']};
const PARK: More = {partner: ['Dune Park', 'حديقة الكثبان']};
const SPA: More = {partner: ['Oasis Spa', 'منتجع الواحة']};
const BOATS: More = {partner: ['Harbour Boats', 'قوارب المرفأ']};

// prettier-ignore
const ROWS: Row[] = [
  [DELIVERED, '🍫', 400, 'Box of chocolates', 'علبة شوكولاتة', {stock: 8}],
  [DELIVERED, '⌚', 1500, 'Diamond members’ watch', 'ساعة أعضاء المستوى الألماسي', {tier: 5}],
  [WALLET, '🎁', 40, 'Welcome gift of QAR 5', 'هدية ترحيبية بقيمة QAR 5', {riyals: 5, isOnce: true}],
  [VOUCHER, '🏝️', 50_000, 'Island weekend for two', 'عطلة لشخصين في الجزيرة', BOATS],
  [VOUCHER, '☕', 250, 'Coffee and cake', 'قهوة وقطعة كعك', CAFE],
  credit(10, 200),
  [DONATION, '🌳', 50, 'Plant a tree', 'ازرع شجرة'],
  [VOUCHER, '🍿', 300, 'Large popcorn', 'فشار كبير', CINEMA],
  [DELIVERED, '🧢', 450, 'Club cap', 'قبعة النادي'],
  [DONATION, '🍲', 150, 'Give a warm meal', 'قدّم وجبة دافئة'],
  [VOUCHER, '🍦', 120, 'Two scoops of ice cream', 'كرتان من المثلجات', PARK],
  [DELIVERED, '🪴', 500, 'Plant for your desk', 'نبتة لمكتبك'],
  credit(25, 480, {tier: 2}),
  [VOUCHER, '🎬', 700, 'Cinema ticket', 'تذكرة سينما', {...CINEMA, tier: 2}],
  [DELIVERED, '💐', 750, 'Bunch of flowers', 'باقة زهور', {tier: 2, stock: 5}],
  [VOUCHER, '🥐', 350, 'Breakfast for one', 'فطور لشخص واحد', {...CAFE, tier: 2}],
  [DONATION, '📚', 300, 'Books for a school', 'كتب لمدرسة'],
  [DELIVERED, '🧸', 650, 'Teddy bear', 'دبدوب', {tier: 2}],
  [VOUCHER, '🎳', 600, 'A round of bowling', 'جولة بولينغ', {...PARK, tier: 2}],
  [DELIVERED, '🍯', 800, 'Mountain honey', 'عسل جبلي', {tier: 2}],
  credit(50, 920, {tier: 3}),
  [DELIVERED, '🎧', 2400, 'Wireless headphones', 'سماعات لاسلكية', {tier: 3, stock: 3}],
  [VOUCHER, '🎡', 1100, 'Day in the fun park', 'يوم في مدينة الألعاب', {...PARK, tier: 3}],
  [DELIVERED, '🫖', 1300, 'Tea set', 'طقم شاي', {tier: 3}],
  [DONATION, '🐢', 500, 'Protect a turtle’s nest', 'احمِ عش سلحفاة'],
  [VOUCHER, '🛶', 1400, 'Kayak tour in the mangroves', 'جولة تجديف بين أشجار القرم', {...BOATS, tier: 3}],
  [DELIVERED, '🎒', 1600, 'City backpack', 'حقيبة ظهر', {tier: 3}],
  [DELIVERED, '⚽', 900, 'Match ball', 'كرة قدم', {stock: 0}],
  credit(100, 1800, {tier: 4}),
  [VOUCHER, '🧖', 3500, 'Afternoon at the spa', 'أمسية في المنتجع الصحي', {...SPA, tier: 4}],
  [DELIVERED, '🕶️', 3000, 'Sunglasses', 'نظارة شمسية', {tier: 4}],
  [VOUCHER, '⛵', 4200, 'Sunset cruise', 'رحلة بحرية عند الغروب', {...BOATS, tier: 4, stock: 6}],
  [DELIVERED, '🧳', 5500, 'Cabin suitcase', 'حقيبة سفر صغيرة', {tier: 4}],
  [DONATION, '💧', 1000, 'Water for a village', 'ماء لقرية'],
  credit(250, 4300, {tier: 5}),
  [DELIVERED, '📷', 12_000, 'Travel camera', 'كاميرا للسفر', {tier: 5, stock: 2}],
  [VOUCHER, '🦞', 7000, 'Dinner on the water for two', 'عشاء لشخصين في عرض البحر', {...BOATS, tier: 5}],
  [DELIVERED, '🚲', 15_000, 'City bicycle', 'دراجة هوائية', {tier: 5}],
  [VOUCHER, '🎈', 9000, 'Balloon ride at dawn', 'رحلة منطاد عند الفجر', {...PARK, tier: 5}],
  [DONATION, '🐾', 250, 'Feed a shelter animal', 'أطعم حيواناً في المأوى'],
];

const FIRST_ID = 6001;

export const REWARDS: TownReward[] = ROWS.map(
  ([kind, motif, price, english, arabic, more], place) => ({
    id: FIRST_ID + place,
    kind,
    motif,
    price,
    name: [english, arabic],
    tier: 1,
    ...more,
  }),
);

export const findReward = (id?: number) => REWARDS.find(reward => reward.id === id);
