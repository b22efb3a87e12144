import type {Movement} from './account';

const DAY = 24 * 60 * 60 * 1000;
const COUNT = 60;
/** A smaller balance is that of a new member, who has only earned. */
const LONG_STANDING = 500;

const SHOPS = [
  ['Pearl Diver', 'الغواص'],
  ['Sea Salt', 'ملح البحر'],
  ['Morning Bakery', 'مخبز الصباح'],
  ['Green Basket', 'السلة الخضراء'],
  ['Cardamom Café', 'مقهى الهيل'],
  ['Eight Arms', 'الأذرع الثمانية'],
  ['Jasmine Flowers', 'زهور الياسمين'],
] as const;

const REWARDS = [
  ['Free delivery', 'توصيل مجاني'],
  ['Wallet credit', 'رصيد في المحفظة'],
  ['Coffee voucher', 'قسيمة قهوة'],
] as const;

type Entry = Omit<Movement, 'at'>;

export const EXPIRED = {
  type: 'expired',
  title: ['Pearls expired', 'لآلئ منتهية الصلاحية'],
  subtitle: ['Not used for 90 days', 'لم تُستخدم لمدة 90 يوماً'],
} as const;

function lossAt(place: number, unit: number): Entry | undefined {
  if (place % 20 === 13) {
    return {...EXPIRED, value: -unit};
  }
  const title = place % 8 === 2 && REWARDS[place % REWARDS.length];
  return title
    ? {type: 'redeem', title, subtitle: ['Reward redeemed', 'استبدال مكافأة'], value: -5 * unit}
    : undefined;
}

/** Half a year of movements that add up to `balance`, the newest first. */
export function pastMovements(balance: number, time: number): Movement[] {
  const isNew = balance < LONG_STANDING;
  const count = isNew ? Math.min(balance, 3) : COUNT;
  const losses = Array.from({length: count}, (_, place) =>
    isNew ? undefined : lossAt(place, Math.round(balance / 400) * 5),
  );
  const weights = losses.map((loss, place) => (loss ? 0 : 3 + ((place * 7) % 11)));
  const earned = losses.reduce((sum, loss) => sum - (loss?.value ?? 0), balance);
  const weightUpTo = (place: number) => weights.slice(0, place).reduce((sum, one) => sum + one, 0);
  const earnedUpTo = (place: number) =>
    Math.round((earned * weightUpTo(place)) / weightUpTo(count));

  return losses.map((loss, place) => {
    const order = 98_000 - place * 137;
    const entry: Entry = loss ?? {
      type: 'earn',
      title: SHOPS[place % SHOPS.length] ?? SHOPS[0],
      subtitle: [`Order #${order}`, `طلب رقم ${order}`],
      value: earnedUpTo(place + 1) - earnedUpTo(place),
    };
    return {...entry, at: time - (1 + place * 3) * DAY};
  });
}
