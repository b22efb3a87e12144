/** Goods by kind of shop, in the form of the restaurants' dishes. */
export const SHOP_MENUS = {
  grocery: `
# Fruit | فواكه
🍌 | 6.5 | Bananas | موز | 1 kg | 1 كغ
🍎 | 9.75 | Red Apples | تفاح أحمر | 1 kg | 1 كغ
🍊 | 8 | Oranges | برتقال | 1 kg | 1 كغ
🍓 | 14.5 | Strawberries | فراولة | 250 g | 250 غ
🥭 | 18 | Mangoes | مانجو | 1 kg | 1 كغ
🍇 | 16.25 | Seedless Grapes | عنب بلا بذور | 500 g | 500 غ
🍉 | 21 | Watermelon | بطيخ | about 4 kg | حوالي 4 كغ
🥑 | 12 | Avocados | أفوكادو | 3 pieces | 3 حبات
# Vegetables | خضار
🍅 | 7.25 | Tomatoes | طماطم | 1 kg | 1 كغ
🥒 | 5.5 | Cucumbers | خيار | 1 kg | 1 كغ
🥕 | 4.75 | Carrots | جزر | 1 kg | 1 كغ
🥬 | 6 | Lettuce | خس | 1 piece | حبة واحدة
🥔 | 5 | Potatoes | بطاطس | 2 kg | 2 كغ
🧅 | 4.5 | Onions | بصل | 1 kg | 1 كغ
🫑 | 9.5 | Mixed Peppers | فلفل مشكل | 3 pieces | 3 حبات
🥦 | 8.75 | Broccoli | بروكلي | 1 piece | حبة واحدة
# Dairy and eggs | ألبان وبيض
🥛 | 7 | Fresh Milk | حليب طازج | 1 l | 1 لتر
🥚 | 14 | Farm Eggs | بيض المزرعة | 15 pieces | 15 حبة
🧀 | 19.5 | Halloumi | حلوم | 250 g | 250 غ
🧈 | 13.25 | Butter | زبدة | 200 g | 200 غ
🥣 | 6.25 | Greek Yoghurt | زبادي يوناني | 500 g | 500 غ
# Bakery | مخبوزات
🍞 | 6 | Sliced Bread | خبز توست | 600 g | 600 غ
🫓 | 3 | Arabic Bread | خبز عربي | 5 pieces | 5 أرغفة
🥐 | 11 | Croissants | كرواسون | 4 pieces | 4 قطع
# Meat and fish | لحوم وأسماك
🍗 | 26 | Whole Chicken | دجاجة كاملة | 1.1 kg | 1.1 كغ
🥩 | 42 | Beef Mince | لحم بقري مفروم | 500 g | 500 غ
🐟 | 58 | Salmon Fillet | فيليه سلمون | 400 g | 400 غ
# Drinks | مشروبات
💧 | 9 | Water, 6 bottles | ماء 6 عبوات | 6 x 1.5 l | 6 × 1.5 لتر
🧃 | 8.5 | Apple Juice | عصير تفاح | 1 l | 1 لتر
🥤 | 15 | Cola, 6 cans | كولا 6 علب | 6 x 330 ml | 6 × 330 مل
☕ | 32 | Ground Coffee | قهوة مطحونة | 250 g | 250 غ
🫖 | 17.5 | Black Tea | شاي أسود | 100 bags | 100 كيس
# Snacks | وجبات خفيفة
🍫 | 7 | Milk Chocolate | شوكولاتة بالحليب | 100 g | 100 غ
🥜 | 22 | Roasted Cashews | كاجو محمّص | 250 g | 250 غ
🍿 | 5.5 | Popcorn | فشار | 90 g | 90 غ
🍪 | 9.25 | Oat Biscuits | بسكويت الشوفان | 300 g | 300 غ
# Household | منزلية
🧻 | 24 | Kitchen Rolls | مناشف مطبخ | 6 rolls | 6 لفات
🧴 | 16 | Dish Soap | سائل غسيل الصحون | 1 l | 1 لتر
🧽 | 7.5 | Sponges | إسفنج | 5 pieces | 5 قطع
🫧 | 39 | Laundry Liquid | سائل غسيل الملابس | 2 l | 2 لتر`,
  pharmacy: `
# Pain and cold | الألم والزكام
💊 | 12 | Paracetamol 500 mg | باراسيتامول 500 ملغ | 24 tablets | 24 قرصاً
🤧 | 18 | Nasal Spray | بخاخ للأنف | 20 ml | 20 مل
🍯 | 21 | Honey Throat Lozenges | أقراص العسل للحلق | 24 pieces | 24 قرصاً
🌡️ | 45 | Digital Thermometer | ميزان حرارة رقمي | Result in 10 seconds | النتيجة في 10 ثوانٍ
# Vitamins | فيتامينات
🍊 | 38 | Vitamin C 1000 mg | فيتامين سي 1000 ملغ | 20 fizzy tablets | 20 قرصاً فواراً
☀️ | 52 | Vitamin D3 | فيتامين د3 | 60 capsules | 60 كبسولة
🐟 | 74 | Omega 3 | أوميغا 3 | 90 capsules | 90 كبسولة
# Skin | العناية بالبشرة
🧴 | 66 | Sunscreen SPF 50 | واقي شمس 50 | 50 ml | 50 مل
🧼 | 34 | Gentle Cleanser | غسول لطيف | 200 ml | 200 مل
💧 | 58 | Hydrating Cream | كريم مرطب | 50 ml | 50 مل
# Baby | العناية بالطفل
🍼 | 42 | Anti-colic Bottle | رضّاعة ضد المغص | 260 ml | 260 مل
👶 | 49 | Nappies, size 3 | حفاضات مقاس 3 | 52 pieces | 52 قطعة
🧸 | 24 | Baby Wipes | مناديل للأطفال | 3 packs | 3 عبوات
# First aid | إسعافات أولية
🩹 | 9.5 | Plasters | لاصقات جروح | 40 pieces | 40 قطعة
🧴 | 14 | Hand Sanitiser | معقم يدين | 100 ml | 100 مل`,
  flowers: `
# Bouquets | باقات
💐 | 145 | Morning in the Garden | صباح في الحديقة | Roses, eucalyptus and ranunculus | ورد وأوكالبتوس وحوذان
🌹 | 199 | Two Dozen Red Roses | 24 وردة حمراء | Long stems, in paper | سيقان طويلة ملفوفة بالورق
🌷 | 120 | Pink Tulips | توليب وردي | Fifteen stems | خمس عشرة ساقاً
🌻 | 95 | Sunflowers | دوار الشمس | Seven, they turn to the window | سبع زهرات تلتفت نحو النافذة
🌸 | 165 | Peony Cloud | سحابة الفاوانيا | Only for a few weeks | لأسابيع قليلة فقط
# Plants | نباتات
🪴 | 85 | Monstera in a Pot | مونستيرا في أصيص | 60 cm high | ارتفاعها 60 سم
🌵 | 35 | Small Cactus | صبار صغير | Forgives everything | يسامح على كل شيء
🌿 | 28 | Mint and Basil | نعناع وريحان | For the kitchen window | لنافذة المطبخ
# With it | مع الباقة
🍫 | 65 | Chocolate Box | علبة شوكولاتة | 16 pieces | 16 قطعة
🎈 | 25 | Balloon | بالون | With a text of yours | مع نص من اختيارك
🧸 | 59 | Teddy Bear | دبدوب | 30 cm | 30 سم
🕯️ | 79 | Scented Candle | شمعة معطرة | Oud and amber | عود وعنبر`,
  electronics: `
# Phones | هواتف
📱 | 2499 | Phone 12 Lite, 128 GB | هاتف 12 لايت 128 غيغا | 6.1 inch, two years of warranty | 6.1 بوصة وضمان سنتين
🔌 | 79 | Fast Charger 30 W | شاحن سريع 30 واط | With cable | مع السلك
🔋 | 119 | Power Bank | بطارية متنقلة | 10,000 mAh | 10,000 مللي أمبير
# Sound | صوتيات
🎧 | 349 | Wireless Headphones | سماعات لاسلكية | 40 hours of music | 40 ساعة من الموسيقى
🔊 | 229 | Beach Speaker | مكبر صوت للشاطئ | Sand and water do no harm | لا يؤذيه الرمل ولا الماء
# Home | المنزل
💻 | 3199 | Laptop 14 | حاسوب محمول 14 | 16 GB, 512 GB | 16 غيغا و512 غيغا
⌚ | 599 | Smart Watch | ساعة ذكية | Swims with you | تسبح معك
📷 | 449 | Instant Camera | كاميرا فورية | With ten films | مع عشرة أفلام
🎮 | 259 | Game Controller | يد تحكم للألعاب | Wireless | لاسلكية`,
  toys: `
# Games | ألعاب
🧩 | 59 | Puzzle, 1000 pieces | أحجية 1000 قطعة | The old harbour at dusk | المرفأ القديم عند الغروب
🎲 | 99 | Caravan, the Board Game | لعبة القافلة | 2 to 5 players, 45 minutes | 2 إلى 5 لاعبين، 45 دقيقة
🪁 | 45 | Kite | طائرة ورقية | Flies from the lightest breeze | تطير مع أخف نسيم
# For the little ones | للصغار
🧸 | 69 | Soft Bear | دب ناعم | 40 cm | 40 سم
🚂 | 139 | Wooden Train | قطار خشبي | 32 pieces | 32 قطعة
🎨 | 49 | Finger Paints | ألوان الأصابع | Six colours, wash off | ستة ألوان تُغسل بسهولة
🚲 | 389 | First Bicycle | دراجة أولى | From 3 years | من عمر 3 سنوات`,
  beauty: `
# Perfume | عطور
🌹 | 289 | Rose and Oud | ورد وعود | 50 ml | 50 مل
🌊 | 249 | Sea Salt | ملح البحر | 50 ml | 50 مل
# Make-up | مكياج
💄 | 89 | Matte Lipstick | أحمر شفاه مطفي | Twelve shades | اثنا عشر لوناً
💅 | 35 | Nail Colour | طلاء أظافر | Dries in a minute | يجف في دقيقة
🪞 | 119 | Make-up Mirror | مرآة مكياج | With light | مضيئة
# Care | عناية
🧴 | 75 | Argan Shampoo | شامبو الأرغان | 300 ml | 300 مل
🧖 | 49 | Clay Mask | قناع الطين | Ten uses | عشرة استخدامات`,
  books: `
# Books | كتب
📖 | 65 | The Pearl Diver's Daughter | ابنة الغواص | A novel, 320 pages | رواية، 320 صفحة
📗 | 89 | One Pot, Forty Dinners | قدر واحد وأربعون عشاء | Recipes for tired evenings | وصفات للأمسيات المتعبة
📘 | 49 | Stars over the Desert | نجوم فوق الصحراء | For children from 8 | للأطفال من 8 سنوات
# Paper | قرطاسية
📓 | 39 | Linen Notebook | دفتر كتان | 192 pages, dotted | 192 صفحة منقطة
🖊️ | 79 | Fountain Pen | قلم حبر سائل | With two cartridges | مع خرطوشتين
🎒 | 149 | School Bag | حقيبة مدرسية | Light, with three pockets | خفيفة بثلاثة جيوب`,
  home: `
# Kitchen | المطبخ
🍳 | 129 | Cast Iron Pan | مقلاة حديد | 26 cm, for life | 26 سم، مدى الحياة
☕ | 99 | Coffee Maker for Two | صانعة قهوة لاثنين | For the stove | للموقد
🔪 | 159 | Chef's Knife | سكين الطاهي | 20 cm | 20 سم
# Living | المعيشة
🛋️ | 79 | Linen Cushion | وسادة كتان | 50 x 50 cm | 50 × 50 سم
💡 | 189 | Reading Lamp | مصباح قراءة | Warm light | ضوء دافئ
🕯️ | 45 | Candles | شموع | Four, without scent | أربع شموع بلا رائحة
🧺 | 69 | Woven Basket | سلة منسوجة | Palm leaf, made nearby | من سعف النخيل، صناعة محلية`,
  sports: `
# Training | تدريب
👟 | 329 | Running Shoes | حذاء جري | 240 g, sizes 37 to 46 | 240 غ، مقاسات 37 إلى 46
🧘 | 99 | Yoga Mat | بساط يوغا | 6 mm | 6 مم
🏋️ | 149 | Dumbbells | أثقال يد | 2 x 5 kg | 2 × 5 كغ
# Games | ألعاب
⚽ | 89 | Football | كرة قدم | Size 5 | مقاس 5
🏸 | 119 | Badminton Set | طقم ريشة | Two rackets, three shuttles | مضربان وثلاث ريشات
🤿 | 139 | Snorkel and Mask | قناع وأنبوب غطس | Good for the bay | مناسب للخليج`,
  coffee: `
# Hot coffee | قهوة ساخنة
☕ | 14 | Flat White | فلات وايت | Double shot, silky milk | جرعتان مع حليب ناعم
☕ | 12 | Americano | أمريكانو | Long and clear | طويلة وصافية
☕ | 16 | Spanish Latte | سبانش لاتيه | With condensed milk | مع حليب مكثف
🫖 | 18 | Karak Tea | شاي كرك | Cardamom and saffron | هيل وزعفران
# Cold | مشروبات باردة
🧊 | 18 | Cold Brew | كولد برو | Steeped for 18 hours | منقوعة 18 ساعة
🧋 | 21 | Iced Matcha | ماتشا مثلجة | With oat milk | مع حليب الشوفان
🥤 | 19 | Iced Caramel Latte | لاتيه الكراميل المثلج | Sea salt on top | مع رشة ملح البحر
# With it | مع القهوة
🥐 | 11 | Almond Croissant | كرواسون اللوز | Baked twice | مخبوز مرتين
🍪 | 9 | Tahini Cookie | كوكيز الطحينة | With dark chocolate | مع شوكولاتة داكنة
🥪 | 24 | Halloumi Sandwich | ساندويتش حلوم | Pesto, tomato, ciabatta | بيستو وطماطم وخبز تشاباتا`,
  star: `
# Made at home | صُنع في المنزل
🧁 | 48 | Box of Cupcakes | علبة كب كيك | Six, each different | ست قطع مختلفة
🍯 | 85 | Sidr Honey | عسل السدر | 500 g, from the mountains | 500 غ من الجبال
🫙 | 32 | Hot Lemon Pickle | مخلل الليمون الحار | 350 g | 350 غ
🍪 | 39 | Date Maamoul | معمول التمر | Twelve pieces | اثنتا عشرة قطعة
🥧 | 76 | Family Pie | فطيرة العائلة | Chicken and mushroom, for four | دجاج وفطر لأربعة أشخاص
🌶️ | 24 | Grandmother's Spice Mix | بهارات الجدة | 200 g | 200 غ`,
  charity: `
# Give | تبرّع
💧 | 10 | Water for a Day | ماء ليوم | For one family | لعائلة واحدة
🍱 | 25 | A Warm Meal | وجبة دافئة | Cooked and brought today | تُطهى وتُوصل اليوم
🎒 | 60 | A School Bag | حقيبة مدرسية | With books and pens | مع كتب وأقلام
🧥 | 90 | Winter Clothes | ملابس شتوية | For one child | لطفل واحد`,
  prime: `
# Tasting | قائمة التذوق
🍽️ | 260 | Evening in Five Courses | أمسية من خمسة أطباق | The chef decides, you enjoy | الشيف يختار وأنت تستمتع
🦞 | 185 | Lobster with Saffron Butter | لوبستر بزبدة الزعفران | With charred leek | مع كراث مشوي
🥩 | 210 | Wagyu, 200 g | واغيو 200 غ | Smoked salt, bone marrow sauce | ملح مدخن وصلصة نخاع العظم
🍄 | 96 | Wild Mushroom Risotto | ريزوتو الفطر البري | Aged parmesan | بارميزان معتّق
🍮 | 58 | Date and Cardamom Soufflé | سوفليه التمر والهيل | Comes in its own warm box | يصل في علبته الدافئة
🍹 | 36 | Pomegranate Spritz | سبريتز الرمان | No alcohol, much character | بلا كحول وبطابع مميز`,
} as const;
