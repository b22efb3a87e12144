export const homeSections = {
  home_more_hint: 'اضغط لعرض كل الخدمات',
  home_tile_hint: 'اضغط لفتح {{name}}',
  home_all_services: 'كل الخدمات',
  reorder_unavailable:
    'عذراً، لم تعد منتجات هذا الطلب متوفرة. أضف منتجات جديدة إلى سلتك وتابع التسوق',
};
