export const checkout = {
  checkout_pay_with: 'طريقة الدفع',
  checkout_hide_items: 'إخفاء',
  checkout_server_error: 'حدث خطأ في الخادم، يرجى المحاولة لاحقاً',
};
