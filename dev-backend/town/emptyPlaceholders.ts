import type {Asked} from '@dev-backend/asked';
import {say, type Words} from '@dev-backend/words';

import type {Empty} from '@/records/common';

type Row = [emoji: string, title: Words, message: Words, primary?: Words, secondary?: Words];

const BACK: Words = ['Go back', 'رجوع'];
const ADD_ADDRESS: Words = ['Add an address', 'أضف عنواناً'];
const NO_RESULT: Words = ['Nothing found', 'لا توجد نتائج'];

const ROWS: Record<string, Row> = {
  default: [
    '🔍',
    ['Nothing here yet', 'لا شيء هنا بعد'],
    ['Try other filters or another address.', 'جرّب مرشحات أخرى أو عنواناً آخر.'],
  ],
  search_restaurants: [
    '🍽️',
    NO_RESULT,
    [
      'No dish or restaurant has this name. Try a shorter word or another address.',
      'لا يوجد طبق أو مطعم بهذا الاسم. جرّب كلمة أقصر أو عنواناً آخر.',
    ],
    BACK,
  ],
  search_market: [
    '🛍️',
    NO_RESULT,
    [
      'No shop sells this at the moment. Try another word or address.',
      'لا يبيع أي متجر هذا حالياً. جرّب كلمة أخرى أو عنواناً آخر.',
    ],
    BACK,
  ],
  search_flowers: [
    '💐',
    NO_RESULT,
    [
      'No bouquet has this name. Try a flower, a colour or another address.',
      'لا توجد باقة بهذا الاسم. جرّب اسم زهرة أو لوناً أو عنواناً آخر.',
    ],
    BACK,
  ],
  search_pharmacy: [
    '💊',
    NO_RESULT,
    [
      'No pharmacy has this at the moment. Try the brand name or another address.',
      'لا يتوفر هذا في أي صيدلية حالياً. جرّب اسم العلامة التجارية أو عنواناً آخر.',
    ],
    BACK,
  ],
  search_grocery: [
    '🥬',
    NO_RESULT,
    [
      'This is not on our shelves. Try another word or address.',
      'هذا المنتج غير متوفر لدينا. جرّب كلمة أخرى أو عنواناً آخر.',
    ],
    BACK,
  ],
  search_stars: [
    '⭐',
    NO_RESULT,
    [
      'No star sells this at the moment. Try another word or address.',
      'لا يبيع أي نجم هذا حالياً. جرّب كلمة أخرى أو عنواناً آخر.',
    ],
    BACK,
  ],
  search_all_categories: [
    '🔍',
    NO_RESULT,
    [
      'We found nothing by this name. Try another word or address.',
      'لم نجد شيئاً بهذا الاسم. جرّب كلمة أخرى أو عنواناً آخر.',
    ],
    BACK,
  ],
  current_orders: [
    '🛵',
    ['No orders yet', 'لا توجد طلبات بعد'],
    [
      'What you order appears here, and you can follow it to your door.',
      'يظهر هنا ما تطلبه، ويمكنك تتبعه حتى باب منزلك.',
    ],
    ['Start shopping', 'ابدأ التسوق'],
  ],
  hotel_booking: [
    '🏨',
    ['No stays yet', 'لا توجد حجوزات بعد'],
    ['Your hotel bookings will be kept here.', 'ستجد حجوزات فنادقك هنا.'],
  ],
  hotel_favourites: [
    '❤️',
    ['No favourite hotels yet', 'لا توجد فنادق مفضلة بعد'],
    ['Tap the heart of a hotel to find it again here.', 'اضغط على قلب الفندق لتجده هنا.'],
  ],
  boat_booking: [
    '⛵',
    ['No trips yet', 'لا توجد رحلات بعد'],
    ['Your boat trips will be kept here.', 'ستجد رحلاتك البحرية هنا.'],
    ['Find a boat', 'ابحث عن قارب'],
  ],
  voucher_list: [
    '🎟️',
    ['No vouchers', 'لا توجد قسائم'],
    ['Vouchers that you win or receive appear here.', 'تظهر هنا القسائم التي تربحها أو تصلك.'],
  ],
  filtered_products: [
    '📦',
    ['No products', 'لا توجد منتجات'],
    ['Nothing matches your choice.', 'لا شيء يطابق اختيارك.'],
  ],
  my_address: [
    '🏠',
    ['No saved addresses', 'لا توجد عناوين محفوظة'],
    [
      'Save your home or office once and order in two taps.',
      'احفظ عنوان منزلك أو مكتبك مرة واطلب بلمستين.',
    ],
    ADD_ADDRESS,
    BACK,
  ],
  other_address: [
    '📍',
    ['No other addresses', 'لا توجد عناوين أخرى'],
    ['Addresses of friends and family appear here.', 'تظهر هنا عناوين الأهل والأصدقاء.'],
    ADD_ADDRESS,
    BACK,
  ],
  basket: [
    '🧺',
    ['Your basket is empty', 'سلتك فارغة'],
    ['What you add waits here.', 'ما تضيفه ينتظرك هنا.'],
  ],
  favorite_vendors: [
    '❤️',
    ['No favourite shops yet', 'لا توجد متاجر مفضلة بعد'],
    [
      'Tap the heart of a shop you like to find it again here.',
      'اضغط على قلب المتجر الذي يعجبك لتجده هنا.',
    ],
    BACK,
  ],
  favorite_products: [
    '🧡',
    ['No favourite products yet', 'لا توجد منتجات مفضلة بعد'],
    [
      'Tap the heart of a product you like to find it again here.',
      'اضغط على قلب المنتج الذي يعجبك لتجده هنا.',
    ],
    BACK,
  ],
};

/** What each list shows when it has no entries. */
export function emptyPlaceholders(
  asked: Asked,
  draw: (emoji: string) => string,
): Record<string, Empty> {
  const rows = Object.entries(ROWS).map(([key, [emoji, title, message, primary, secondary]]) => {
    const empty: Empty = {
      image: draw(emoji),
      title: say(title, asked),
      message: say(message, asked),
      show_primary_btn: Boolean(primary),
      primary_btn_text: primary ? say(primary, asked) : '',
      show_secondary_btn: Boolean(secondary),
      secondary_btn_text: secondary ? say(secondary, asked) : '',
    };
    return [key, empty];
  });
  return Object.fromEntries(rows) as Record<string, Empty>;
}
