import type {Texts} from './textTable';

/** The rows of home and the welcome pages. */
export const homeRowTexts: Texts = {
  search_order_again_title: ['Order again', 'اطلب مجدداً'],
  explore_movaro: ['Explore Movaro', 'اكتشف موفارو'],
  Next: ['Next', 'التالي'],
  choose_brands: ['Choose your favourite brands', 'اختر علاماتك المفضّلة'],
};
