import type {Texts} from './textTable';

/** The cart button and the cart screen. */
export const cartTexts: Texts = {
  your_order: ['Your Order', 'طلبك'],
  crncy_qtn: ['QAR', 'QAR'],
  my_baskets: ['My baskets', 'سلالي'],
  view_basket: ['View Basket', 'عرض السلة'],
  Are_you_sure_you_want_to_clear_the_cart: [
    'Everything in it will be removed.',
    'ستتم إزالة كل ما فيها.',
  ],
  item_unavailable: ['Item unavailable', 'المنتج غير متوفر'],
  anything_else: ['Anything else?', 'هل تريد شيئاً آخر؟'],
  Checkout_in_cart: ['Checkout', 'إتمام الطلب'],
};
