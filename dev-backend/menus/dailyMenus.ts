/** What a household needs every week. */
export const DAILY_MENUS = {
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
🥛 bottle.3b82d6.🐄 | 7 | Fresh Milk | حليب طازج | 1 l | 1 لتر
🥚 | 14 | Farm Eggs | بيض المزرعة | 15 pieces | 15 حبة
🧀 box.2f8f6b.🧀 | 19.5 | Halloumi | حلوم | 250 g | 250 غ
🧈 | 13.25 | Butter | زبدة | 200 g | 200 غ
🥣 jar.4a7fd0.🥛 | 6.25 | Greek Yoghurt | زبادي يوناني | 500 g | 500 غ
# Bakery | مخبوزات
🍞 | 6 | Sliced Bread | خبز توست | 600 g | 600 غ
🫓 | 3 | Arabic Bread | خبز عربي | 5 pieces | 5 أرغفة
🥐 | 11 | Croissants | كرواسون | 4 pieces | 4 قطع
# Meat and fish | لحوم وأسماك
🍗 | 26 | Whole Chicken | دجاجة كاملة | 1.1 kg | 1.1 كغ
🥩 | 42 | Beef Mince | لحم بقري مفروم | 500 g | 500 غ
🐟 | 58 | Salmon Fillet | فيليه سلمون | 400 g | 400 غ
# Drinks | مشروبات
💧 bottle.7cc4ee.💧 | 9 | Water, 6 bottles | ماء 6 عبوات | 6 x 1.5 l | 6 × 1.5 لتر
🧃 box.7ab83c.🍏 | 8.5 | Apple Juice | عصير تفاح | 1 l | 1 لتر
🥤 can.c1272d.🥤 | 15 | Cola, 6 cans | كولا 6 علب | 6 x 330 ml | 6 × 330 مل
☕ bag.5a3520.☕ | 32 | Ground Coffee | قهوة مطحونة | 250 g | 250 غ
🫖 box.b3261e.🫖 | 17.5 | Black Tea | شاي أسود | 100 bags | 100 كيس
# Snacks | وجبات خفيفة
🍫 | 7 | Milk Chocolate | شوكولاتة بالحليب | 100 g | 100 غ
🥜 bag.d98a2b.🥜 | 22 | Roasted Cashews | كاجو محمّص | 250 g | 250 غ
🍿 | 5.5 | Popcorn | فشار | 90 g | 90 غ
🍪 box.e0a83c.🍪 | 9.25 | Oat Biscuits | بسكويت الشوفان | 300 g | 300 غ
# Household | منزلية
🧻 | 24 | Kitchen Rolls | مناشف مطبخ | 6 rolls | 6 لفات
🧴 bottle.4cb85a.🍋 | 16 | Dish Soap | سائل غسيل الصحون | 1 l | 1 لتر
🧽 | 7.5 | Sponges | إسفنج | 5 pieces | 5 قطع
🫧 bottle.6d5ae0.🫧 | 39 | Laundry Liquid | سائل غسيل الملابس | 2 l | 2 لتر
# Rice, pasta and oil | أرز ومعكرونة وزيت
🍚 bag.1f6b4a.🍚 | 34 | Basmati Rice | أرز بسمتي | 5 kg | 5 كغ
🍝 box.1d4ea8.🍝 | 6.5 | Spaghetti | سباغيتي | 500 g | 500 غ
🫒 bottle.6b8a22.🫒 | 29 | Olive Oil | زيت زيتون | 750 ml | 750 مل
🌾 bag.d9b06a.🌾 | 8 | White Flour | طحين أبيض | 2 kg | 2 كغ
# Tins and jars | معلبات
🍅 can.d23a22.🍅 | 4.25 | Chopped Tomatoes | طماطم مقطعة | 400 g | 400 غ
🐟 can.1f7fb0.🐟 | 7.75 | Tuna in Oil | تونة بالزيت | 185 g | 185 غ
🫘 can.8a5530.🫘 | 3.5 | Fava Beans | فول | 400 g | 400 غ
🍓 jar.c4203f.🍓 | 11 | Strawberry Jam | مربى الفراولة | 370 g | 370 غ
# Frozen | مجمدات
🫛 bag.3c9a45.🫛 | 7 | Garden Peas | بازلاء | 450 g | 450 غ
🍨 jar.e87fa4.🍨 | 19 | Vanilla Ice Cream | آيس كريم الفانيليا | 1 l | 1 لتر
🍕 box.c8381f.🍕 | 17.5 | Frozen Pizza | بيتزا مجمدة | 380 g | 380 غ
🍟 bag.e8a51c.🍟 | 12 | Oven Fries | بطاطس للفرن | 1 kg | 1 كغ
# Breakfast | فطور
🥣 box.f08a1c.🥣 | 15 | Corn Flakes | رقائق الذرة | 500 g | 500 غ
🍯 jar.d98a14.🐝 | 27 | Blossom Honey | عسل الزهور | 500 g | 500 غ
🌴 box.7a4526.🌴 | 23 | Khalas Dates | تمر خلاص | 1 kg | 1 كغ
# Personal care | عناية شخصية
🪥 tube.1f9ad0.🦷 | 9.5 | Toothpaste | معجون أسنان | 100 ml | 100 مل
🧴 bottle.d9629a.🥥 | 18 | Coconut Shampoo | شامبو جوز الهند | 400 ml | 400 مل
🧼 | 4 | Hand Soap | صابون لليدين | 125 g | 125 غ`,
  pharmacy: `
# Pain and cold | الألم والزكام
💊 box.2563c9.💊 | 12 | Paracetamol 500 mg | باراسيتامول 500 ملغ | 24 tablets | 24 قرصاً
🤧 bottle.22a3b8.💨 | 18 | Nasal Spray | بخاخ للأنف | 20 ml | 20 مل
🍯 bag.e8a51c.🍯 | 21 | Honey Throat Lozenges | أقراص العسل للحلق | 24 pieces | 24 قرصاً
🌡️ | 45 | Digital Thermometer | ميزان حرارة رقمي | Result in 10 seconds | النتيجة في 10 ثوانٍ
# Vitamins | فيتامينات
🍊 can.f58a1f.🍊 | 38 | Vitamin C 1000 mg | فيتامين سي 1000 ملغ | 20 fizzy tablets | 20 قرصاً فواراً
☀️ jar.f2c022.☀️ | 52 | Vitamin D3 | فيتامين د3 | 60 capsules | 60 كبسولة
🐟 jar.1d6fb8.🐟 | 74 | Omega 3 | أوميغا 3 | 90 capsules | 90 كبسولة
# Skin | العناية بالبشرة
🧴 tube.f59e2b.☀️ | 66 | Sunscreen SPF 50 | واقي شمس 50 | 50 ml | 50 مل
🧼 bottle.6cc4b0.🫧 | 34 | Gentle Cleanser | غسول لطيف | 200 ml | 200 مل
💧 jar.8ab8ee.💧 | 58 | Hydrating Cream | كريم مرطب | 50 ml | 50 مل
# Baby | العناية بالطفل
🍼 | 42 | Anti-colic Bottle | رضّاعة ضد المغص | 260 ml | 260 مل
👶 bag.3ab0c4.👶 | 49 | Nappies, size 3 | حفاضات مقاس 3 | 52 pieces | 52 قطعة
🧸 box.f08fb0.🧸 | 24 | Baby Wipes | مناديل للأطفال | 3 packs | 3 عبوات
# First aid | إسعافات أولية
🩹 | 9.5 | Plasters | لاصقات جروح | 40 pieces | 40 قطعة
🧴 bottle.35a86b.🤲 | 14 | Hand Sanitiser | معقم يدين | 100 ml | 100 مل
🩹 tube.d23a3a.🩹 | 19 | Burn Gel | جل للحروق | 50 g | 50 غ
# Teeth | العناية بالأسنان
🪥 | 16 | Soft Toothbrush | فرشاة أسنان ناعمة | 2 pieces | قطعتان
🦷 tube.1f9ad0.🦷 | 22 | Sensitive Toothpaste | معجون للأسنان الحساسة | 75 ml | 75 مل
🌿 bottle.22b08a.🌿 | 24 | Mint Mouthwash | غسول فم بالنعناع | 500 ml | 500 مل
# Hair | العناية بالشعر
🧴 bottle.2b4a9a.❄️ | 37 | Dandruff Shampoo | شامبو ضد القشرة | 250 ml | 250 مل
🥥 jar.b9824a.🥥 | 44 | Repair Mask | قناع مرمم | 200 ml | 200 مل
🪮 | 12 | Wide Comb | مشط عريض | For curls | للشعر المجعد
# Digestion | الهضم
💊 box.d9629a.🔥 | 17 | Heartburn Tablets | أقراص للحموضة | 24 tablets | 24 قرصاً
🌼 box.d9b01c.🌼 | 15 | Camomile Tea | شاي البابونج | 20 bags | 20 كيساً
🦠 jar.6d5ae0.🛡️ | 68 | Probiotic | بروبيوتيك | 30 capsules | 30 كبسولة
# Devices | أجهزة طبية
🩺 box.37507a.🩺 | 169 | Blood Pressure Monitor | جهاز قياس الضغط | For the upper arm | لأعلى الذراع
👓 | 39 | Reading Glasses | نظارة قراءة | +1.5 | +1.5
😷 box.4ab0d9.😷 | 14 | Face Masks | كمامات | 50 pieces | 50 قطعة`,
} as const;
