export const marketplace = {
  marketplace_title: 'السوق',
  marketplace_price: 'السعر',
  marketplace_min_price: 'أقل سعر',
  marketplace_max_price: 'أعلى سعر',
  marketplace_more_categories: 'المزيد من الفئات',
};
