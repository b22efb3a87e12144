import {readMenu} from '@dev-backend/menus/readMenu';

import {PROMOTION_TYPE_IDS} from '@/constants/enumerations';
import {OptionDesign} from '@/records/productDetails';

import {oneOf, upTo} from './choices/choices';
import {DIPS, SOFT_DRINKS, TOPPINGS} from './choices/dishChoices';
import type {TownProduct} from './products';

/** Its first fifteen products show every kind of price, option and limit. Tests rely on them. */
export const SHOWCASE_VENDOR = 1001;

export const SHOWCASE_GROUPS = readMenu(`
# Favourites | المفضلة
🥖 board.🥖.🧄 | 10 | Garlic Bread | خبز بالثوم | Four warm slices with garlic butter and parsley | أربع شرائح دافئة بزبدة الثوم والبقدونس
🍝 pasta.e2602c.🍅.🌿 | 20 | Pasta of the Day | باستا اليوم | Fresh pasta in tomato sauce, with the toppings you like | باستا طازجة بصلصة الطماطم مع الإضافات التي تحبها
🥘 squares.e9a23c.c4381f.🌿 | 35 | Beef Lasagne | لازانيا باللحم | Six layers, slow-cooked beef and béchamel | ست طبقات مع لحم مطهو ببطء وبشاميل
🍕 plate.🍕 | 0 | Pizza by the Slice | بيتزا بالقطعة | Cut from the big tray, as many as you can eat | من الصينية الكبيرة، بقدر ما تشتهي
# Your way | على ذوقك
🍕 pizza.f3c14f.b52a1c.🍄 | 30 | Half and Half | بيتزا نصف ونصف | One pizza, two flavours | بيتزا واحدة بنكهتين
🍕 pizza.d8432a.🫑.🍄.🫒 | 28 | Build Your Pizza | اصنع بيتزاك | Tomato and mozzarella to begin with; the dearest topping is on us | نبدأ بالطماطم والموزاريلا، وأغلى إضافة علينا
🍗 plate.🍗.🍗.🌶️ | 24 | Oven Wings | أجنحة بالفرن | Eight wings with rosemary and lemon | ثمانية أجنحة بإكليل الجبل والليمون
🍱 board.🍕.🥗.🥤 | 32 | Lunch Deal | عرض الغداء | A small pizza and a drink of your choice | بيتزا صغيرة ومشروب من اختيارك
🥟 plate.🥟 | 26 | Calzone | كالزوني | Folded and filled with ricotta, olives, onion and basil | مطوية ومحشوة بالريكوتا والزيتون والبصل والريحان
# Specials | أطباق مميزة
🍰 cake.b98452.fff3dc.🍫 | 18 | Tiramisu | تيراميسو | Made each morning, a few portions only | يُحضّر كل صباح بكمية محدودة
🍄 rice.ead7a4.🍄.🌿 | 55 | Truffle Risotto | ريزوتو بالكمأة | Creamy rice with black truffle | أرز كريمي بالكمأة السوداء
🍨 plate.🍨 | 5 | Gelato Cup | كوب جيلاتو | Our welcome offer, two for each guest | عرض الترحيب، كوبان لكل ضيف
☕ cup.b9783c.fff4e0 | 15 | Cappuccino | كابتشينو | With your greeting on the cup | مع تهنئتك على الكوب
🍕 board.🍕.🍗.🍕.🥤 | 89 | Party Feast | وليمة الحفلات | Two large pizzas from the #wood-fired oven#, wings, garlic bread and a salad. The dough rests for two days, the tomatoes are crushed by hand, and the mozzarella is made in town each morning. Enough for five hungry guests, packed to stay hot on the way. | بيتزا كبيرة عدد 2 من #فرن الحطب# مع أجنحة وخبز بالثوم وسلطة. تختمر العجينة يومين، وتُهرس الطماطم يدوياً، وتُصنع الموزاريلا في المدينة كل صباح. تكفي خمسة ضيوف، ومغلفة لتبقى ساخنة في الطريق.
🍕 pizza.eeb04a.fff6e0.🍅.🍆.🌿 | 64.75 | Grandmother’s Sunday Pizza with Slow-Roasted Tomatoes, Smoked Mozzarella, Wild Mushrooms and Basil from the Garden | بيتزا الجدة ليوم الأحد مع الطماطم المحمصة على نار هادئة والموزاريلا المدخنة والفطر البري والريحان من الحديقة | As long to eat as to say | أكلها يطول كاسمها`);

const halves = (more: number) =>
  upTo(
    2,
    ['Two flavours', 'نكهتان'],
    [
      ['Margherita', 'مارغريتا'],
      ['Vegetables', 'خضار', more],
      ['Pepperoni', 'ببروني', 2 * more],
    ],
    {min_selection: 2},
  );

/** By the product's number in the menu. */
export const SHOWCASE_TRAITS: Record<number, Partial<TownProduct>> = {
  2: {
    promotion: {type: PROMOTION_TYPE_IDS.DISC_PERCENT, value: 10},
    choices: {
      groups: [
        upTo(
          3,
          ['Toppings', 'الإضافات'],
          [
            ['Chicken', 'دجاج', 4],
            ['Prawns', 'روبيان', 6],
            ['Spinach', 'سبانخ', 2],
          ],
          {min_selection: 1, free_selection: 1, promotion_include_options: true},
        ),
      ],
      addons: [
        ['Parmesan', 'بارميزان', 3],
        ['Burrata', 'بوراتا', 5],
      ],
      removes: [['Chilli', 'فلفل حار', 1]],
    },
  },
  3: {promotion: {type: PROMOTION_TYPE_IDS.DISC_QAR, value: 5}},
  4: {
    choices: {
      groups: [
        oneOf(
          ['Slices', 'عدد القطع'],
          [
            ['Two slices', 'قطعتان', 15],
            ['One slice', 'قطعة واحدة', 8],
            ['Four slices', 'أربع قطع', 28],
          ],
          {DesignType: OptionDesign.TILES},
        ),
      ],
    },
  },
  5: {
    choices: {
      groups: [
        oneOf(
          ['Size', 'الحجم'],
          [
            ['Small', 'صغير'],
            ['Large', 'كبير', 12],
          ],
          {DesignType: OptionDesign.TILES, opens: {Small: [halves(2)], Large: [halves(3)]}},
        ),
      ],
    },
  },
  6: {
    choices: {
      groups: [
        upTo(3, ['Toppings', 'الإضافات'], TOPPINGS, {
          free_selection: 1,
          opens: {
            Mushrooms: [
              upTo(
                1,
                ['Finish', 'اللمسة الأخيرة'],
                [
                  ['Truffle oil', 'زيت الكمأة', 4],
                  ['Thyme', 'زعتر', 1],
                ],
                {showParentLabel: true},
              ),
            ],
          },
        }),
      ],
    },
  },
  7: {
    choices: {
      groups: [upTo(3, ['Dips', 'الصلصات'], DIPS, {DesignType: OptionDesign.STEPPER_ROWS})],
    },
  },
  8: {
    choices: {
      groups: [oneOf(['Your drink', 'المشروب'], SOFT_DRINKS, {disable_default_selection: 1})],
    },
  },
  9: {
    choices: {
      addons: [
        ['Egg', 'بيضة', 3],
        ['Spinach', 'سبانخ', 2],
        ['Smoked turkey', 'ديك رومي مدخن', 6],
        ['Rocket', 'جرجير', 1.5],
        ['Burrata', 'بوراتا', 9],
      ],
      removes: [
        ['Olives', 'زيتون', 2],
        ['Onion', 'بصل', 1],
        ['Basil', 'ريحان'],
      ],
    },
  },
  10: {stock: 3},
  11: {stock: 0},
  12: {limit: 2},
  13: {has_sticker: true},
  14: {pictures: 3, has_video: true},
};
