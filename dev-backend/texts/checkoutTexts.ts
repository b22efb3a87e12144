import type {Texts} from './textTable';

/** Placing an order. */
export const checkoutTexts: Texts = {
  PLACE_ORDER_FOR_CHARITY: ['Donate', 'تبرّع'],
  Place_Order_for_navigation_header: ['Place Order', 'تأكيد الطلب'],
  this_vendor_is_closed_now_so_you_can_place_only_scheduled_order: [
    'This shop is closed now, so you can only schedule your order.',
    'هذا المتجر مغلق الآن، لذا يمكنك جدولة طلبك فقط.',
  ],
};
