import type {Texts} from './textTable';

/** Adding to the carts, and why a line cannot be ordered. */
export const basketTexts: Texts = {
  limit_reached: ['Limit Reached', 'بلغت الحد'],
  max: ['Max', 'بحد أقصى'],
  per_customer: ['per customer', 'لكل عميل'],
  the_stars: ['The Stars', 'النجوم'],
  Product_out_of_stock: ['Out of stock', 'نفدت الكمية'],
  vendor_closed: ['Vendor is closed', 'المتجر مغلق'],
  out_of_delivery_zone: ['Out of delivery zone', 'خارج نطاق التوصيل'],
  price_changed_significantly: ['Price changed significantly', 'تغيّر السعر بشكل كبير'],
  minimum_order_not_met: ['Minimum order not met', 'لم يكتمل الحد الأدنى للطلب'],
  product_not_available: ['Product no longer available', 'لم يعد المنتج متوفراً'],
  basket: ['Basket', 'السلة'],
  select_all: ['Select All', 'تحديد الكل'],
  checkout: ['Checkout', 'إتمام الطلب'],
  checkout_all: ['Checkout All', 'إتمام كل الطلبات'],
  deliveries: ['Deliveries', 'توصيلات'],
  products_list_title_in_placeorder: ['Items', 'منتجات'],
  unavailable: ['Unavailable', 'غير متوفر'],
  items_are_missing: ['items are missing', 'من المنتجات غير متوفرة'],
  view_items: ['View items', 'عرض المنتجات'],
  unavailable_items: ['Unavailable Items', 'منتجات غير متوفرة'],
  clear_all: ['Clear All', 'حذف الكل'],
  similar: ['Similar', 'بدائل'],
  similar_products: ['Similar Products', 'منتجات مشابهة'],
  no_similar_products: ['No similar products found', 'لا توجد منتجات مشابهة'],
  price_changed_title: ['Prices Changed', 'تغيّرت الأسعار'],
  price_changed_subtitle: [
    'The price of some items has been updated',
    'تم تحديث أسعار بعض المنتجات',
  ],
  too_many_baskets: ['Too many baskets', 'لديك سلال كثيرة'],
  too_many_baskets_description: [
    'Please delete one or more baskets before adding new ones.',
    'يرجى حذف سلة أو أكثر قبل إضافة سلة جديدة.',
  ],
};
