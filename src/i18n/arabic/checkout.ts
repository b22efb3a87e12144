export const checkout = {
  checkout_hide_items: 'إخفاء',
  checkout_new_total: 'الإجمالي الجديد',
  checkout_new_total_about: 'أصبح إجمالي طلبك ###.',
  checkout_server_error: 'حدث خطأ في الخادم، يرجى المحاولة لاحقاً',
};
