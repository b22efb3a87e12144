export const menu = {
  menu_loading: 'جارٍ تحميل القائمة',
  menu_nothing_found: 'لا توجد نتائج',
  menu_items_left: 'بقي [COUNT]',
  menu_search_in: 'ابحث في [VENDOR]',
  menu_search_clear: 'مسح البحث',
};
