import type {Texts} from './textTable';

/** Adding to the carts, and why a line cannot be ordered. */
export const basketTexts: Texts = {
  limit_reached: ['Limit Reached', 'وصلت إلى الحد الأقصى'],
  max: ['Max', 'بحد أقصى'],
  per_customer: ['per customer', 'لكل عميل'],
  the_stars: ['The Ridir', 'النجوم'],
  Product_out_of_stock: ['Out of stock', 'نفدت الكمية'],
  vendor_closed: ['Vendor is closed', 'المتجر مغلق'],
  out_of_delivery_zone: ['Out of delivery zone', 'خارج نطاق التوصيل'],
  price_changed_significantly: ['Price changed significantly', 'تغيّر السعر بشكل كبير'],
  minimum_order_not_met: ['Minimum order not met', 'لم يكتمل الحد الأدنى للطلب'],
  product_not_available: ['Product no longer available', 'لم يعد المنتج متوفراً'],
};
