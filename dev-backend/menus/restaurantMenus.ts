/** Dishes by kind of kitchen: emoji, price, name, Arabic name, description, Arabic description. */
export const RESTAURANT_MENUS = {
  burgers: `
# Burgers | برجر
🍔 | 34 | Double Smash | دبل سماش | Two thin patties with crisp edges, cheddar, pickles and our sauce | قطعتا لحم رقيقتان بأطراف مقرمشة مع شيدر ومخلل وصلصتنا
🍔 | 29 | Classic Cheese | برجر الجبن الكلاسيكي | Beef, melted cheddar, lettuce and tomato in a potato bun | لحم بقري وشيدر ذائب وخس وطماطم في خبز البطاطس
🍔 | 38 | Truffle Mushroom | برجر الفطر بالكمأة | Roasted mushrooms, Swiss cheese and truffle mayonnaise | فطر محمّص وجبن سويسري ومايونيز بالكمأة
🍔 | 31 | Spicy Jalapeño | برجر الهالبينو الحار | Pepper cheese, fresh jalapeño and a sauce that bites | جبن بالفلفل وهالبينو طازج وصلصة حارة
🥬 | 28 | Garden Burger | برجر نباتي | Chickpeas and beetroot, avocado, rocket | حمص وشمندر مع أفوكادو وجرجير
🍗 | 30 | Crispy Chicken Burger | برجر الدجاج المقرمش | Buttermilk chicken, slaw and honey mustard | دجاج متبل باللبن مع سلطة ملفوف وخردل بالعسل
# Boxes | وجبات مشتركة
🍱 | 119 | Box for Four | وجبة لأربعة | Four burgers, two large fries and four drinks | أربعة برجر وبطاطس كبيرة عدد 2 وأربعة مشروبات`,
  pizza: `
# Pizza | بيتزا
🍕 | 36 | Margherita | مارغريتا | Tomato, fresh mozzarella and basil | طماطم وموزاريلا طازجة وريحان
🍕 | 44 | Four Cheeses | بيتزا الأجبان الأربعة | Mozzarella, blue cheese, parmesan and goat cheese | موزاريلا وجبن أزرق وبارميزان وجبن ماعز
🍕 | 46 | Beef Pepperoni | ببروني بقري | Thin slices that curl and crisp in the oven | شرائح رقيقة تتقرمش في الفرن
🍕 | 42 | Garden Pizza | بيتزا الخضار | Peppers, olives, artichoke and red onion | فلفل وزيتون وخرشوف وبصل أحمر
🍕 | 49 | Chicken and Pesto | دجاج وبيستو | Grilled chicken, basil pesto and cherry tomatoes | دجاج مشوي وبيستو الريحان وطماطم كرزية
🫓 | 18 | Garlic Bread | خبز بالثوم | Straight from the stone oven | من الفرن الحجري مباشرة
# Pasta | باستا
🍝 | 39 | Spaghetti Arrabbiata | سباغيتي أرابياتا | Tomato, garlic and dried chilli | طماطم وثوم وفلفل مجفف
🍝 | 45 | Creamy Mushroom Penne | بيني بالفطر والكريمة | Three kinds of mushroom, a little thyme | ثلاثة أنواع من الفطر مع قليل من الزعتر`,
  grill: `
# From the charcoal | من على الفحم
🍢 | 48 | Mixed Grill | مشاوي مشكلة | Lamb, chicken and kofta with grilled vegetables | لحم ودجاج وكفتة مع خضار مشوية
🍖 | 54 | Lamb Chops | ريش غنم | Marinated overnight, pink inside | متبلة ليلة كاملة ووردية من الداخل
🍗 | 36 | Half Chicken | نصف دجاجة | Lemon, garlic and sumac | ليمون وثوم وسماق
🍢 | 39 | Shish Tawook | شيش طاووق | Tender chicken cubes with garlic cream | مكعبات دجاج طرية مع كريمة الثوم
🥩 | 72 | Rib Eye, 250 g | ريب آي 250 غ | Rested, sliced, with herb butter | مقطع مع زبدة الأعشاب
# Rice | أرز
🍚 | 44 | Chicken Machboos | مجبوس دجاج | Rice with dried lime, cardamom and crisp onions | أرز بالليمون الأسود والهيل والبصل المقرمش
🍚 | 58 | Lamb Mandi | مندي لحم | Slow-cooked shoulder on fragrant rice | كتف مطهو ببطء على أرز عطري`,
  shawarma: `
# Wraps | لفائف
🌯 | 14 | Chicken Shawarma | شاورما دجاج | Garlic cream and pickles in thin bread | كريمة الثوم ومخلل في خبز رقيق
🌯 | 16 | Beef Shawarma | شاورما لحم | Tahini, parsley and sumac onions | طحينة وبقدونس وبصل بالسماق
🌯 | 22 | Double Wrap | لفة دبل | For those who skipped lunch | لمن فاته الغداء
🧆 | 12 | Falafel Wrap | لفة فلافل | Crisp outside, green inside | مقرمشة من الخارج وخضراء من الداخل
# Plates | صحون
🥙 | 32 | Arabic Shawarma Plate | صحن شاورما عربي | Cut wraps, fries, garlic cream and salad | لفائف مقطعة مع بطاطس وكريمة الثوم وسلطة
🥙 | 34 | Mixed Plate | صحن مشكل | Chicken and beef with hummus | دجاج ولحم مع حمص`,
  mezze: `
# Cold mezze | مقبلات باردة
🫘 | 18 | Hummus | حمص | Warm chickpeas, tahini and good olive oil | حمص دافئ وطحينة وزيت زيتون جيد
🍆 | 19 | Moutabal | متبل | Charred aubergine with tahini | باذنجان مشوي مع طحينة
🥗 | 21 | Fattoush | فتوش | Crisp bread, purslane and pomegranate | خبز مقرمش وبقلة ورمان
🌿 | 20 | Tabbouleh | تبولة | Mostly parsley, as it should be | بقدونس كثير كما يجب
# Hot mezze | مقبلات ساخنة
🧆 | 17 | Falafel, 8 pieces | فلافل 8 قطع | With tarator and pickles | مع طراطور ومخلل
🥟 | 22 | Lamb Sambousek | سمبوسك لحم | Small pies with pine nuts | فطائر صغيرة بالصنوبر
🧀 | 26 | Grilled Halloumi | حلوم مشوي | With honey and thyme | مع العسل والزعتر
# Mains | أطباق رئيسية
🍖 | 52 | Kofta in Tomato | كفتة بالطماطم | From the oven, with vermicelli rice | من الفرن مع أرز بالشعيرية`,
  sushi: `
# Rolls | رول
🍣 | 42 | Salmon Avocado Roll | رول السلمون والأفوكادو | Eight pieces, toasted sesame | ثماني قطع مع سمسم محمّص
🍣 | 46 | Crunchy Prawn Roll | رول الروبيان المقرمش | Tempura prawn, spicy mayonnaise | روبيان تمبورا ومايونيز حار
🍣 | 49 | Dragon Roll | رول التنين | Eel, cucumber and thin avocado scales | أنقليس وخيار وشرائح أفوكادو رقيقة
🥒 | 26 | Cucumber Maki | ماكي الخيار | Simple and cold | بسيط وبارد
# Boxes | صناديق
🍱 | 68 | Bento Box | بينتو | Six rolls, teriyaki chicken, rice and salad | ست قطع رول ودجاج ترياكي وأرز وسلطة
🍱 | 139 | Evening for Two | أمسية لاثنين | Thirty pieces and two miso soups | ثلاثون قطعة وحساءا ميسو
# Hot | أطباق ساخنة
🍜 | 44 | Chicken Ramen | رامن الدجاج | Twelve-hour broth, soft egg | مرق مطهو 12 ساعة مع بيضة طرية
🥟 | 29 | Gyoza, 6 pieces | غيوزا 6 قطع | Steamed, then crisped | مطهوة بالبخار ثم مقرمشة`,
  curry: `
# Curries | كاري
🍛 | 38 | Butter Chicken | دجاج بالزبدة | Tomato, cream and fenugreek | طماطم وكريمة وحلبة
🍛 | 45 | Lamb Rogan Josh | روغان جوش لحم | Kashmiri chilli, slow heat | فلفل كشميري وطهو بطيء
🍛 | 31 | Dal Makhani | دال ماخاني | Black lentils, cooked all night | عدس أسود مطهو طوال الليل
🧀 | 34 | Palak Paneer | بالاك بانير | Fresh cheese in spinach | جبن طازج في السبانخ
# Rice and bread | أرز وخبز
🍚 | 42 | Chicken Biryani | برياني دجاج | Sealed pot, saffron and mint | قدر مغلق وزعفران ونعناع
🫓 | 7 | Garlic Naan | نان بالثوم | From the tandoor | من التنور
🥟 | 16 | Vegetable Samosa | سمبوسة خضار | Three pieces with tamarind | ثلاث قطع مع التمر الهندي`,
  noodles: `
# Noodles | نودلز
🍜 | 34 | Hand-pulled Beef Noodles | نودلز لحم مسحوبة باليد | Clear broth, radish and coriander | مرق صافٍ وفجل وكزبرة
🍜 | 36 | Pad Thai | باد تاي | Prawns, tamarind and peanuts | روبيان وتمر هندي وفول سوداني
🥡 | 29 | Wok Vegetables | خضار الووك | Still crisp, with ginger | مقرمشة مع الزنجبيل
🥡 | 37 | Orange Chicken | دجاج بالبرتقال | Sticky, with real peel | لزج مع قشر برتقال حقيقي
# Small plates | أطباق صغيرة
🥟 | 26 | Steamed Dumplings | زلابية بالبخار | Chicken and chive, eight pieces | دجاج وثوم معمر، ثماني قطع
🍤 | 32 | Salt and Pepper Prawns | روبيان بالملح والفلفل | Fried with garlic and chilli | مقلي مع الثوم والفلفل`,
  tacos: `
# Tacos | تاكو
🌮 | 27 | Chicken Tacos | تاكو الدجاج | Three, with pineapple and coriander | ثلاث قطع مع أناناس وكزبرة
🌮 | 32 | Beef Birria Tacos | تاكو بيريا | Dip them in the broth | اغمسها في المرق
🌯 | 36 | Burrito | بوريتو | Rice, beans, beef and avocado | أرز وفاصوليا ولحم وأفوكادو
🥑 | 19 | Guacamole and Chips | غواكامولي ورقائق | Mashed when you order | يُهرس عند الطلب
🫔 | 24 | Cheese Quesadilla | كيساديا الجبن | With salsa verde | مع صلصة خضراء`,
  breakfast: `
# All day breakfast | فطور طوال اليوم
🍳 | 29 | Shakshuka | شكشوكة | Two eggs in tomato and pepper, warm bread | بيضتان في الطماطم والفلفل مع خبز دافئ
🥞 | 31 | Buttermilk Pancakes | بان كيك | Berries and date syrup | توت ودبس تمر
🥑 | 33 | Avocado Toast | توست الأفوكادو | Poached egg, za'atar, sourdough | بيضة مسلوقة وزعتر وخبز مخمر
🧇 | 30 | Waffles | وافل | With banana and chocolate | مع الموز والشوكولاتة
🥣 | 24 | Granola Bowl | وعاء غرانولا | Yoghurt, honey and figs | زبادي وعسل وتين
🫘 | 18 | Foul Medames | فول مدمس | Lemon, cumin and olive oil | ليمون وكمون وزيت زيتون`,
  seafood: `
# From the boats | من القوارب
🐟 | 62 | Grilled Sea Bass | قاروص مشوي | Whole, with lemon and herbs | كامل مع ليمون وأعشاب
🦐 | 56 | Prawn Machboos | مجبوس روبيان | The day's catch on spiced rice | صيد اليوم على أرز بالبهارات
🦑 | 38 | Crispy Calamari | كاليماري مقرمش | With lime aioli | مع أيولي الليمون
🍤 | 44 | Tempura Prawns | روبيان تمبورا | Eight, light as air | ثماني قطع خفيفة كالهواء
🐟 | 36 | Fish and Chips | سمك وبطاطس | Hammour in crisp batter | هامور بغلاف مقرمش
🥣 | 24 | Fisherman's Soup | شوربة الصياد | Tomato, fennel and saffron | طماطم وشمر وزعفران`,
  salads: `
# Bowls | أوعية
🥗 | 34 | Green Goddess Bowl | وعاء الخضار | Avocado, edamame, cucumber and herbs | أفوكادو وإدامامي وخيار وأعشاب
🥗 | 38 | Chicken Caesar | سيزر الدجاج | Romaine, parmesan and crisp bread | خس روماني وبارميزان وخبز مقرمش
🥙 | 36 | Salmon Poke | بوكيه السلمون | Rice, mango and sesame | أرز ومانجو وسمسم
🍠 | 32 | Roasted Sweet Potato | بطاطا حلوة محمّصة | Quinoa, feta and pumpkin seeds | كينوا وفيتا وبذور يقطين
🥣 | 22 | Lentil Soup | شوربة عدس | With lemon and cumin | مع ليمون وكمون`,
  chicken: `
# Fried chicken | دجاج مقلي
🍗 | 32 | Crispy Chicken, 3 pieces | دجاج مقرمش 3 قطع | With fries, slaw and a bun | مع بطاطس وسلطة ملفوف وخبز
🍗 | 27 | Hot Wings, 8 pieces | أجنحة حارة 8 قطع | Choose how hot | اختر درجة الحرارة
🍗 | 84 | Family Bucket | سطل العائلة | Twelve pieces, four sides | اثنتا عشرة قطعة وأربعة أطباق جانبية
🌯 | 21 | Chicken Twister | تويستر دجاج | Crisp strips, lettuce and pepper sauce | شرائح مقرمشة وخس وصلصة الفلفل
🍿 | 19 | Popcorn Chicken | دجاج بوب كورن | Small, salty, gone too soon | صغيرة ومملحة وتنتهي سريعاً`,
  sweets: `
# Sweets | حلويات
🍰 | 26 | San Sebastian Cheesecake | تشيز كيك سان سيباستيان | Burnt on top, soft inside | محروق من الأعلى وطري من الداخل
🧀 | 32 | Kunafa with Cheese | كنافة بالجبن | Warm, with rose syrup and pistachio | ساخنة مع قطر الورد والفستق
🍮 | 18 | Umm Ali | أم علي | Bread pudding with nuts and raisins | خبز بالحليب والمكسرات والزبيب
🍫 | 24 | Molten Chocolate Cake | كيك الشوكولاتة الذائبة | Eight minutes in the oven, not nine | ثماني دقائق في الفرن لا تسع
🍨 | 16 | Pistachio Ice Cream | آيس كريم الفستق | Two scoops | كرتان
🎂 | 145 | Birthday Cake | كيكة عيد ميلاد | For ten people, with a name on it | لعشرة أشخاص مع كتابة الاسم`,
  bakery: `
# From the oven | من الفرن
🥐 | 9 | Butter Croissant | كرواسون بالزبدة | Three days in the making | يحتاج إلى ثلاثة أيام من التحضير
🫓 | 11 | Za'atar Manousheh | مناقيش زعتر | Thin, with mint and tomato | رقيقة مع نعناع وطماطم
🫓 | 14 | Cheese Manousheh | مناقيش جبن | Akkawi and nigella | عكاوي وحبة البركة
🍞 | 17 | Country Sourdough | خبز ريفي مخمر | 800 g, dark crust | 800 غ بقشرة داكنة
🥨 | 8 | Soft Pretzel | بريتزل طري | With coarse salt | مع ملح خشن
🧁 | 13 | Date Muffin | مافن التمر | With cardamom | مع الهيل`,
} as const;

/** What most kitchens offer beside their own dishes. */
export const SIDES = `
# Sides | أطباق جانبية
🍟 | 12 | French Fries | بطاطس مقلية | Twice fried, sea salt | مقلية مرتين مع ملح البحر
🥗 | 14 | House Salad | سلطة المحل | Cucumber, tomato and lemon | خيار وطماطم وليمون
🧅 | 13 | Onion Rings | حلقات البصل | With smoky dip | مع صلصة مدخنة
# Drinks | مشروبات
🥤 | 6 | Cola | كولا | 330 ml | 330 مل
🍋 | 12 | Mint Lemonade | ليموناضة بالنعناع | Blended with ice | مخفوقة مع الثلج
💧 | 3 | Water | ماء | 500 ml | 500 مل
🧃 | 14 | Fresh Orange Juice | عصير برتقال طازج | Pressed when you order | يُعصر عند الطلب
# Desserts | حلى
🍪 | 9 | Chocolate Cookie | كوكيز الشوكولاتة | Still soft | ما زالت طرية
🍮 | 15 | Rice Pudding | أرز بالحليب | With cinnamon | مع القرفة`;
