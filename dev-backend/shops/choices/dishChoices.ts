import {OptionDesign} from '@/records/productDetails';

import {type Entry, oneOf, type TownChoices, upTo} from './choices';

const TILES = {DesignType: OptionDesign.TILES};
const STEPPER = {DesignType: OptionDesign.STEPPER_ROWS};

export const sizes = (medium: number, large: number) =>
  oneOf(
    ['Size', 'الحجم'],
    [
      ['Small', 'صغير'],
      ['Medium', 'وسط', medium],
      ['Large', 'كبير', large],
    ],
    {...TILES, promotion_include_options: true},
  );

const portion = (double: number) =>
  oneOf(
    ['Portion', 'الكمية'],
    [
      ['For one', 'لشخص واحد'],
      ['For two', 'لشخصين', double],
    ],
  );

const HEAT = oneOf(
  ['How spicy?', 'درجة الحرارة'],
  [
    ['Mild', 'خفيف'],
    ['Medium', 'متوسط'],
    ['Hot', 'حار'],
  ],
  TILES,
);

export const SOFT_DRINKS: Entry[] = [
  ['Cola', 'كولا'],
  ['Water', 'ماء'],
  ['Mint lemonade', 'ليمون بالنعناع', 4],
];

export const DIPS: Entry[] = [
  ['Garlic sauce', 'صلصة الثوم', 2],
  ['Barbecue sauce', 'صلصة الباربكيو', 2],
  ['Hot sauce', 'صلصة حارة', 1.5],
  ['Cheese sauce', 'صلصة الجبن', 3],
];
const ONE_FREE_DIP = upTo(3, ['Sauces', 'الصلصات'], DIPS, {free_selection: 1});

const MEAL = oneOf(
  ['Make it a meal?', 'هل تريدها وجبة؟'],
  [
    ['On its own', 'بدون وجبة'],
    ['With a side and a drink', 'مع طبق جانبي ومشروب', 12],
  ],
  {
    opens: {
      'With a side and a drink': [
        oneOf(
          ['Your side', 'الطبق الجانبي'],
          [
            ['Fries', 'بطاطس مقلية'],
            ['Coleslaw', 'سلطة ملفوف'],
            ['Onion rings', 'حلقات البصل', 3],
          ],
          TILES,
        ),
        oneOf(['Your drink', 'المشروب'], SOFT_DRINKS),
      ],
    },
  },
);

const NO_ONION: Entry = ['Onion', 'بصل'];
const NO_PICKLES: Entry = ['Pickles', 'مخلل'];
const NO_TOMATO: Entry = ['Tomato', 'طماطم'];

const MILK = oneOf(
  ['Milk', 'الحليب'],
  [
    ['Whole milk', 'حليب كامل الدسم'],
    ['Low-fat milk', 'حليب قليل الدسم'],
    ['Oat milk', 'حليب الشوفان', 3],
    ['Almond milk', 'حليب اللوز', 3],
  ],
);
const SHOTS = upTo(
  4,
  ['Extras', 'إضافات'],
  [
    ['Espresso shot', 'جرعة إسبريسو', 4],
    ['Vanilla syrup', 'شراب الفانيلا', 2],
    ['Caramel syrup', 'شراب الكراميل', 2],
  ],
  STEPPER,
);
const SUGAR = oneOf(
  ['Sugar', 'السكر'],
  [
    ['None', 'بدون'],
    ['A little', 'قليل'],
    ['Sweet', 'حلو'],
  ],
  TILES,
);
const ICE = oneOf(
  ['Ice', 'الثلج'],
  [
    ['Regular ice', 'ثلج عادي'],
    ['Little ice', 'ثلج قليل'],
    ['No ice', 'بدون ثلج'],
  ],
);

export const TOPPINGS: Entry[] = [
  ['Mushrooms', 'فطر', 3],
  ['Olives', 'زيتون', 2],
  ['Jalapeño', 'هالبينو', 2],
  ['Extra mozzarella', 'موزاريلا إضافية', 5],
  ['Beef pepperoni', 'ببروني بقري', 6],
];

/** The first pattern that a dish's English name matches decides; failing all, its category's. */
const BY_DISH: [RegExp, TownChoices | null][] = [
  [/water|\bcola\b|\bbox|platter|tray|bucket|family|for (two|four)/i, null],
  // These would get their category's choices, which do not suit them.
  [
    /soup|garlic bread|baguette|ice cream|açaí|granola|con carne|corn$|dumpling|and chips|on rice|hummus with/i,
    null,
  ],
  [/latte|cappuccino|flat white|mocha|cortado|matcha/i, {groups: [sizes(2, 4), MILK, SHOTS]}],
  [/americano|\bbrew|espresso|coffee$/i, {groups: [sizes(2, 4), SHOTS]}],
  [/\btea\b|karak/i, {groups: [sizes(2, 4), SUGAR]}],
  [/juice|lemonade|smoothie|shake/i, {groups: [sizes(3, 5), ICE]}],
  [/fries|\brings|wedges/i, {groups: [sizes(3, 6), upTo(2, ['Dips', 'الصلصات'], DIPS)]}],
  [
    /burger/i,
    {
      groups: [MEAL],
      addons: [
        ['Cheddar', 'شيدر', 3],
        ['Extra patty', 'قطعة إضافية', 10],
        ['Fried egg', 'بيضة مقلية', 3],
        ['Jalapeño', 'هالبينو', 2],
      ],
      removes: [NO_ONION, NO_PICKLES, NO_TOMATO],
    },
  ],
  [
    /pizza/i,
    {
      groups: [
        sizes(9, 17),
        oneOf(
          ['Crust', 'العجينة'],
          [
            ['Classic', 'كلاسيكية'],
            ['Thin', 'رقيقة'],
            ['Stuffed with cheese', 'محشوة بالجبن', 7],
          ],
        ),
        upTo(4, ['More toppings', 'إضافات أخرى'], TOPPINGS),
      ],
    },
  ],
  [
    /pasta/i,
    {
      addons: [
        ['Parmesan', 'بارميزان', 3],
        ['Chicken', 'دجاج', 8],
        ['Prawns', 'روبيان', 12],
        ['Garlic bread', 'خبز بالثوم', 6],
      ],
    },
  ],
  [
    /shawarma|\bwrap|sandwich/i,
    {
      groups: [
        oneOf(
          ['Bread', 'الخبز'],
          [
            ['Arabic', 'عربي'],
            ['Saj', 'صاج', 1],
            ['Wholemeal', 'أسمر', 1],
          ],
          TILES,
        ),
        ONE_FREE_DIP,
      ],
      removes: [NO_PICKLES, NO_ONION, NO_TOMATO],
    },
  ],
  [
    /taco|burrito/i,
    {
      groups: [HEAT],
      addons: [
        ['Guacamole', 'جواكامولي', 5],
        ['Sour cream', 'كريمة حامضة', 3],
        ['Cheese', 'جبن', 3],
      ],
      removes: [NO_ONION, ['Coriander', 'كزبرة']],
    },
  ],
  [
    /curr(y|ies)|masala|biryani|noodle|ramen/i,
    {
      groups: [
        HEAT,
        upTo(
          4,
          ['On the side', 'أطباق جانبية'],
          [
            ['Steamed rice', 'أرز مطهو بالبخار', 6],
            ['Flat bread', 'خبز', 4],
            ['Cucumber salad', 'سلطة خيار', 5],
          ],
          STEPPER,
        ),
      ],
    },
  ],
  // "Medium" is both a size and a heat.
  [/fried chicken|wings|tenders/i, {groups: [sizes(4, 9), HEAT, MEAL, ONE_FREE_DIP]}],
  [
    /charcoal|grill|kebab|plates$|mains|boats/i,
    {
      groups: [
        oneOf(
          ['Served with', 'يقدم مع'],
          [
            ['Rice', 'أرز'],
            ['Fries', 'بطاطس مقلية'],
            ['Grilled vegetables', 'خضار مشوية', 4],
          ],
          {disable_default_selection: 1},
        ),
        ONE_FREE_DIP,
      ],
    },
  ],
  [
    /\brolls$|maki|nigiri/i,
    {
      groups: [portion(22)],
      addons: [
        ['Ginger', 'زنجبيل', 2],
        ['Wasabi', 'واسابي', 2],
        ['Spicy mayo', 'مايونيز حار', 3],
      ],
    },
  ],
  [
    /salad|bowl/i,
    {
      groups: [
        oneOf(
          ['Dressing', 'الصلصة'],
          [
            ['Lemon and olive oil', 'ليمون وزيت زيتون'],
            ['Tahini', 'طحينة'],
            ['Pomegranate', 'دبس الرمان'],
          ],
        ),
      ],
      addons: [
        ['Avocado', 'أفوكادو', 6],
        ['Halloumi', 'حلوم', 7],
        ['Chicken', 'دجاج', 9],
        ['Walnuts', 'جوز', 3],
      ],
      removes: [NO_ONION],
    },
  ],
  [
    /mezze/i,
    {
      groups: [portion(12)],
      addons: [
        ['Bread', 'خبز', 2],
        ['Pine nuts', 'صنوبر', 4],
        ['Pickles', 'مخلل', 3],
      ],
    },
  ],
  [
    /breakfast/i,
    {
      addons: [
        ['Avocado', 'أفوكادو', 6],
        ['Halloumi', 'حلوم', 7],
        ['Honey', 'عسل', 3],
        ['Karak', 'كرك', 4],
      ],
    },
  ],
  [
    /cake|waffle|kunafa|sweets/i,
    {
      addons: [
        ['Ice cream', 'آيس كريم', 6],
        ['Pistachios', 'فستق', 4],
        ['Candle', 'شمعة', 1],
      ],
    },
  ],
  [
    /steak|rib.?eye|wagyu|tenderloin/i,
    {
      groups: [
        oneOf(
          ['Cooked', 'درجة الطهي'],
          [
            ['Medium rare', 'أقل من متوسط'],
            ['Medium', 'متوسط'],
            ['Well done', 'ناضج تماماً'],
          ],
          {...TILES, disable_default_selection: 1},
        ),
      ],
    },
  ],
];

export const BOUQUET: TownChoices = {
  groups: [
    sizes(45, 90),
    oneOf(
      ['Wrapping', 'التغليف'],
      [
        ['Craft paper', 'ورق كرافت'],
        ['Gift box', 'صندوق هدية', 20],
        ['Glass vase', 'مزهرية زجاجية', 35],
      ],
    ),
  ],
  addons: [
    ['Card', 'بطاقة', 5],
    ['Balloon', 'بالون', 12],
    ['Chocolates', 'شوكولاتة', 40],
  ],
};

/** What a kitchen would let its guests choose for a dish or a drink. */
export function dishChoices(name: string, category: string): TownChoices | null {
  const matching = (text: string) => BY_DISH.find(([pattern]) => pattern.test(text));
  return (matching(name) ?? matching(category))?.[1] ?? null;
}
