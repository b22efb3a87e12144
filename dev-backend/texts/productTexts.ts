import type {Texts} from './textTable';

/** The product page, its options and its cards. */
export const productTexts: Texts = {
  Addons_Items: ['Add-ons', 'الإضافات الاختيارية'],
  Remove_Items: ['Leave out', 'بدون'],
  free_selection: ['free of charge', 'مجاناً'],
  of: ['of', 'من'],
  selected: ['Selected', 'مختار'],
  ok: ['OK', 'حسناً'],
  You_can_choose_maximum: ['You can choose a maximum of', 'يمكنك اختيار بحد أقصى'],
  sold_out: ['Sold out', 'نفدت الكمية'],
  Label_add: ['Add', 'أضف'],
  update: ['Update', 'تحديث'],
  Select_to_order: ['Select to order', 'اختر للطلب'],
  offer_limit_reached: ['Offer limit reached', 'وصلت إلى حد العرض'],
  product_out_of_stock: ['Out of stock', 'غير متوفر حالياً'],
  Label_price_on_selection: ['Price on Selection', 'السعر حسب الاختيار'],
  special_request: ['Special Request', 'طلب خاص'],
  ADD: ['Add', 'إضافة'],
  Texts_exceed_100_words: ['Please use no more than 100 words', 'النص يتجاوز 100 كلمة'],
  show_more: ['Show more', 'عرض المزيد'],
  show_less: ['Show less', 'عرض أقل'],
  Show_less_in_platfrom: ['Show less', 'عرض أقل'],
  Required_item_to_be_added: [
    'Please make the required choices first',
    'يرجى تحديد الخيارات المطلوبة أولاً',
  ],
  login_required: ['Please sign in', 'تسجيل الدخول مطلوب'],
  full_greetings_list: ['Greeting List', 'قائمة التهاني'],
  no_greeting_found: ['No greetings found', 'لا توجد تهانٍ'],
  min: ['min', 'دقيقة'],
};
