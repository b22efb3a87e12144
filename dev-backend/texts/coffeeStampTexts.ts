import type {Texts} from './textTable';

/** The coffee lists, the free-drink chooser and My Stamps. */
export const coffeeStampTexts: Texts = {
  turn_on_location_for_better_results: [
    'Turn on location for better results',
    'فعّل الموقع للحصول على نتائج أفضل',
  ],
  enable: ['Enable', 'تفعيل'],
  Closed: ['Closed', 'مغلق'],
  Busy: ['Busy', 'مشغول'],
  branches: ['Branches', 'فروع'],
  open: ['Open', 'مفتوح'],
  my_stamps: ['My Stamps', 'أختامي'],
  no_stamps: ['No stamps yet', 'لا توجد أختام بعد'],
  yay_you_ve_got_free_drink: ['You have earned a free drink', 'رائع! لديك مشروب مجاني'],
  product_is_in_cart: ['It is in your basket already', 'المنتج في السلة'],
};
