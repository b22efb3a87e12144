import type {Texts} from './textTable';

/** A vendor's menu. */
export const menuTexts: Texts = {
  order_again: ['Order again', 'اطلب مجدداً'],
  got_it: ['Got it', 'فهمت'],
  apply_for_filter: ['Apply', 'تطبيق'],
  categories: ['Categories', 'الفئات'],
};
