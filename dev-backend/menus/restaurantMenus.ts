/** Dishes by kind of kitchen, in the form that readMenu.ts describes. */
export const RESTAURANT_MENUS = {
  burgers: `
# Burgers | برجر
🍔 burger.5a3018.f7b51e.5a3018.f7b51e | 34 | Double Smash | دبل سماش | Two thin patties with crisp edges, cheddar, pickles and our sauce | قطعتا لحم رقيقتان بأطراف مقرمشة مع شيدر ومخلل وصلصتنا
🍔 burger.5a3018.f7b51e.e03a28.62b53a | 29 | Classic Cheese | برجر الجبن الكلاسيكي | Beef, melted cheddar, lettuce and tomato in a potato bun | لحم بقري وشيدر ذائب وخس وطماطم في خبز البطاطس
🍔 burger.4a2814.f6e7b4.9b7350.🍄 | 38 | Truffle Mushroom | برجر الفطر بالكمأة | Roasted mushrooms, Swiss cheese and truffle mayonnaise | فطر محمّص وجبن سويسري ومايونيز بالكمأة
🍔 burger.5a3018.f08a1c.3c8f2f.🌶️ | 31 | Spicy Jalapeño | برجر الهالبينو الحار | Pepper cheese, fresh jalapeño and a sauce that bites | جبن بالفلفل وهالبينو طازج وصلصة حارة
🥬 burger.8e2a4a.b5cf5a.e03a28.62b53a.🥑 | 28 | Garden Burger | برجر نباتي | Chickpeas and beetroot, avocado, rocket | حمص وشمندر مع أفوكادو وجرجير
🍗 burger.d9922e.f4ead0.62b53a | 30 | Crispy Chicken Burger | برجر الدجاج المقرمش | Buttermilk chicken, slaw and honey mustard | دجاج متبل باللبن مع سلطة ملفوف وخردل بالعسل
🍔 burger.4a2410.8a2c14.e0a548.f7b51e.🧅 | 36 | Smoky Barbecue | برجر الباربكيو المدخن | Crisp onions and smoked cheddar | بصل مقرمش وشيدر مدخن
# Boxes | وجبات مشتركة
🍱 board.🍔.🍟.🍔.🥤 | 119 | Box for Four | وجبة لأربعة | Four burgers, two large fries and four drinks | أربعة برجر وبطاطس كبيرة عدد 2 وأربعة مشروبات
🍔 board.🍔.🍔.🍔 | 42 | Three Sliders | ثلاثة سلايدر | Beef, chicken and mushroom | لحم ودجاج وفطر
🌭 plate.🌭.🍟 | 26 | Hot Dog Meal | وجبة هوت دوغ | Beef sausage, mustard and fries | نقانق بقري وخردل وبطاطس
# Shakes | ميلك شيك
🥤 glass.f4a6b8.🍓 | 19 | Strawberry Shake | ميلك شيك الفراولة | Thick enough for a spoon | كثيف يؤكل بالملعقة
🥤 glass.7a4a30.🍫 | 19 | Chocolate Shake | ميلك شيك الشوكولاتة | With brownie crumbs | مع فتات البراوني`,
  pizza: `
# Pizza | بيتزا
🍕 pizza.d8432a.fff6e0.🌿 | 36 | Margherita | مارغريتا | Tomato, fresh mozzarella and basil | طماطم وموزاريلا طازجة وريحان
🍕 pizza.f6d77a.fff6e0.e9a93a | 44 | Four Cheeses | بيتزا الأجبان الأربعة | Mozzarella, blue cheese, parmesan and goat cheese | موزاريلا وجبن أزرق وبارميزان وجبن ماعز
🍕 pizza.f3c14f.b52a1c | 46 | Beef Pepperoni | ببروني بقري | Thin slices that curl and crisp in the oven | شرائح رقيقة تتقرمش في الفرن
🍕 pizza.eeb04a.3a2a35.🫑.🧅 | 42 | Garden Pizza | بيتزا الخضار | Peppers, olives, artichoke and red onion | فلفل وزيتون وخرشوف وبصل أحمر
🍕 pizza.8fae45.e9c48a.🍅 | 49 | Chicken and Pesto | دجاج وبيستو | Grilled chicken, basil pesto and cherry tomatoes | دجاج مشوي وبيستو الريحان وطماطم كرزية
🫓 board.🥖.🧄 | 18 | Garlic Bread | خبز بالثوم | Straight from the stone oven | من الفرن الحجري مباشرة
# Pasta | باستا
🍝 pasta.e2602c.🌶️.🍅 | 39 | Spaghetti Arrabbiata | سباغيتي أرابياتا | Tomato, garlic and dried chilli | طماطم وثوم وفلفل مجفف
🍝 pasta.f0dba4.🍄.🌿 | 45 | Creamy Mushroom Penne | بيني بالفطر والكريمة | Three kinds of mushroom, a little thyme | ثلاثة أنواع من الفطر مع قليل من الزعتر
🍝 pasta.9ab84a.🌿.🧀 | 41 | Linguine al Pesto | لينغويني بالبيستو | Basil, pine nuts and parmesan | ريحان وصنوبر وبارميزان
🍝 squares.e9a23c.c4381f.🌿 | 47 | Beef Lasagne | لازانيا باللحم | Seven layers, baked to order | سبع طبقات تُخبز عند الطلب`,
  grill: `
# From the charcoal | من على الفحم
🍢 skewers.7a3a1c.dd9a3c.9a4a22 | 48 | Mixed Grill | مشاوي مشكلة | Lamb, chicken and kofta with grilled vegetables | لحم ودجاج وكفتة مع خضار مشوية
🍖 board.🍖.🌿.🍅 | 54 | Lamb Chops | ريش غنم | Marinated overnight, pink inside | متبلة ليلة كاملة ووردية من الداخل
🍗 plate.🍗.🍋.🧄 | 36 | Half Chicken | نصف دجاجة | Lemon, garlic and sumac | ليمون وثوم وسماق
🍢 skewers.e3a040 | 39 | Shish Tawook | شيش طاووق | Tender chicken cubes with garlic cream | مكعبات دجاج طرية مع كريمة الثوم
🥩 board.🥩.🧈.🌿 | 72 | Rib Eye, 250 g | ريب آي 250 غ | Rested, sliced, with herb butter | مقطع مع زبدة الأعشاب
🍢 skewers.6e3418 | 42 | Kofta Kebab | كباب كفتة | Lamb with parsley and onion | لحم غنم مع بقدونس وبصل
# Rice | أرز
🍚 rice.e5a437.🍗.🍋 | 44 | Chicken Machboos | مجبوس دجاج | Rice with dried lime, cardamom and crisp onions | أرز بالليمون الأسود والهيل والبصل المقرمش
🍚 rice.f0cf72.🍖.🍅 | 58 | Lamb Mandi | مندي لحم | Slow-cooked shoulder on fragrant rice | كتف مطهو ببطء على أرز عطري
🍚 rice.c9702c.🍖.🌶️ | 55 | Lamb Kabsa | كبسة لحم | Tomato, raisins and almonds | طماطم وزبيب ولوز`,
  shawarma: `
# Wraps | لفائف
🌯 wrap.e0a24a.🧄 | 14 | Chicken Shawarma | شاورما دجاج | Garlic cream and pickles in thin bread | كريمة الثوم ومخلل في خبز رقيق
🌯 wrap.6e3a1e.🧅 | 16 | Beef Shawarma | شاورما لحم | Tahini, parsley and sumac onions | طحينة وبقدونس وبصل بالسماق
🌯 board.🌯.🌯 | 22 | Double Wrap | لفة دبل | For those who skipped lunch | لمن فاته الغداء
🧆 wrap.6f8a30.🧆 | 12 | Falafel Wrap | لفة فلافل | Crisp outside, green inside | مقرمشة من الخارج وخضراء من الداخل
🌯 wrap.c8451f.🌶️ | 15 | Spicy Mexican Wrap | لفة مكسيكية حارة | Chicken, chilli paste and corn | دجاج وشطة وذرة
# Plates | صحون
🥙 plate.🌯.🍟.🥒 | 32 | Arabic Shawarma Plate | صحن شاورما عربي | Cut wraps, fries, garlic cream and salad | لفائف مقطعة مع بطاطس وكريمة الثوم وسلطة
🥙 plate.🥙.🍅.🧅 | 34 | Mixed Plate | صحن مشكل | Chicken and beef with hummus | دجاج ولحم مع حمص
🍚 rice.eec45a.🥙.🧄 | 29 | Shawarma on Rice | شاورما على الأرز | Saffron rice and two sauces | أرز بالزعفران وصلصتان
🫘 bowl.e8cf9a.6e3a1e.🌿 | 26 | Hummus with Shawarma | حمص بالشاورما | With warm bread | مع خبز دافئ`,
  mezze: `
# Cold mezze | مقبلات باردة
🫘 bowl.e8cf9a.c99a3c.🌿 | 18 | Hummus | حمص | Warm chickpeas, tahini and good olive oil | حمص دافئ وطحينة وزيت زيتون جيد
🍆 bowl.d9cbb0.b3202f.🍆 | 19 | Moutabal | متبل | Charred aubergine with tahini | باذنجان مشوي مع طحينة
🥗 salad.5fae3c.d9a556.🍅.🥒 | 21 | Fattoush | فتوش | Crisp bread, purslane and pomegranate | خبز مقرمش وبقلة ورمان
🌿 salad.2f7d32.e04a35.🍋 | 20 | Tabbouleh | تبولة | Mostly parsley, as it should be | بقدونس كثير كما يجب
# Hot mezze | مقبلات ساخنة
🧆 plate.🧆 | 17 | Falafel, 8 pieces | فلافل 8 قطع | With tarator and pickles | مع طراطور ومخلل
🥟 plate.🥟.🥟.🍋 | 22 | Lamb Sambousek | سمبوسك لحم | Small pies with pine nuts | فطائر صغيرة بالصنوبر
🧀 squares.f6e3b0.b9772e.🌿 | 26 | Grilled Halloumi | حلوم مشوي | With honey and thyme | مع العسل والزعتر
# Mains | أطباق رئيسية
🍖 bowl.c8381f.🧆.🧆.🌿 | 52 | Kofta in Tomato | كفتة بالطماطم | From the oven, with vermicelli rice | من الفرن مع أرز بالشعيرية
🍚 rice.d9a24a.🍆.🍗 | 48 | Chicken Maqluba | مقلوبة دجاج | Aubergine, rice and toasted almonds | باذنجان وأرز ولوز محمّص
🥬 bowl.4f7a2a.🍗.🍋 | 39 | Molokhia | ملوخية | With chicken, garlic and coriander | مع دجاج وثوم وكزبرة`,
  sushi: `
# Rolls | رول
🍣 maki.f8835a.9cc653 | 42 | Salmon Avocado Roll | رول السلمون والأفوكادو | Eight pieces, toasted sesame | ثماني قطع مع سمسم محمّص
🍣 maki.eeb057.f4a08a | 46 | Crunchy Prawn Roll | رول الروبيان المقرمش | Tempura prawn, spicy mayonnaise | روبيان تمبورا ومايونيز حار
🍣 maki.7a4526.5da53a | 49 | Dragon Roll | رول التنين | Eel, cucumber and thin avocado scales | أنقليس وخيار وشرائح أفوكادو رقيقة
🥒 maki.6fbf4a | 26 | Cucumber Maki | ماكي الخيار | Simple and cold | بسيط وبارد
🍣 plate.🍣.🥢 | 38 | Salmon Nigiri | نيغيري السلمون | Four pieces, fresh wasabi | أربع قطع مع واسابي طازج
🍣 maki.d9304a.f08a24 | 47 | Spicy Tuna Roll | رول التونة الحار | Spring onion and chilli oil | بصل أخضر وزيت الفلفل
# Boxes | صناديق
🍱 plate.🍱 | 68 | Bento Box | بينتو | Six rolls, teriyaki chicken, rice and salad | ست قطع رول ودجاج ترياكي وأرز وسلطة
🍱 board.🍣.🍙.🍤.🍣 | 139 | Evening for Two | أمسية لاثنين | Thirty pieces and two miso soups | ثلاثون قطعة وحساءا ميسو
# Hot | أطباق ساخنة
🍜 pasta.edc46a.🍥.🥚 | 44 | Chicken Ramen | رامن الدجاج | Twelve-hour broth, soft egg | مرق مطهو 12 ساعة مع بيضة طرية
🥟 board.🥟.🥟.🥟 | 29 | Gyoza, 6 pieces | غيوزا 6 قطع | Steamed, then crisped | مطهوة بالبخار ثم مقرمشة`,
  curry: `
# Curries | كاري
🍛 bowl.e8742a.f7d9a8.🌿 | 38 | Butter Chicken | دجاج بالزبدة | Tomato, cream and fenugreek | طماطم وكريمة وحلبة
🍛 bowl.a32a16.5e2412.🌶️ | 45 | Lamb Rogan Josh | روغان جوش لحم | Kashmiri chilli, slow heat | فلفل كشميري وطهو بطيء
🍛 bowl.5e3020.f3e2c4 | 31 | Dal Makhani | دال ماخاني | Black lentils, cooked all night | عدس أسود مطهو طوال الليل
🧀 bowl.4a7d2c.fff3d6 | 34 | Palak Paneer | بالاك بانير | Fresh cheese in spinach | جبن طازج في السبانخ
# Rice and bread | أرز وخبز
🍚 rice.f0b23c.🍗.🌿 | 42 | Chicken Biryani | برياني دجاج | Sealed pot, saffron and mint | قدر مغلق وزعفران ونعناع
🫓 board.🫓.🧄 | 7 | Garlic Naan | نان بالثوم | From the tandoor | من التنور
🥟 plate.🥟.🌶️.🌿 | 16 | Vegetable Samosa | سمبوسة خضار | Three pieces with tamarind | ثلاث قطع مع التمر الهندي
🍢 skewers.d9481f | 36 | Chicken Tikka | دجاج تكا | Yoghurt and spices, from the tandoor | بالزبادي والبهارات من التنور
🥭 glass.fbc23c.🥭 | 14 | Mango Lassi | لاسي المانجو | Cools any curry | يطفئ حرارة أي كاري`,
  noodles: `
# Noodles | نودلز
🍜 pasta.d9b06a.🥩.🌿 | 34 | Hand-pulled Beef Noodles | نودلز لحم مسحوبة باليد | Clear broth, radish and coriander | مرق صافٍ وفجل وكزبرة
🍜 pasta.e59a45.🍤.🥜 | 36 | Pad Thai | باد تاي | Prawns, tamarind and peanuts | روبيان وتمر هندي وفول سوداني
🥡 salad.4f9a38.f08a24.🥦.🫑 | 29 | Wok Vegetables | خضار الووك | Still crisp, with ginger | مقرمشة مع الزنجبيل
🥡 bowl.d9661a.f2a33c.🍊 | 37 | Orange Chicken | دجاج بالبرتقال | Sticky, with real peel | لزج مع قشر برتقال حقيقي
🍚 rice.e8c470.🍤.🫛 | 30 | Egg Fried Rice | أرز مقلي بالبيض | Prawns, peas and soy | روبيان وبازلاء وصويا
🍲 bowl.e2552a.🦐.🍄 | 28 | Tom Yum | توم يام | Hot and sour, with lemongrass | حار وحامض مع عشبة الليمون
# Small plates | أطباق صغيرة
🥟 plate.🥟 | 26 | Steamed Dumplings | زلابية بالبخار | Chicken and chive, eight pieces | دجاج وثوم معمر، ثماني قطع
🍤 plate.🍤.🍤.🌶️ | 32 | Salt and Pepper Prawns | روبيان بالملح والفلفل | Fried with garlic and chilli | مقلي مع الثوم والفلفل
🍢 skewers.cf8f3a | 27 | Chicken Satay | ساتاي الدجاج | With peanut sauce | مع صلصة الفول السوداني`,
  tacos: `
# Tacos | تاكو
🌮 plate.🌮 | 27 | Chicken Tacos | تاكو الدجاج | Three, with pineapple and coriander | ثلاث قطع مع أناناس وكزبرة
🌮 board.🌮.🌮.🌶️ | 32 | Beef Birria Tacos | تاكو بيريا | Dip them in the broth | اغمسها في المرق
🌯 plate.🌯 | 36 | Burrito | بوريتو | Rice, beans, beef and avocado | أرز وفاصوليا ولحم وأفوكادو
🥑 bowl.9cbf4a.d8432a.🥑 | 19 | Guacamole and Chips | غواكامولي ورقائق | Mashed when you order | يُهرس عند الطلب
🫔 squares.efc46c.c98a35.🧀 | 24 | Cheese Quesadilla | كيساديا الجبن | With salsa verde | مع صلصة خضراء
# Bowls and sides | أوعية وإضافات
🍚 rice.e07a3a.🥑.🌽 | 35 | Burrito Bowl | وعاء بوريتو | Everything but the tortilla | كل شيء إلا التورتيلا
🫘 bowl.8f2a18.4a1c12.🌶️ | 31 | Chilli con Carne | تشيلي باللحم | Beef and black beans | لحم وفاصوليا سوداء
🌽 plate.🌽.🧀.🌶️ | 16 | Street Corn | ذرة مشوية | Cheese, lime and chilli | جبن وليمون وفلفل`,
  breakfast: `
# All day breakfast | فطور طوال اليوم
🍳 bowl.cf3a1e.🍳.🍳 | 29 | Shakshuka | شكشوكة | Two eggs in tomato and pepper, warm bread | بيضتان في الطماطم والفلفل مع خبز دافئ
🥞 plate.🥞 | 31 | Buttermilk Pancakes | بان كيك | Berries and date syrup | توت ودبس تمر
🥑 board.🍞.🥑.🥚 | 33 | Avocado Toast | توست الأفوكادو | Poached egg, za'atar, sourdough | بيضة مسلوقة وزعتر وخبز مخمر
🧇 plate.🧇 | 30 | Waffles | وافل | With banana and chocolate | مع الموز والشوكولاتة
🥣 bowl.fbf4e6.c48a45.🍓.🫐 | 24 | Granola Bowl | وعاء غرانولا | Yoghurt, honey and figs | زبادي وعسل وتين
🫘 bowl.8a5530.5e3318.🍋 | 18 | Foul Medames | فول مدمس | Lemon, cumin and olive oil | ليمون وكمون وزيت زيتون
# From the pan | من المقلاة
🍳 pasta.f2c23c.🍳 | 24 | Balaleet | بلاليط | Sweet vermicelli under an omelette | شعيرية حلوة تحت قرص بيض
🥯 board.🥯.🥒.🧀 | 28 | Cream Cheese Bagel | بيغل بالجبن الكريمي | Cucumber and dill | خيار وشبت
☕ cup.c98a4a.fff4e0 | 8 | Karak | كرك | Strong, sweet, with cardamom | ثقيل وحلو بالهيل`,
  seafood: `
# From the boats | من القوارب
🐟 plate.🐟.🍋.🌿 | 62 | Grilled Sea Bass | قاروص مشوي | Whole, with lemon and herbs | كامل مع ليمون وأعشاب
🦐 rice.dd9430.🦐.🍋 | 56 | Prawn Machboos | مجبوس روبيان | The day's catch on spiced rice | صيد اليوم على أرز بالبهارات
🦑 rings.eec27a.🍋 | 38 | Crispy Calamari | كاليماري مقرمش | With lime aioli | مع أيولي الليمون
🍤 plate.🍤 | 44 | Tempura Prawns | روبيان تمبورا | Eight, light as air | ثماني قطع خفيفة كالهواء
🐟 board.🐟.🍟.🍋 | 36 | Fish and Chips | سمك وبطاطس | Hammour in crisp batter | هامور بغلاف مقرمش
🥣 bowl.e0662c.🦐.🌿 | 24 | Fisherman's Soup | شوربة الصياد | Tomato, fennel and saffron | طماطم وشمر وزعفران
# To share | للمشاركة
🦞 board.🦞.🦀.🦐.🍋 | 189 | Captain's Platter | طبق النوخذة | Lobster, crab and prawns for three | لوبستر وسلطعون وروبيان لثلاثة
🍚 rice.a8662c.🐟.🧅 | 49 | Sayadieh | صيادية | Fish on caramelised onion rice | سمك على أرز بالبصل المحمّر`,
  salads: `
# Bowls | أوعية
🥗 salad.58a83c.b9dc72.🥑.🥒 | 34 | Green Goddess Bowl | وعاء الخضار | Avocado, edamame, cucumber and herbs | أفوكادو وإدامامي وخيار وأعشاب
🥗 salad.9ccb5a.e3b567.🍗 | 38 | Chicken Caesar | سيزر الدجاج | Romaine, parmesan and crisp bread | خس روماني وبارميزان وخبز مقرمش
🥙 rice.faf5e8.🍣.🥭 | 36 | Salmon Poke | بوكيه السلمون | Rice, mango and sesame | أرز ومانجو وسمسم
🍠 salad.6b9a3c.ee8a2c.🍠 | 32 | Roasted Sweet Potato | بطاطا حلوة محمّصة | Quinoa, feta and pumpkin seeds | كينوا وفيتا وبذور يقطين
🥣 bowl.eeb23c.🍋 | 22 | Lentil Soup | شوربة عدس | With lemon and cumin | مع ليمون وكمون
# Juices and smoothies | عصائر وسموذي
🥝 glass.6fb83c.🥝 | 21 | Green Morning | الصباح الأخضر | Kiwi, spinach and apple | كيوي وسبانخ وتفاح
🫐 bowl.6b2a6e.🫐.🍌.🍓 | 33 | Açaí Bowl | وعاء أساي | Berries, banana and granola | توت وموز وغرانولا
🥕 glass.f2762a.🥕 | 18 | Carrot and Ginger | جزر وزنجبيل | Cold pressed | معصور على البارد`,
  chicken: `
# Fried chicken | دجاج مقلي
🍗 plate.🍗 | 32 | Crispy Chicken, 3 pieces | دجاج مقرمش 3 قطع | With fries, slaw and a bun | مع بطاطس وسلطة ملفوف وخبز
🍗 plate.🍗.🌶️.🌶️ | 27 | Hot Wings, 8 pieces | أجنحة حارة 8 قطع | Choose how hot | اختر درجة الحرارة
🍗 board.🍗.🍗.🍟.🍗 | 84 | Family Bucket | سطل العائلة | Twelve pieces, four sides | اثنتا عشرة قطعة وأربعة أطباق جانبية
🌯 wrap.d9922e.🥬 | 21 | Chicken Twister | تويستر دجاج | Crisp strips, lettuce and pepper sauce | شرائح مقرمشة وخس وصلصة الفلفل
🍿 bowl.b9701f.e8ab4a | 19 | Popcorn Chicken | دجاج بوب كورن | Small, salty, gone too soon | صغيرة ومملحة وتنتهي سريعاً
# Sandwiches | ساندويتشات
🍔 burger.c4501c.f4ead0.62b53a.🌶️ | 26 | Hot Fillet Burger | برجر الفيليه الحار | Cayenne oil, slaw and pickles | زيت حار وملفوف ومخلل
🧇 plate.🧇.🍗.🍯 | 34 | Chicken and Waffle | دجاج مع وافل | With hot honey | مع العسل الحار
🍚 rice.eebb4a.🍗.🌽 | 24 | Crispy Rice Bowl | أرز بالدجاج المقرمش | With gravy | مع صلصة المرق`,
  sweets: `
# Sweets | حلويات
🍰 cake.f6dfa4.7a4018 | 26 | San Sebastian Cheesecake | تشيز كيك سان سيباستيان | Burnt on top, soft inside | محروق من الأعلى وطري من الداخل
🧀 rice.e8892a.7fae3c | 32 | Kunafa with Cheese | كنافة بالجبن | Warm, with rose syrup and pistachio | ساخنة مع قطر الورد والفستق
🍮 bowl.f3dfb4.c4853c.🥜 | 18 | Umm Ali | أم علي | Bread pudding with nuts and raisins | خبز بالحليب والمكسرات والزبيب
🍫 cake.5a3020.35190f.🍓 | 24 | Molten Chocolate Cake | كيك الشوكولاتة الذائبة | Eight minutes in the oven, not nine | ثماني دقائق في الفرن لا تسع
🍨 plate.🍨 | 16 | Pistachio Ice Cream | آيس كريم الفستق | Two scoops | كرتان
🎂 plate.🎂 | 145 | Birthday Cake | كيكة عيد ميلاد | For ten people, with a name on it | لعشرة أشخاص مع كتابة الاسم
# By the box | بالعلبة
🍯 squares.dc9a3c.7fae3c.🍯 | 55 | Pistachio Baklava | بقلاوة بالفستق | 500 g, forty layers | 500 غ بأربعين طبقة
🍩 board.🍩.🍩.🍩 | 36 | Glazed Doughnuts | دونات | Six pieces | ست قطع
🍰 cake.b3202f.fff6ea.🍒 | 28 | Red Velvet | ريد فيلفت | With cream cheese | بالجبن الكريمي`,
  bakery: `
# From the oven | من الفرن
🥐 plate.🥐 | 9 | Butter Croissant | كرواسون بالزبدة | Three days in the making | يحتاج إلى ثلاثة أيام من التحضير
🫓 pizza.6b7030.🍅.🌿 | 11 | Za'atar Manousheh | مناقيش زعتر | Thin, with mint and tomato | رقيقة مع نعناع وطماطم
🫓 pizza.f9e6a8.fffaf0 | 14 | Cheese Manousheh | مناقيش جبن | Akkawi and nigella | عكاوي وحبة البركة
🍞 plate.🍞 | 17 | Country Sourdough | خبز ريفي مخمر | 800 g, dark crust | 800 غ بقشرة داكنة
🥨 plate.🥨 | 8 | Soft Pretzel | بريتزل طري | With coarse salt | مع ملح خشن
🧁 plate.🧁 | 13 | Date Muffin | مافن التمر | With cardamom | مع الهيل
# Cakes and pies | كيك وفطائر
🥧 plate.🥧.🍎 | 18 | Apple Pie | فطيرة التفاح | With cinnamon | مع القرفة
🍰 cake.f7dc7a.fffaf0.🍋 | 16 | Lemon Cake | كيك الليمون | Sharp and soft | حامض وطري
🥖 board.🥖.🧈 | 7 | Baguette | باغيت | Baked every two hours | يُخبز كل ساعتين`,
} as const;

/** What most kitchens offer beside their own dishes. */
const SAVOURY_SIDES = `
# Sides | أطباق جانبية
🍟 plate.🍟 | 12 | French Fries | بطاطس مقلية | Twice fried, sea salt | مقلية مرتين مع ملح البحر
🥗 salad.6cb845.e04a35.🥒 | 14 | House Salad | سلطة المحل | Cucumber, tomato and lemon | خيار وطماطم وليمون
🧅 rings.dfa040.🧅 | 13 | Onion Rings | حلقات البصل | With smoky dip | مع صلصة مدخنة`;

export const DRINKS = `
# Drinks | مشروبات
🥤 can.c1272d.🥤 | 6 | Cola | كولا | 330 ml | 330 مل
🍋 glass.b9dc6a.🍋 | 12 | Mint Lemonade | ليموناضة بالنعناع | Blended with ice | مخفوقة مع الثلج
💧 bottle.7cc4ee.💧 | 3 | Water | ماء | 500 ml | 500 مل
🧃 glass.fba01c.🍊 | 14 | Fresh Orange Juice | عصير برتقال طازج | Pressed when you order | يُعصر عند الطلب`;

const DESSERTS = `
# Desserts | حلى
🍪 plate.🍪 | 9 | Chocolate Cookie | كوكيز الشوكولاتة | Still soft | ما زالت طرية
🍮 bowl.fbf3df.a86a35 | 15 | Rice Pudding | أرز بالحليب | With cinnamon | مع القرفة`;

export const SIDES = SAVOURY_SIDES + DRINKS + DESSERTS;
