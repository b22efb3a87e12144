/** Landings, vendor cards and product tiles. */
export const platform = {
  vendor_card_busy: 'مشغول',
  vendor_card_free_delivery: 'مجاني',
  vendor_card_pick_up: 'استلام',
  vendor_card_favourite: 'المفضلة',
  vendor_card_prime: 'برايم',
  treasure_login_title: 'عروض كنز مذهلة!',
  treasure_login_description: 'سجّل الدخول أولاً للاستفادة من العروض',
  tile_sold_out: 'نفدت الكمية',
  tile_price_on_selection: 'السعر حسب الاختيار',
  tile_one_more: 'زيادة الكمية',
  tile_one_less: 'إنقاص الكمية',
  tile_remove: 'إزالة',
  shopping_list_banner: 'اكتب قائمة تسوّق',
};
