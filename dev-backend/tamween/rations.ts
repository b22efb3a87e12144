import type {TownVendor} from '@dev-backend/shops/town';

import type {PlatformType} from '@/constants/enumerations';

/** Sells what the ration cards entitle to, to their holders alone. */
export const RATION_SHOP = 8001;

/** A vertical of its own, so that no listing shows it. */
const RATIONS = 8 as PlatformType;

const MENU = `
# This month | هذا الشهر
🍚 bag.e8dcc0.🍚 | 24 | Basmati Rice | أرز بسمتي | 5 kg | 5 كغ
🧂 bag.f2f2f2.🍬 | 9 | White Sugar | سكر أبيض | 3 kg | 3 كغ
🌻 bottle.f2c230.🌻 | 14.5 | Sunflower Oil | زيت دوار الشمس | 1.8 l | 1.8 لتر
🥛 can.3b82d6.🐄 | 31 | Milk Powder | حليب مجفف | 2.5 kg | 2.5 كغ
🌾 bag.d9b382.🌾 | 11 | Wheat Flour | طحين قمح | 5 kg | 5 كغ
🫘 bag.b5532d.🫘 | 7.5 | Red Lentils | عدس أحمر | 1 kg | 1 كغ
🍵 box.7a3e06.🍵 | 12 | Black Tea | شاي أسود | 500 g | 500 غ
🍅 can.c1272d.🍅 | 5 | Tomato Paste | معجون طماطم | 8 x 135 g | 8 × 135 غ
🍝 bag.e0a83a.🍝 | 4.5 | Macaroni | معكرونة | 1 kg | 1 كغ
🌴 box.5a3520.🌴 | 18 | Khalas Dates | تمر خلاص | 1 kg | 1 كغ
🧆 bag.d8b36a.🧆 | 6 | Chickpeas | حمص حب | 1 kg | 1 كغ
🍯 jar.c98a2b.🍯 | 27 | Sidr Honey | عسل سدر | 500 g | 500 غ
`;

/** What one card may buy in a month, in the order of the menu. */
const QUOTAS = [2, 2, 3, 1, 2, 3, 1, 2, 4, 2, 3, 1];

export const quotaOf = (productId: number) => QUOTAS[(productId % 1000) - 1] ?? 1;

export const rationShop: TownVendor = {
  id: RATION_SHOP,
  platform: RATIONS,
  kind: {trade: 'rations', cuisine: ['Rations', 'تموين'], motif: '🌾 🍚 🫘', menu: MENU},
  name: ['Tamween', 'تموين'],
  turn: 0,
  latitude: 25.2868,
  longitude: 51.5326,
  rating: 4.6,
  preparation: 45,
  is_open: true,
  busy_by: 0,
  delivers_here: true,
  has_takeaway: false,
  is_pro: false,
  discount: 0,
  delivery_charge: 0,
  free_delivery_above: 0,
  minimum_order: 0,
  design: 1,
};
