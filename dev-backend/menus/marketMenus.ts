/** Goods of the market's shops. */
export const MARKET_MENUS = {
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
🎮 | 259 | Game Controller | يد تحكم للألعاب | Wireless | لاسلكية
# Computers | حواسيب
⌨️ | 189 | Quiet Keyboard | لوحة مفاتيح هادئة | Arabic and English keys | أحرف عربية وإنجليزية
🖱️ | 89 | Wireless Mouse | فأرة لاسلكية | A year on one battery | سنة ببطارية واحدة
🖥️ | 899 | Monitor 27 | شاشة 27 | 4K, adjustable height | 4K بارتفاع قابل للتعديل
🖨️ | 429 | Home Printer | طابعة منزلية | Prints from the phone | تطبع من الهاتف
# Fun | ترفيه
📺 | 1799 | Television 55 | تلفاز 55 | With wall mount | مع حامل جداري
🎤 | 149 | Karaoke Microphone | ميكروفون كاريوكي | With its own speaker | بمكبر صوت مدمج
🕹️ | 199 | Arcade Stick | عصا ألعاب | 200 games inside | بداخلها 200 لعبة`,
  toys: `
# Games | ألعاب
🧩 | 59 | Puzzle, 1000 pieces | أحجية 1000 قطعة | The old harbour at dusk | المرفأ القديم عند الغروب
🎲 | 99 | Caravan, the Board Game | لعبة القافلة | 2 to 5 players, 45 minutes | 2 إلى 5 لاعبين، 45 دقيقة
🪁 | 45 | Kite | طائرة ورقية | Flies from the lightest breeze | تطير مع أخف نسيم
# For the little ones | للصغار
🧸 | 69 | Soft Bear | دب ناعم | 40 cm | 40 سم
🚂 | 139 | Wooden Train | قطار خشبي | 32 pieces | 32 قطعة
🎨 | 49 | Finger Paints | ألوان الأصابع | Six colours, wash off | ستة ألوان تُغسل بسهولة
🚲 | 389 | First Bicycle | دراجة أولى | From 3 years | من عمر 3 سنوات
# On wheels and wings | عجلات وأجنحة
🏎️ | 129 | Remote Racer | سيارة سباق بالتحكم | 25 km/h | 25 كم/س
🛴 | 219 | Folding Scooter | سكوتر قابل للطي | From 5 years | من عمر 5 سنوات
🚀 | 79 | Water Rocket | صاروخ مائي | Flies 30 m high | يرتفع 30 متراً
# Discover | اكتشف
🔭 | 249 | First Telescope | تلسكوبي الأول | See the moon's craters | شاهد فوهات القمر
🦖 | 55 | Roaring Dinosaur | ديناصور يزأر | 30 cm | 30 سم
🤖 | 199 | Coding Robot | روبوت البرمجة | From 7 years | من عمر 7 سنوات
🥁 | 89 | Little Drum | طبل صغير | Sorry, neighbours | عذراً يا جيران`,
  beauty: `
# Perfume | عطور
🌹 flask.b0305a.🌹 | 289 | Rose and Oud | ورد وعود | 50 ml | 50 مل
🌊 flask.4aa8cc.🌊 | 249 | Sea Salt | ملح البحر | 50 ml | 50 مل
🪵 flask.8a5018.🪵 | 349 | Amber Night | ليل العنبر | 75 ml | 75 مل
🌼 flask.e8b83c.🌼 | 199 | White Jasmine | ياسمين أبيض | 50 ml | 50 مل
# Make-up | مكياج
💄 | 89 | Matte Lipstick | أحمر شفاه مطفي | Twelve shades | اثنا عشر لوناً
💅 | 35 | Nail Colour | طلاء أظافر | Dries in a minute | يجف في دقيقة
🪞 | 119 | Make-up Mirror | مرآة مكياج | With light | مضيئة
# Care | عناية
🧴 bottle.c98a2c.🌰 | 75 | Argan Shampoo | شامبو الأرغان | 300 ml | 300 مل
🧖 jar.8aa88a.🌿 | 49 | Clay Mask | قناع الطين | Ten uses | عشرة استخدامات
🧴 tube.e87fa4.🌸 | 39 | Hand Cream | كريم لليدين | 75 ml | 75 مل
# Style | أناقة
🕶️ | 159 | Sunglasses | نظارة شمسية | Polarised | مستقطبة
👛 | 69 | Make-up Pouch | حقيبة مكياج | Wipes clean | سهلة التنظيف
🎀 | 29 | Silk Hair Bow | ربطة شعر حريرية | Hand sewn | مخيطة يدوياً`,
  books: `
# Books | كتب
📖 | 65 | The Pearl Diver's Daughter | ابنة الغواص | A novel, 320 pages | رواية، 320 صفحة
📗 | 89 | One Pot, Forty Dinners | قدر واحد وأربعون عشاء | Recipes for tired evenings | وصفات للأمسيات المتعبة
📘 | 49 | Stars over the Desert | نجوم فوق الصحراء | For children from 8 | للأطفال من 8 سنوات
📕 | 72 | A History of the Harbour | تاريخ المرفأ | With 90 photographs | مع 90 صورة
📙 | 45 | Poems for the Road | قصائد للطريق | In both languages | باللغتين
# Paper | قرطاسية
📓 | 39 | Linen Notebook | دفتر كتان | 192 pages, dotted | 192 صفحة منقطة
🖊️ | 79 | Fountain Pen | قلم حبر سائل | With two cartridges | مع خرطوشتين
🎒 | 149 | School Bag | حقيبة مدرسية | Light, with three pockets | خفيفة بثلاثة جيوب
# Art and desk | فنون ومكتب
🎨 | 95 | Watercolour Set | طقم ألوان مائية | 24 colours | 24 لوناً
🖍️ | 19 | Wax Crayons | ألوان شمعية | 12 pieces | 12 قطعة
📐 | 25 | Geometry Set | طقم هندسة | In a tin | في علبة معدنية
🌍 | 139 | Desk Globe | كرة أرضية | Lights up | مضيئة`,
  home: `
# Kitchen | المطبخ
🍳 | 129 | Cast Iron Pan | مقلاة حديد | 26 cm, for life | 26 سم، مدى الحياة
☕ | 99 | Coffee Maker for Two | صانعة قهوة لاثنين | For the stove | للموقد
🔪 | 159 | Chef's Knife | سكين الطاهي | 20 cm | 20 سم
🫖 | 119 | Glazed Teapot | إبريق شاي خزفي | 1.2 l | 1.2 لتر
🍽️ | 179 | Dinner Set | طقم سفرة | For six | لستة أشخاص
🫕 | 149 | Chocolate Fondue Set | طقم فوندو شوكولاتة | With six forks | مع ست شوك
# Living | المعيشة
🛋️ bag.d9b99b.🌾 | 79 | Linen Cushion | وسادة كتان | 50 x 50 cm | 50 × 50 سم
💡 | 189 | Reading Lamp | مصباح قراءة | Warm light | ضوء دافئ
🕯️ | 45 | Candles | شموع | Four, without scent | أربع شموع بلا رائحة
🧺 | 69 | Woven Basket | سلة منسوجة | Palm leaf, made nearby | من سعف النخيل، صناعة محلية
# Decoration | ديكور
🏺 | 139 | Clay Vase | مزهرية فخار | 40 cm | 40 سم
🖼️ | 99 | Framed Print | لوحة بإطار | 50 x 70 cm | 50 × 70 سم
🕰️ | 159 | Mantel Clock | ساعة رف | Walnut | من خشب الجوز
🪑 | 289 | Oak Chair | كرسي بلوط | Comes assembled | يصل مركّباً`,
  sports: `
# Training | تدريب
👟 | 329 | Running Shoes | حذاء جري | 240 g, sizes 37 to 46 | 240 غ، مقاسات 37 إلى 46
🧘 box.7c5ad0.🧘 | 99 | Yoga Mat | بساط يوغا | 6 mm | 6 مم
🏋️ box.37414f.🏋️ | 149 | Dumbbells | أثقال يد | 2 x 5 kg | 2 × 5 كغ
# Games | ألعاب
⚽ | 89 | Football | كرة قدم | Size 5 | مقاس 5
🏸 | 119 | Badminton Set | طقم ريشة | Two rackets, three shuttles | مضربان وثلاث ريشات
🤿 | 139 | Snorkel and Mask | قناع وأنبوب غطس | Good for the bay | مناسب للخليج
🏀 | 99 | Basketball | كرة سلة | Size 7 | مقاس 7
🎾 | 29 | Padel Balls | كرات بادل | 3 pieces | 3 كرات
🏓 | 79 | Table Tennis Set | طقم تنس طاولة | Two bats and a net | مضربان وشبكة
# Outdoors | رحلات
⛺ | 449 | Desert Tent | خيمة بر | For four, up in two minutes | لأربعة وتُنصب في دقيقتين
🔦 | 59 | Torch | مصباح يدوي | Rechargeable | قابل للشحن
🎣 | 189 | Fishing Rod | صنارة صيد | 2.7 m, with reel | 2.7 م مع بكرة
🧢 | 49 | Running Cap | قبعة جري | Dries quickly | سريعة الجفاف`,
} as const;
