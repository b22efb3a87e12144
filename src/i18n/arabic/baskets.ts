export const baskets = {
  basket_unknown_vendor: 'متجر غير معروف',
  basket_line_unavailable: 'غير متوفر',
  // It follows the number directly.
  offer_limit_unit: ' قطعة',
  hub_delete_baskets: 'هل تريد حذف السلال المحددة؟',
  hub_delete_basket: 'هل تريد حذف هذه السلة؟',
  hub_delete_message: 'لا يمكن التراجع عن ذلك.',
  hub_one_vendor_when_shipping:
    'عذراً، لا يمكننا تنفيذ طلب واحد من عدة متاجر. يرجى طلب المنتجات كلٌّ على حدة.',
  hub_all_unavailable: 'كل المنتجات في سلتك غير متوفرة. يرجى تحديث سلتك.',
  hub_takeaway: 'استلام',
  hub_takeaway_hint: 'تُطلب طلبات الاستلام على حدة. افتح السلة لإتمام الطلب.',
  hub_view_basket: 'عرض السلة',
  hub_add_more: 'أضف المزيد',
  hub_subtotal: 'المجموع الفرعي',
  hub_instant: 'فوري',
  hub_item: 'منتج',
  hub_delivery: 'توصيلة',
  hub_two_items: 'منتجان',
  hub_two_deliveries: 'توصيلتان',
  hub_one_item_missing: 'منتج واحد غير متوفر',
};
