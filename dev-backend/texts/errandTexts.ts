import type {Texts} from './textTable';

export const errandTexts: Texts = {
  Select_Address: ['Choose an address', 'اختر عنواناً'],
  pick_up_at: ['Pick up at', 'الاستلام'],
  dlvry_at: ['Delivery at', 'التوصيل'],
  checkout_PD: ['Checkout ', 'متابعة الدفع '],
  crncy_PD: ['QAR', 'QAR'],
  request_sent: ['Request sent successfully', 'تم إرسال الطلب بنجاح'],
  page_title_quotation_BD: ['Offer', 'عرض'],
  sbttl_qtn: ['Subtotal', 'المجموع الفرعي'],
  Delivery_Charge_in_placeorder: ['Delivery fee', 'رسوم التوصيل'],
  srvc_chrg_qtn: ['Service fee', 'رسوم الخدمة'],
  Basket_Total: ['Total', 'الإجمالي'],
  proceed_to_checkout: ['Proceed to checkout', 'متابعة إلى الدفع'],
};
