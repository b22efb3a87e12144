import type {Words} from '@dev-backend/words';

export type Brand = {symbol: string; name: Words};

/** By kind of shop: the symbol of its sign, its name, its Arabic name. ";" parts the shops. */
const NAMES = {
  burgers: `🔥 Smash District / سماش ديستركت; 🐂 Bull & Bun / بُل آند بن; 🚀 Rocket Diner / روكت داينر
    🧢 Uncle Faris / العم فارس; 🛣️ Route 974 / طريق 974; 🧀 Melt / ميلت; 🦬 Big Bison / بيغ بايسن; 🛹 Patty Lab / باتي لاب`,
  pizza: `🍅 Forno Rosso / فورنو روسو; 🛵 Little Napoli / نابولي الصغيرة; 🌋 Etna Pizzeria / بيتزا إتنا
    🌿 Basilico / بازيليكو; 🍕 Slice Society / نادي الشريحة; 👵 Nonna Lucia / نونا لوتشيا; 🪵 Oak & Dough / حطب وعجين
    🌙 Mezzaluna / ميتزالونا; 🫒 Trattoria Oliva / تراتوريا أوليفا`,
  grill: `🔥 Ember House / بيت الجمر; 🐏 Shepherd Grill / مشاوي الراعي; 🦅 Falcon Majlis / مجلس الصقر
    🍢 Skewer & Sumac / سيخ وسماق; 🐪 Caravan Kebab / كباب القافلة; ⛺ Bedouin Tent / خيمة البادية; 🏰 Aleppo Gate / باب حلب
    🥩 Butcher's Son / ابن اللحام; 🌄 Hadramout Mandi / مندي حضرموت`,
  shawarma: `🌯 Abu Samir / أبو سمير; 🧄 Toum / ثوم; 🌀 Laffa Street / شارع اللفة; 🗡️ Sultan's Spit / سيخ السلطان
    🦉 Midnight Wrap / لفة آخر الليل; 🫓 Saj Express / صاج إكسبرس; 🌶️ Shatta / شطة; 🎩 Al Moallem / المعلم; 🚏 Corner Shawarma / شاورما الزاوية`,
  mezze: `🌲 Cedar Terrace / شرفة الأرز; 🧿 Teta's Kitchen / مطبخ تيتا; 🫒 Olive Press / المعصرة
    🚪 Blue Door / الباب الأزرق; 🌼 Yasmin Al Sham / ياسمين الشام; 🍋 Dar Laymoun / دار الليمون; ⛲ The Courtyard / أرض الديار
    🧆 Falafel Yafa / فلافل يافا; 🏺 Jarra / جرّة`,
  sushi: `🎏 Koi / كوي; 🌸 Hanami Sushi / هانامي سوشي; 🗻 Fuji Table / مائدة فوجي; 🍣 Roll Call / رول كول
    🌊 Nami / نامي; 🦊 Kitsune / كيتسوني; ⛩️ Torii Gate / بوابة توري; 🐡 Maki Bay / خليج ماكي; 🎋 Bamboo Room / غرفة الخيزران`,
  curry: `🐘 Jaipur Palace / قصر جايبور; 🦚 Peacock / الطاووس; 🛺 Bombay Tiffin / بومباي تيفن; 🌶️ Mirchi / ميرتشي
    🐅 Royal Bengal / رويال بنغال; 🥥 Malabar Coast / ساحل مليبار; 🪔 Diya / ديا; 🍚 Dum Biryani Co. / دم برياني; 🪷 Lotus Tandoor / تنور اللوتس`,
  noodles: `🐉 Dragon Wok / ووك التنين; 🏮 Red Lantern / الفانوس الأحمر; 🥢 Slurp / سلرب; 🐒 Bangkok Alley / زقاق بانكوك
    🥟 Madame Bao / مدام باو; 🐈 Lucky Cat / القط المحظوظ; 🛶 Mekong / ميكونغ; 🫚 Ginger & Soy / زنجبيل وصويا; 🥡 Chop Chop / تشوب تشوب`,
  chicken: `🐓 Rooster's / روسترز; ⚡ Crunch Time / وقت القرمشة; 🐔 Farrouj Al Hay / فروج الحي; 🪽 Wing Squad / فرقة الأجنحة
    🍯 Hot Honey / هوت هني; 🐣 Cluck Club / كلك كلوب; 👑 Broast King / ملك البروست; 🪣 Golden Bucket / السطل الذهبي; 🌶️ Seoul Bird / سيول بيرد`,
  breakfast: `🌞 Sabah Al Khair / صباح الخير; 🍳 Yolk / يولك; 🐦 Early Bird / الطائر المبكر; 🫖 Rayouq / ريوق
    🥞 Stack House / ستاك هاوس; ⏰ Half Past Seven / السابعة والنصف; 🥑 Toast & Co. / توست آند كو; 🌻 Sunny Porch / الشرفة المشمسة; 🧇 Friday Brunch / فطور الجمعة`,
  seafood: `⚓ Old Anchor / المرساة القديمة; ⛵ Al Nokhatha / النوخذة; 🦀 Crab Shack / كوخ السلطعون; 🐟 Hammour / هامور
    🦪 Pearl Diver / الغواص; 🐙 Eight Arms / الأذرع الثمانية; 🎣 Today's Catch / صيد اليوم; 🐚 Sea Salt / ملح البحر; 🦐 Rubyan / روبيان`,
  salads: `🌱 Sprout / برعم; 🥬 Kale Yard / حقل الكيل; 🐇 Green Rabbit / الأرنب الأخضر; 💪 Fit Fuel / فِت فيول
    🥕 Roots / جذور; 🌺 Aloha Poke / ألوها بوكيه; ⚖️ Mizan / ميزان; 🍏 Harvest Bowl / وعاء الحصاد; 🍃 Light & Leafy / خفيف ومورق`,
  tacos: `🌵 El Cactus / إل كاكتوس; 🌮 Taco del Sur / تاكو ديل سور; 🪅 La Fiesta / لا فييستا; 🌽 Maíz / ماييز
    🦜 Casa Verde / كازا فيردي; 🫏 Burro Azul / بورو أزول; 🎸 Señor Salsa / سنيور سالسا; ☀️ Baja Sol / باها سول`,
  sweets: `🍯 Nablus Sweets / حلويات نابلس; 🍰 Sugar Cloud / سحابة السكر; 🍫 Cocoa Room / غرفة الكاكاو; 🍦 Booza / بوظة
    🍒 Cherry on Top / حبة الكرز; 🌹 Ward & Fustuq / ورد وفستق; 🍩 Glaze / غليز; 🐝 Luqaimat Bee / نحلة اللقيمات`,
  bakery: `🌾 Sunbula / سنبلة; 🥐 Petit Four Bleu / بوتي فور بلو; 🍞 Crust & Crumb / قشرة ولبّ; 🧱 Furn Al Day'a / فرن الضيعة
    🥨 The Knot / العقدة; 🧈 Butter Lane / درب الزبدة; 🌅 Dawn Bakers / خبازو الفجر; 🥯 Simsim / سمسم`,
  electronics: `⚡ Volt / فولت; 🎧 Sound & Pixel / صوت وبكسل; 🤖 Gadget Souq / سوق الأجهزة`,
  beauty: `🪞 Miraya / مرايا; 🌹 Dar Al Oud / دار العود; ✨ Glow Bar / غلو بار; 🦢 Swan Cosmetics / البجعة للتجميل`,
  toys: `🪁 Kite & Marble / طيارة وتيلة; 🦕 Dino Den / وكر الديناصور; 🎠 Carousel Toys / ألعاب الدوّارة; 🧸 Dabdoub / دبدوب`,
  home: `🪺 Nest / عُش; 🛋️ Majlis Living / مجلس للمفروشات; 🕯️ Linen & Clay / كتان وطين`,
  books: `🦉 Owl Books / مكتبة البومة; 🖋️ Hibr / حبر; 📚 Chapter One / الفصل الأول`,
  sports: `🐆 Sprint / سبرنت; 🏆 Champions' Corner / ركن الأبطال; 🏔️ Dune & Peak / كثيب وقمة`,
  flowers: `🌷 Tulip Lane / درب التوليب; 🌹 Jouri / جوري; 🐝 Bloom & Bee / زهرة ونحلة; 💐 Baqa / باقة; 🌸 Petal Post / بريد البتلات
    🪻 Khuzama / خزامى; 🦋 Wild Meadow / المرج البري; 🌻 Sunny Stems / سيقان مشمسة; 🪴 Green Corner / الركن الأخضر; 🎀 Ribbon / شريطة
    🌼 Full & Narjis / فل ونرجس; 🕊️ White Garden / الحديقة البيضاء; 🌺 Maison Hibiscus / دار الكركديه; 💧 Nada Flowers / زهور الندى; 🌿 Rayhan / ريحان`,
  pharmacy: `🌿 Shifa Pharmacy / صيدلية الشفاء; 💚 Wellspring / نبع العافية; 🌙 Night & Day Chemist / صيدلية ليل نهار; ⚗️ Al Razi Pharmacy / صيدلية الرازي
    🩺 Family Care / رعاية العائلة; 🍊 Vita Point / فيتا بوينت; ⚓ Harbour Chemist / صيدلية المرفأ; 💊 Dawa Express / دواء إكسبرس
    🌵 Aloe Pharmacy / صيدلية الصبار; 🫶 Balsam / بلسم; 🎓 Campus Pharmacy / صيدلية الجامعة; ☂️ Aman Health / أمان للصحة`,
  grocery: `🧺 Fresh Basket / السلة الطازجة; 🌴 Nakheel Market / أسواق النخيل; ⚡ Minute Mart / ماركت الدقيقة; 🚜 Farm Gate / باب المزرعة
    🛒 Al Baraka Hyper / هايبر البركة; 🍏 Organic Yard / الحوش العضوي; 🏠 Baqalat Al Freej / بقالة الفريج; 🍋 Daily Pantry / مؤونة اليوم`,
  star: `🧁 Layla's Oven / فرن ليلى; 🐝 Honey by Omar / عسل عمر; 🫙 Mariam's Jars / برطمانات مريم; 🥧 Yousef Bakes / مخبوزات يوسف
    🌶️ Umm Khalid Spices / بهارات أم خالد; 🍪 Two Sisters / الأختان; 🍓 Salma's Jam / مربى سلمى; 🌴 Karim's Dates / تمور كريم
    🎂 Cakes by Noor / كيك نور; 🥒 Pickled by Sami / مخللات سامي; 🍫 Reem Chocolatier / شوكولاتة ريم; 🍞 Adam's Loaf / رغيف آدم
    🫖 Dana's Tray / صينية دانة; 🧶 Grandma Huda / الجدة هدى; 🫒 Tariq's Grove / كرم طارق; 🍋 Lulwa's Pantry / مؤونة لولوة
    🥮 Bait Al Maamoul / بيت المعمول; 🌾 Hessa's Mill / رحى حصة; 🍬 Sweet Aisha / حلا عائشة; 🧺 From Fatima / من يد فاطمة
    🥜 Jassim Roasts / محمصة جاسم; 🪴 Rooftop Garden / حديقة السطح; 🧀 Mona's Dairy / ألبان منى; 🥄 Little Spoon / الملعقة الصغيرة`,
  charity: `🤲 Open Hands / الأيادي المفتوحة; 💧 Suqya Foundation / مؤسسة سقيا; 🎒 Every Child Learns / كل طفل يتعلم; 🌳 Ghiras Charity / غراس الخيرية`,
  prime: `🦪 Danat / دانات; 🕯️ Maison Ambre / ميزون أمبر; 🦞 The Claw / المخلب; 🌙 Qamar / قمر; 🗝️ Room Nine / الغرفة التاسعة; 🦢 Le Cygne / لو سين
    🔥 Char / جمر; 🪷 Saffron Hall / قاعة الزعفران; 🧭 Meridian / ميريديان; 🐎 Asayel / أصايل; 🍋 Amalfi Terrace / شرفة أمالفي; 💎 Zumurrud / زمرد
    🦌 Al Maha / المها; 🎻 Sonata / سوناتا; 🌊 Tide / مدّ; 🏛️ Olympia / أوليمبيا; 🪶 Plume / بلوم; ⭐ Suhail / سهيل; 🍄 Tartufo / تارتوفو; 🏮 Jade Pavilion / جناح اليشم
    🦩 Flamant / فلامان; 🌾 Bayader / بيادر; 🧂 Fleur de Sel / فلور دو سيل; 👑 Diwan / ديوان; 🐚 Nacre / صدف; 🌋 Basalt / بازلت; 🍐 Poire / بوار; 🦚 Shiraz Garden / حديقة شيراز
    🗼 Rive Gauche / ريف غوش; 🎋 Takumi / تاكومي; 🫒 Andalus / أندلس; 🌌 Thuraya / ثريا; 🥩 Prime Cut 44 / برايم كت 44; ⛵ Sambuk / سنبوك; 🌹 Rosa Nera / روزا نيرا
    🦁 Leone / ليوني; 🏺 Dilmun / دلمون; 🌿 Verveine / فيرفين; 🔭 The Observatory / المرصد; 🐦 Bulbul / بلبل; ❄️ Nordlys / نوردليس; 🍇 Dalia / دالية
    🎭 Teatro / تياترو; 🌅 Aseel / أصيل; 🐟 Azzurro / أزورو; 🪔 Haveli / هافيلي; 🌳 Sidra / سدرة; 🎩 Mayfair Room / صالة مايفير; 🍊 Naranj Court / فناء النارنج; 🦙 Altura / ألتورا
    🪞 Reflet / روفليه; 🏜️ Sarab / سراب; 🌰 Castagna / كاستانيا; 🕊️ Yamama / يمامة; ⚜️ Bosphorus Club / نادي البوسفور; 🍯 Miel / مييل; 🌬️ Shamal / شمال
    🐉 Imperial Ming / إمبريال مينغ; 🪨 Onyx / أونيكس; 🖋️ Chef's Signature / توقيع الشيف`,
  coffee: `🫘 Bunn Roasters / محمصة بُن; 🐐 Dancing Goat / الماعز الراقص; ☕ Finjan / فنجان; 🌙 Slow Pour / صبّة هادئة
    🫖 Karak Station / محطة الكرك; 🐦 Hudhud Coffee / قهوة الهدهد; ⛰️ Altitude 1800 / ارتفاع 1800; 🚲 Third Lane / المسار الثالث`,
  rations: `🌾 Tamween / تموين`,
};

export type Trade = keyof typeof NAMES;

export function brandsOf(trade: Trade): Brand[] {
  return NAMES[trade].split(/[;\n]/).map(entry => {
    const [, symbol = '', english = '', arabic = ''] = /(\S+) (.+) \/ (.+)/.exec(entry) ?? [];
    return {symbol, name: [english, arabic]};
  });
}

/** Neighbours are of consecutive trades, or follow each other in one: both get another look. */
const SIGNS = new Map(
  (Object.keys(NAMES) as Trade[]).flatMap((trade, index) =>
    brandsOf(trade).map(
      ({name, symbol}, turn) => [name[0], {symbol, look: index + turn * 7}] as const,
    ),
  ),
);

export const signOf = (englishName: string) => SIGNS.get(englishName);
