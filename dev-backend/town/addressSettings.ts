import type {Words} from '@dev-backend/words';

import type {LanguageId} from '@/constants/enumerations';
import {type AddressItemType, type AddressTypeSetting, AddressType} from '@/records/address';

type Item = [type: AddressItemType, title: Words, options?: Words[]];

const ENTRANCE: Item = ['map', ['Where is the entrance?', 'أين المدخل؟']];
const OTHER: Words = ['Something else', 'شيء آخر'];
const CONTACT: Item = [
  'contact',
  ['Who should we contact?', 'بمن نتصل؟'],
  [
    ['Me', 'بي أنا'],
    ['Someone else', 'بشخص آخر'],
  ],
];

const ITEMS: Record<number, Item[]> = {
  [AddressType.HOME]: [
    ENTRANCE,
    [
      'options',
      ['Where should we bring it?', 'إلى أين نوصله؟'],
      [
        ['To my door', 'إلى باب الشقة'],
        ['To the lobby', 'إلى الردهة'],
        ['To the gate', 'إلى البوابة'],
        OTHER,
      ],
    ],
    CONTACT,
  ],
  [AddressType.OFFICE]: [
    [
      'options',
      ['How do we get in?', 'كيف ندخل؟'],
      [
        ['Leave it at the reception', 'اتركه عند الاستقبال'],
        ['Call me and I come down', 'اتصل بي وسأنزل'],
        OTHER,
      ],
    ],
    ENTRANCE,
    CONTACT,
  ],
  [AddressType.OUTDOOR]: [
    [
      'options',
      ['How do we find you?', 'كيف نجدك؟'],
      [
        ['Call me when you are near', 'اتصل بي عندما تقترب'],
        ['I wait at the point on the map', 'أنتظر عند النقطة على الخريطة'],
        OTHER,
      ],
    ],
    CONTACT,
  ],
};

/** What the address form asks for each type; ids are type, item and option in one number. */
export function addressSettings(language: LanguageId): AddressTypeSetting[] {
  return Object.entries(ITEMS).map(([type, items]) => ({
    address_type: Number(type),
    items: items.map(([item_type, title, options = []], index) => {
      const item_id = Number(type) * 10 + index + 1;
      return {
        item_id,
        item_type,
        title: title[language],
        options: options.map((option, place) => ({
          option_id: item_id * 10 + place + 1,
          title: option[language],
          is_others: option === OTHER,
        })),
      };
    }),
  }));
}
