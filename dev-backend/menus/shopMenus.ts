import {DAILY_MENUS} from './dailyMenus';
import {MARKET_MENUS} from './marketMenus';

/** Goods by kind of shop, in the form of the restaurants' dishes. */
export const SHOP_MENUS = {
  ...DAILY_MENUS,
  ...MARKET_MENUS,
  flowers: `
# Bouquets | باقات
💐 bouquet.e9d8bd.🌹.🌼.🌸 | 145 | Morning in the Garden | صباح في الحديقة | Roses, eucalyptus and ranunculus | ورد وأوكالبتوس وحوذان
🌹 bouquet.2b2d38.🌹 | 199 | Two Dozen Red Roses | 24 وردة حمراء | Long stems, in paper | سيقان طويلة ملفوفة بالورق
🌷 bouquet.f7e6ea.🌷 | 120 | Pink Tulips | توليب وردي | Fifteen stems | خمس عشرة ساقاً
🌻 bouquet.c99a62.🌻 | 95 | Sunflowers | دوار الشمس | Seven, they turn to the window | سبع زهرات تلتفت نحو النافذة
🌸 bouquet.c9b8ec.🌸 | 165 | Peony Cloud | سحابة الفاوانيا | Only for a few weeks | لأسابيع قليلة فقط
# Plants | نباتات
🪴 | 85 | Monstera in a Pot | مونستيرا في أصيص | 60 cm high | ارتفاعها 60 سم
🌵 | 35 | Small Cactus | صبار صغير | Forgives everything | يسامح على كل شيء
🌿 | 28 | Mint and Basil | نعناع وريحان | For the kitchen window | لنافذة المطبخ
# With it | مع الباقة
🍫 box.6b3a22.🍫 | 65 | Chocolate Box | علبة شوكولاتة | 16 pieces | 16 قطعة
🎈 | 25 | Balloon | بالون | With a text of yours | مع نص من اختيارك
🧸 | 59 | Teddy Bear | دبدوب | 30 cm | 30 سم
🕯️ | 79 | Scented Candle | شمعة معطرة | Oud and amber | عود وعنبر
# For an occasion | للمناسبات
💐 bouquet.f4b8c8.🌸.🌷.🌼 | 175 | Welcome, Little One | أهلاً بالصغير | Soft colours for a new baby | ألوان هادئة للمولود الجديد
💐 bouquet.1f5f5b.🌻.🌹.🌼 | 185 | Well Done | مبروك النجاح | For graduations and new jobs | للتخرج والوظيفة الجديدة
💐 bouquet.a9d6f0.🌼 | 110 | Get Well Soon | سلامتك | Daisies, without heavy scent | أقحوان بلا رائحة قوية
# Rare flowers | زهور نادرة
🪻 bouquet.efe3cf.🪻 | 155 | Blue Hyacinths | ياقوتية زرقاء | Twelve stems | اثنتا عشرة ساقاً
🌺 bouquet.3f7d45.🌺 | 210 | Island Evening | مساء الجزيرة | Hibiscus and palm leaves | كركديه وسعف
🪷 | 240 | Lotus in a Bowl | لوتس في وعاء | Opens each morning | تتفتح كل صباح
# Cakes | كيك
🎂 cake.f7c6d4.fffaf0.🌹 | 135 | Rose Cake | كيكة الورد | For eight people | لثمانية أشخاص
🍰 cake.5a3020.35190f.🍒 | 125 | Dark Chocolate Cake | كيكة الشوكولاتة الداكنة | For eight people | لثمانية أشخاص`,
  coffee: `
# Hot coffee | قهوة ساخنة
☕ cup.b9783c.fff4e0 | 14 | Flat White | فلات وايت | Double shot, silky milk | جرعتان مع حليب ناعم
☕ cup.3a1f10 | 12 | Americano | أمريكانو | Long and clear | طويلة وصافية
☕ cup.d6a56a.fff8ea | 16 | Spanish Latte | سبانش لاتيه | With condensed milk | مع حليب مكثف
🫖 cup.c98a4a.🌿 | 18 | Karak Tea | شاي كرك | Cardamom and saffron | هيل وزعفران
# Cold | مشروبات باردة
🧊 glass.4a2814 | 18 | Cold Brew | كولد برو | Steeped for 18 hours | منقوعة 18 ساعة
🧋 glass.8fbf5a.🍃 | 21 | Iced Matcha | ماتشا مثلجة | With oat milk | مع حليب الشوفان
🥤 glass.cf9a5c | 19 | Iced Caramel Latte | لاتيه الكراميل المثلج | Sea salt on top | مع رشة ملح البحر
# With it | مع القهوة
🥐 plate.🥐 | 11 | Almond Croissant | كرواسون اللوز | Baked twice | مخبوز مرتين
🍪 plate.🍪 | 9 | Tahini Cookie | كوكيز الطحينة | With dark chocolate | مع شوكولاتة داكنة
🥪 plate.🥪 | 24 | Halloumi Sandwich | ساندويتش حلوم | Pesto, tomato, ciabatta | بيستو وطماطم وخبز تشاباتا
🍰 cake.f6dfa4.c9852c.🫐 | 23 | Honey Cake | كيكة العسل | Nine thin layers | تسع طبقات رقيقة
# For home | للمنزل
🫘 bag.1f5f5b.🫘 | 62 | Ethiopian Beans | بن إثيوبي | 250 g, light roast | 250 غ بتحميص خفيف
☕ bag.b8451f.☕ | 48 | Arabic Coffee Blend | خلطة قهوة عربية | With cardamom, 250 g | بالهيل 250 غ`,
  star: `
# Made at home | صُنع في المنزل
🧁 plate.🧁 | 48 | Box of Cupcakes | علبة كب كيك | Six, each different | ست قطع مختلفة
🍯 jar.d98a14.🐝 | 85 | Sidr Honey | عسل السدر | 500 g, from the mountains | 500 غ من الجبال
🫙 jar.d9b81c.🍋 | 32 | Hot Lemon Pickle | مخلل الليمون الحار | 350 g | 350 غ
🍪 plate.🍪 | 39 | Date Maamoul | معمول التمر | Twelve pieces | اثنتا عشرة قطعة
🥧 plate.🥧 | 76 | Family Pie | فطيرة العائلة | Chicken and mushroom, for four | دجاج وفطر لأربعة أشخاص
🌶️ bag.b8451f.🌶️ | 24 | Grandmother's Spice Mix | بهارات الجدة | 200 g | 200 غ
# For guests | للضيافة
🍰 cake.f2c85a.fff6ea.🌼 | 120 | Saffron Milk Cake | كيكة الزعفران بالحليب | For ten people | لعشرة أشخاص
🍫 squares.4a2616.8a5530.🍫 | 54 | Brownie Tray | صينية براوني | Sixteen squares | ست عشرة قطعة
🥟 board.🥟.🥟.🥟 | 45 | Cheese Sambousek | سمبوسك جبن | Twenty pieces | عشرون قطعة
# For the shelf | للمؤونة
🍓 jar.b81f3a.🍓 | 28 | Strawberry and Rose Jam | مربى الفراولة والورد | 300 g | 300 غ
🫒 bottle.6b8a22.🫒 | 58 | First Press Olive Oil | زيت زيتون بكر | 500 ml | 500 مل
🌴 box.7a4526.🌴 | 66 | Stuffed Dates | تمر محشو | With almonds and orange peel | باللوز وقشر البرتقال`,
  charity: `
# Give | تبرّع
💧 | 10 | Water for a Day | ماء ليوم | For one family | لعائلة واحدة
🍱 | 25 | A Warm Meal | وجبة دافئة | Cooked and brought today | تُطهى وتُوصل اليوم
🎒 | 60 | A School Bag | حقيبة مدرسية | With books and pens | مع كتب وأقلام
🧥 | 90 | Winter Clothes | ملابس شتوية | For one child | لطفل واحد
# Health | صحة
💊 | 40 | Medicine for a Month | دواء لشهر | For one patient | لمريض واحد
👓 | 55 | A Pair of Glasses | نظارة طبية | With the eye test | مع فحص النظر
🦽 | 300 | A Wheelchair | كرسي متحرك | Fitted and delivered | مع التجهيز والتوصيل
🍼 | 35 | Milk for a Baby | حليب لرضيع | For two weeks | لأسبوعين
# Lasting gifts | صدقة جارية
🌴 | 50 | Plant a Palm | ازرع نخلة | Bears fruit for sixty years | تثمر ستين عاماً
🚰 | 200 | A Share in a Well | سهم في بئر | For a whole village | لقرية كاملة
📚 | 75 | A Shelf of Books | رف كتب | For a school library | لمكتبة مدرسة
🏠 | 500 | A Share in a Home | سهم في بيت | For a family without one | لأسرة بلا مأوى`,
  prime: `
# Tasting | قائمة التذوق
🍽️ board.🦪.🥩.🍤.🍮 | 260 | Evening in Five Courses | أمسية من خمسة أطباق | The chef decides, you enjoy | الشيف يختار وأنت تستمتع
🦞 plate.🦞 | 185 | Lobster with Saffron Butter | لوبستر بزبدة الزعفران | With charred leek | مع كراث مشوي
🥩 board.🥩.🧄.🌿 | 210 | Wagyu, 200 g | واغيو 200 غ | Smoked salt, bone marrow sauce | ملح مدخن وصلصة نخاع العظم
🍄 rice.ead7a4.🍄.🌿 | 96 | Wild Mushroom Risotto | ريزوتو الفطر البري | Aged parmesan | بارميزان معتّق
🍮 plate.🍮 | 58 | Date and Cardamom Soufflé | سوفليه التمر والهيل | Comes in its own warm box | يصل في علبته الدافئة
🍹 glass.c4203f.🍒 | 36 | Pomegranate Spritz | سبريتز الرمان | No alcohol, much character | بلا كحول وبطابع مميز
# To begin | للبداية
🦪 plate.🦪.🦪.🍋 | 120 | Six Oysters | ست محارات | On ice, with lemon | على الثلج مع الليمون
🥗 salad.4f8f3c.fffaf0.🍅.🌿 | 68 | Burrata and Tomato | بوراتا وطماطم | Basil oil, aged vinegar | زيت الريحان وخل معتّق
🍣 maki.d9304a.2b2d38 | 110 | Tuna and Caviar Roll | رول التونة والكافيار | Six pieces | ست قطع
🥣 bowl.ee8f2c.fff3d6.🌰 | 52 | Pumpkin Velouté | حساء اليقطين | Chestnut and brown butter | كستناء وزبدة محمّرة
# From the kitchen | من المطبخ
🍝 pasta.eed28a.🍄.🧀 | 135 | Truffle Tagliolini | تاليوليني بالكمأة | Made this morning | صُنعت هذا الصباح
🍖 rice.e8b84a.🍖.🌿 | 165 | Lamb Shank Ouzi | قوزي موزة الغنم | Eight hours in the oven | ثماني ساعات في الفرن
🍰 cake.4a2616.2b140c.🍒 | 62 | Grand Cru Chocolate | كيكة الشوكولاتة الفاخرة | With sour cherries | مع الكرز الحامض`,
} as const;
