import type {Texts} from './textTable';

/** The shopping lists, the grocery notepad and the search by photo. */
export const shoppingListTexts: Texts = {
  upload_an_image: ['Upload an image', 'رفع صورة'],
  please_select_the_source_of_the_image: [
    'Take a photo now, or choose one that you have',
    'التقط صورة الآن أو اختر واحدة من صورك',
  ],
  take_photo: ['Take a photo', 'التقاط صورة'],
  select_from_gallery: ['Select from gallery', 'اختيار من المعرض'],
  image_too_large: ['Image is too large', 'حجم الصورة كبير جداً'],
  no_items_detected: ['No items detected', 'لم نتعرّف على أي منتج'],
  permission_required: ['Permission Required', 'الإذن مطلوب'],
  settings: ['Settings', 'الإعدادات'],
  camera_permission_required: [
    'Camera permission is required to take photos.',
    'يلزم إذن الكاميرا لالتقاط الصور.',
  ],
  photo_library_permission_required: [
    'Photo library permission is required to select photos.',
    'يلزم إذن مكتبة الصور لاختيار الصور.',
  ],

  add_your_list: ['Add your list', 'أضف قائمتك'],
  shopping_list_place_holder: [
    'Type a product name and press Enter to add it. Just like in the notes app.',
    'اكتب اسم المنتج واضغط إدخال لإضافته، تماماً كما في تطبيق الملاحظات.',
  ],
  start_typing: ['Start Typing', 'ابدأ الكتابة'],
  find_products: ['Find Products', 'ابحث عن المنتجات'],
  pick_your_products: ['Pick your products', 'اختر منتجاتك'],

  new_shopping_list: ['New shopping list', 'قائمة تسوق جديدة'],
  shopping_list_description: [
    'Create a list, compare availability across stores, and get what you need',
    'أنشئ قائمة، وقارن التوفر بين المتاجر، واحصل على ما تحتاجه',
  ],
  shopping_list_description_no_save: [
    'Compare availability across stores, and get what you need',
    'قارن التوفر بين المتاجر، واحصل على ما تحتاجه',
  ],
  type: ['Type', 'كتابة'],
  photo: ['Photo', 'صورة'],
  voice: ['Voice', 'صوت'],
  reorder: ['Reorder', 'إعادة الطلب'],
  create_list: ['Create List', 'إنشاء قائمة'],
  my_lists: ['My lists', 'قوائمي'],
  no_shopping_list: [
    'You don’t have any shopping lists yet. \nStart by creating a new list to organize your shopping!',
    'ليست لديك قوائم تسوق بعد.\nابدأ بإنشاء قائمة جديدة لتنظيم مشترياتك!',
  ],
  items: ['Items', 'منتجات'],
  choose_your_vendor: ['Choose your vendor', 'اختر المتجر'],
  search_for_a_vendor: ['Search for a vendor', 'ابحث عن متجر'],
  no_vendors_found: ['No vendors found', 'لم نجد أي متجر'],

  product_name_eg_milk: ['Product name (e.g. Milk)', 'اسم المنتج (مثل: حليب)'],
  type_your_shopping_list_press_enter: [
    'Type your shopping list.\nPress Enter to add a new item.',
    'اكتب قائمة مشترياتك.\nاضغط إدخال لإضافة منتج جديد.',
  ],
  keyword_must_be_at_least_2_characters: [
    'Keyword must be at least 2 characters',
    'اكتب حرفين على الأقل',
  ],
  keyword_must_contain_only_letters: [
    'Keyword must contain only letters',
    'يجب أن تتكوّن الكلمة من حروف',
  ],
  add_to_basket: ['Add to basket', 'أضف إلى السلة'],
  save_shopping_list: ['Save shopping list', 'حفظ قائمة التسوق'],
  no_results_found: ['No results found', 'لا توجد نتائج'],
  no_products_found: [
    'Try checking your spelling or use another keyword',
    'تحقق من الإملاء أو جرّب كلمة أخرى',
  ],
  see_all: ['See all', 'عرض الكل'],

  edit_name: ['Edit name', 'تعديل الاسم'],
  edit_list: ['Edit list', 'تعديل القائمة'],
  share_list: ['Share List', 'مشاركة القائمة'],
  add_item_to_list: ['Add item to list', 'إضافة منتج إلى القائمة'],
  delete_list: ['Delete List', 'حذف القائمة'],
  similar_items: ['Similar Items', 'منتجات مشابهة'],
  product_replaced: ['Product Replaced', 'تم استبدال المنتج'],
};
