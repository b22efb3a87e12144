import {PlatformType} from '@/constants/enumerations';
import {RESTAURANT_MENUS, SIDES} from '@dev-backend/menus/restaurantMenus';
import {SHOP_MENUS} from '@dev-backend/menus/shopMenus';

type Words = readonly [english: string, arabic: string];

/** One kind of shop. "*" in its names stands for what tells it from others of its kind. */
export type Kind = {
  name: Words;
  /** What it sells, as a filter and below its name. */
  cuisine: Words;
  /** What its cover shows. */
  motif: string;
  menu: string;
};

const kitchen = (
  menu: keyof typeof RESTAURANT_MENUS,
  name: Words,
  cuisine: Words,
  motif: string,
): Kind => ({name, cuisine, motif, menu: RESTAURANT_MENUS[menu] + SIDES});

const shop = (menu: keyof typeof SHOP_MENUS, name: Words, cuisine: Words, motif: string): Kind => ({
  name,
  cuisine,
  motif,
  menu: SHOP_MENUS[menu],
});

const RESTAURANTS: Kind[] = [
  kitchen('burgers', ['* Burgers', 'برجر *'], ['Burgers', 'برجر'], '🍔 🍟 🥤'),
  kitchen('pizza', ['* Pizzeria', 'بيتزا *'], ['Pizza', 'بيتزا'], '🍕 🍅 🌿'),
  kitchen('grill', ['* Grill', 'مشاوي *'], ['Grill', 'مشاوي'], '🍢 🔥 🍖'),
  kitchen('shawarma', ['* Shawarma', 'شاورما *'], ['Shawarma', 'شاورما'], '🌯 🧄 🥙'),
  kitchen('mezze', ['* Kitchen', 'مطبخ *'], ['Arabic', 'عربي'], '🧆 🫓 🥗'),
  kitchen('sushi', ['* Sushi', 'سوشي *'], ['Sushi', 'سوشي'], '🍣 🥢 🍱'),
  kitchen('curry', ['* Curry House', 'كاري *'], ['Indian', 'هندي'], '🍛 🌶️ 🍚'),
  kitchen('noodles', ['* Noodles', 'نودلز *'], ['Asian', 'آسيوي'], '🍜 🥟 🥡'),
  kitchen('chicken', ['* Chicken', 'دجاج *'], ['Fried chicken', 'دجاج مقلي'], '🍗 🍟 🌶️'),
  kitchen('breakfast', ['* Breakfast Room', 'فطور *'], ['Breakfast', 'فطور'], '🍳 🥞 🥑'),
  kitchen('seafood', ['* Fish House', 'أسماك *'], ['Seafood', 'مأكولات بحرية'], '🦐 🐟 🍋'),
  kitchen('salads', ['* Bowls', 'سلطات *'], ['Healthy', 'صحي'], '🥗 🥑 🥕'),
  kitchen('tacos', ['* Tacos', 'تاكو *'], ['Mexican', 'مكسيكي'], '🌮 🥑 🌯'),
  kitchen('sweets', ['* Sweets', 'حلويات *'], ['Desserts', 'حلويات'], '🍰 🍮 🍫'),
  kitchen('bakery', ['* Bakery', 'مخبز *'], ['Bakery', 'مخبوزات'], '🥐 🍞 🥨'),
];

const MARKETS: Kind[] = [
  shop('electronics', ['* Electronics', 'إلكترونيات *'], ['Electronics', 'إلكترونيات'], '🎧 📱 🎮'),
  shop('beauty', ['* Beauty', 'تجميل *'], ['Beauty', 'تجميل'], '💄 🌹 🪞'),
  shop('toys', ['* Toys', 'ألعاب *'], ['Toys', 'ألعاب'], '🧸 🧩 🪁'),
  shop('home', ['* Home', 'منزل *'], ['Home', 'المنزل'], '🛋️ 💡 🧺'),
  shop('books', ['* Books', 'مكتبة *'], ['Books', 'كتب'], '📖 ☕ 🖊️'),
  shop('sports', ['* Sports', 'رياضة *'], ['Sports', 'رياضة'], '⚽ 👟 🏸'),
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
    kinds: [shop('flowers', ['* Flowers', 'زهور *'], ['Flowers', 'زهور'], '💐 🌷 🌿')],
  },
  {
    platform: PHARMACY,
    count: 12,
    kinds: [shop('pharmacy', ['* Pharmacy', 'صيدلية *'], ['Pharmacy', 'صيدلية'], '💊 🧴 🩹')],
  },
  {
    platform: GROCERY,
    count: 8,
    kinds: [shop('grocery', ['* Supermarket', 'سوبرماركت *'], ['Grocery', 'بقالة'], '🥬 🍅 🥛')],
  },
  {
    platform: STARS,
    count: 24,
    kinds: [
      shop('star', ["*'s Pantry", 'مؤونة *'], ['Home-made', 'صناعة منزلية'], '🧁 🍯 🫙'),
      shop('star', ['Made by *', 'من يد *'], ['Home-made', 'صناعة منزلية'], '🍪 🥧 🌶️'),
    ],
  },
  {
    platform: CHARITY,
    count: 4,
    kinds: [shop('charity', ['* Foundation', 'مؤسسة *'], ['Charity', 'أعمال خيرية'], '🤲 💧 🎒')],
  },
  {
    platform: PRIME,
    count: 60,
    kinds: [
      shop('prime', ['The * Table', 'مائدة *'], ['Fine dining', 'مطاعم راقية'], '🍽️ 🦞 🕯️'),
      shop('prime', ['Maison *', 'دار *'], ['Fine dining', 'مطاعم راقية'], '🥩 🍄 🕯️'),
    ],
  },
  {
    platform: COFFEE,
    count: 30,
    kinds: [shop('coffee', ['* Coffee', 'قهوة *'], ['Coffee', 'قهوة'], '☕ 🥐 🍪')],
  },
];
