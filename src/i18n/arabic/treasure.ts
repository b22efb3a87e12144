export const treasure = {
  treasure_deals_title: 'عروض الكنز',
  treasure_deals_line: 'كلما كبر طلبك زاد خصمك، قبل انتهاء الوقت.',
  treasure_time_left: 'الوقت المتبقي',
  treasure_make_small: 'تصغير',
  treasure_ended_title: 'انتهى وقت الكنز',
  treasure_ended_line: 'ترقّب الكنز التالي في الصفحة الرئيسية.',
  treasure_ended_cart:
    'ما زالت منتجاتك في السلة. راجع المبلغ عند إتمام الطلب، فقد لا يسري الخصم بعد الآن.',
};
