import {DRINKS, RESTAURANT_MENUS, SIDES} from '@dev-backend/menus/restaurantMenus';
import {SHOP_MENUS} from '@dev-backend/menus/shopMenus';
import type {Words} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';

import type {Trade} from './names';

export type Kind = {
  trade: Trade;
  /** What it sells, as a filter and below its name. */
  cuisine: Words;
  /** Three emoji that stand for it. */
  motif: string;
  menu: string;
};

const kitchen = (menu: keyof typeof RESTAURANT_MENUS, cuisine: Words, motif: string): Kind => ({
  trade: menu,
  cuisine,
  motif,
  menu: RESTAURANT_MENUS[menu] + (menu === 'sweets' || menu === 'bakery' ? DRINKS : SIDES),
});

const shop = (menu: keyof typeof SHOP_MENUS, cuisine: Words, motif: string): Kind => ({
  trade: menu,
  cuisine,
  motif,
  menu: SHOP_MENUS[menu],
});

const RESTAURANTS: Kind[] = [
  kitchen('burgers', ['Burgers', 'برجر'], '🍔 🍟 🥤'),
  kitchen('pizza', ['Pizza', 'بيتزا'], '🍕 🍅 🌿'),
  kitchen('grill', ['Grill', 'مشاوي'], '🍢 🔥 🍖'),
  kitchen('shawarma', ['Shawarma', 'شاورما'], '🌯 🧄 🥙'),
  kitchen('mezze', ['Arabic', 'عربي'], '🧆 🫓 🥗'),
  kitchen('sushi', ['Sushi', 'سوشي'], '🍣 🥢 🍱'),
  kitchen('curry', ['Indian', 'هندي'], '🍛 🌶️ 🍚'),
  kitchen('noodles', ['Asian', 'آسيوي'], '🍜 🥟 🥡'),
  kitchen('chicken', ['Fried chicken', 'دجاج مقلي'], '🍗 🍟 🌶️'),
  kitchen('breakfast', ['Breakfast', 'فطور'], '🍳 🥞 🥑'),
  kitchen('seafood', ['Seafood', 'مأكولات بحرية'], '🦐 🐟 🍋'),
  kitchen('salads', ['Healthy', 'صحي'], '🥗 🥑 🥕'),
  kitchen('tacos', ['Mexican', 'مكسيكي'], '🌮 🥑 🌯'),
  kitchen('sweets', ['Desserts', 'حلويات'], '🍰 🍮 🍫'),
  kitchen('bakery', ['Bakery', 'مخبوزات'], '🥐 🍞 🥨'),
];

const MARKETS: Kind[] = [
  shop('electronics', ['Electronics', 'إلكترونيات'], '🎧 📱 🎮'),
  shop('beauty', ['Beauty', 'تجميل'], '💄 🌹 🪞'),
  shop('toys', ['Toys', 'ألعاب'], '🧸 🧩 🪁'),
  shop('home', ['Home', 'المنزل'], '🛋️ 💡 🧺'),
  shop('books', ['Books', 'كتب'], '📖 ☕ 🖊️'),
  shop('sports', ['Sports', 'رياضة'], '⚽ 👟 🏸'),
];

export type Vertical = {platform: PlatformType; count: number; kinds: Kind[]};

const {RESTAURANT, MARKET, FLOWERS, PHARMACY, GROCERY, STARS, CHARITY, PRIME, COFFEE} =
  PlatformType;

export const VERTICALS: Vertical[] = [
  {platform: RESTAURANT, count: 130, kinds: RESTAURANTS},
  {platform: MARKET, count: 20, kinds: MARKETS},
  {
    platform: FLOWERS,
    count: 15,
    kinds: [shop('flowers', ['Flowers', 'زهور'], '💐 🌷 🌿')],
  },
  {
    platform: PHARMACY,
    count: 12,
    kinds: [shop('pharmacy', ['Pharmacy', 'صيدلية'], '💊 🧴 🩹')],
  },
  {
    platform: GROCERY,
    count: 8,
    kinds: [shop('grocery', ['Grocery', 'بقالة'], '🥬 🍅 🥛')],
  },
  {
    platform: STARS,
    count: 24,
    kinds: [shop('star', ['Home-made', 'صناعة منزلية'], '🧁 🍯 🫙')],
  },
  {
    platform: CHARITY,
    count: 4,
    kinds: [shop('charity', ['Charity', 'أعمال خيرية'], '🤲 💧 🎒')],
  },
  {
    platform: PRIME,
    count: 60,
    kinds: [
      shop('prime', ['Steak', 'ستيك'], '🥩 🍄 🕯️'),
      shop('prime', ['Gourmet', 'فاخر'], '🦞 🥩 🕯️'),
      shop('prime', ['French', 'فرنسي'], '🥐 🧀 🕯️'),
      shop('prime', ['Omakase', 'أوماكاسي'], '🍣 🍤 🍵'),
      shop('prime', ['Oysters', 'محار'], '🦪 🍋 🦞'),
      shop('prime', ['Riviera', 'متوسطي'], '🫒 🐟 🍋'),
    ],
  },
  {
    platform: COFFEE,
    count: 30,
    kinds: [shop('coffee', ['Coffee', 'قهوة'], '☕ 🥐 🍪')],
  },
];
