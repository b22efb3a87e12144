import {findInTown, firstFound, namedVendor, wordsOf} from '@dev-backend/assistant/findWares';
import type {Answer, Phrase, Question} from '@dev-backend/assistant/phrase';
import {balancesIn} from '@dev-backend/checkout/means';
import {pastOrders} from '@dev-backend/home/orderAgain';
import {chosenVendors, cuisinesOf, isFirstOfBrand} from '@dev-backend/listing/filters';
import {sceneOf} from '@dev-backend/listing/scene';
import {currentOrders} from '@dev-backend/orders/orderList';
import {FILTERS, SEARCHED_VERTICALS} from '@dev-backend/search/controls';
import {findWares, matcherOf, productRecords} from '@dev-backend/search/matching';
import {findHits} from '@dev-backend/search/results';
import {menuOf, productRecord} from '@dev-backend/shops/products';
import {vendorRecord} from '@dev-backend/shops/records';
import {marketCurrency} from '@dev-backend/town/countries';
import {say, type Words} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import {SearchFilterKey} from '@/records/search';
import {latinDigits} from '@/utils/digits';

const MOST_PRODUCTS = 10;
const MOST_VENDORS = 12;

function findInVendor(question: Question): Answer | undefined {
  const named = namedVendor(question.world, question.text);
  if (!named) {
    return undefined;
  }
  const {vendor, words} = named;
  const hit = firstFound(words, text => findWares(question, vendor, matcherOf(text)));
  const wares = hit?.found ?? menuOf(question.world, vendor);
  const name = say(vendor.name, question);
  return {
    cards: [
      {
        component_type: 'products',
        data: {
          title: name,
          products: productRecords(wares.slice(0, MOST_PRODUCTS), vendor, question),
          search_params: {
            type: 'vendor',
            vendor_id: vendor.id,
            platform_id: vendor.platform,
            design_type: vendor.design,
            search_inside: hit?.text,
          },
        },
      },
    ],
    text: say(
      hit || words.length === 0
        ? [`This is what **${name}** has.`, `هذا ما لدى **${name}**.`]
        : [
            `**${name}** does not have that, but all this.`,
            `لا يوجد ذلك لدى **${name}**، لكن لديه كل هذا.`,
          ],
      question,
    ),
  };
}

/** "Lunch under 30 riyals". */
const LIMIT = /(?:under|below|less than|أقل من|تحت)\s*(?:QAR)?\s*(\d+)\s*(?:QAR|riyals?|ريال)?/i;

/** Any wish that the town's shops can meet. It comes after all other phrases. */
export const wish: Phrase = {
  asks: /^/,
  example: ['pizza near me', 'بيتزا قريبة مني'],
  answer(question) {
    const inVendor = findInVendor(question);
    if (inVendor) {
      return inVendor;
    }
    const scenes = SEARCHED_VERTICALS.map(id => sceneOf(question, id));
    const asked = latinDigits(question.text);
    const most = Number(LIMIT.exec(asked)?.[1] ?? Infinity);
    const hit = firstFound(wordsOf(asked.replace(LIMIT, ' ')), text =>
      findInTown(scenes, text).filter(({ware}) => ware.price <= most),
    );
    if (!hit) {
      return undefined;
    }
    const sellers = [...new Set(hit.found.map(({vendor}) => vendor))];
    const [platform_id, ...others] = new Set(sellers.map(({platform}) => platform));
    const names = sellers.slice(0, 2).map(({name}) => `**${say(name, question)}**`);
    return {
      cards: [
        {
          component_type: 'products',
          data: {
            title: say([`Near you: ${hit.text}`, `بالقرب منك: ${hit.text}`], question),
            products: hit.found
              .slice(0, MOST_PRODUCTS)
              .map(({ware, vendor}) => productRecord(ware, vendor, question)),
            search_params: {
              search: hit.text,
              platform_id: others.length > 0 ? undefined : platform_id,
            },
          },
        },
      ],
      text: say(
        [
          `${names.join(' and ')} have what you want. Add it here, or tap it for more.`,
          `لدى ${names.join(' و')} ما تريد. أضفه من هنا، أو اضغط عليه للمزيد.`,
        ],
        question,
      ),
    };
  },
};

const {RESTAURANT, MARKET, FLOWERS, PHARMACY, GROCERY, COFFEE} = PlatformType;
type Kind = [named: RegExp, platform: PlatformType, title: Words];
const RESTAURANTS: Kind = [
  /restaurants?|places to eat|مطاعم|مطعم/i,
  RESTAURANT,
  ['Restaurants', 'مطاعم'],
];
const KINDS: Kind[] = [
  RESTAURANTS,
  [/caf[eé]s?|coffee shops?|مقاهي|مقهى|كافيهات/i, COFFEE, ['Cafés', 'مقاهٍ']],
  [/supermarkets?|grocer(?:y|ies)|بقالات|سوبرماركت/i, GROCERY, ['Supermarkets', 'بقالات']],
  [/pharmac(?:y|ies)|صيدليات|صيدلية/i, PHARMACY, ['Pharmacies', 'صيدليات']],
  [/florists?|flower shops?|محلات (?:ال)?(?:زهور|ورد)/i, FLOWERS, ['Flower shops', 'محلات الزهور']],
  [/shops?|stores?|متاجر|محلات/i, MARKET, ['Shops', 'متاجر']],
];
const CONDITIONS = {
  [SearchFilterKey.OFFERS]: /offers?|deals?|discounts?|(?:ال)?(?:عروض|خصومات)/gi,
  [SearchFilterKey.FREE_DELIVERY]: /free delivery|توصيل مجاني/gi,
};

function findVendors(question: Question): Answer {
  const {text} = question;
  const [named, platform, kind] = KINDS.find(([name]) => name.test(text)) ?? RESTAURANTS;
  const wanted = Object.entries(CONDITIONS).filter(([, words]) => text.search(words) >= 0);
  const keys = wanted.map(([key]) => key);
  const rest = wanted.reduce(
    (left, [, words]) => left.replace(words, ' '),
    text.replace(named, ' '),
  );
  const scene = sceneOf(question, platform);
  const hit = firstFound(wordsOf(rest), sought => findHits([scene], sought, keys));
  const filter_id = FILTERS.filter(({key}) => keys.includes(key)).map(({id}) => id);
  const vendors =
    hit?.found.map(({vendor}) => vendor) ??
    chosenVendors(scene, {filter_id, filter_by: [], cuisines: []}).filter(isFirstOfBrand);
  const title = say(kind, question);
  return {
    cards: [
      {
        component_type: 'vendors',
        data: {
          title,
          vendors: vendors
            .filter(({is_open}) => is_open)
            .slice(0, MOST_VENDORS)
            .map(vendor => vendorRecord(vendor, question)),
          search_params: {
            search: hit?.text ?? '',
            platform_id: platform,
            have_discount: keys.includes(SearchFilterKey.OFFERS),
            free_delivery: keys.includes(SearchFilterKey.FREE_DELIVERY),
          },
        },
      },
    ],
    text: say(
      [
        'These deliver to you now. Tap one to see its menu.',
        'هذه توصل إليك الآن. اضغط على أحدها لترى قائمته.',
      ],
      question,
    ),
  };
}

/** For what only a customer has. */
const ofCustomer =
  (answer: (question: Question, customerId: number) => Answer): Phrase['answer'] =>
  question =>
    question.account
      ? answer(question, question.account.id)
      : {text: say(['Sign in, and I can tell you.', 'سجّل الدخول لأخبرك.'], question)};

export const shop: Phrase[] = [
  {
    asks: /wallet|my balance|محفظت|رصيد/i,
    example: ['my wallet', 'محفظتي'],
    answer: ofCustomer((question, id) => ({
      cards: [
        {
          component_type: 'wallet_balance',
          data: {
            wallet_balance: {
              balance: balancesIn(question.world)[id] ?? 0,
              currency: marketCurrency(question.market),
              label: say(['Your balance', 'رصيدك'], question),
            },
          },
        },
      ],
      text: say(['It pays for any order.', 'يمكنك الدفع به لأي طلب.'], question),
    })),
  },
  {
    asks: /\bagain\b|re-?order|past orders|last order|مرة أخرى|مجددا|طلباتي السابقة|إعادة (?:ال)?طلب/i,
    example: ['order again', 'إعادة الطلب'],
    answer: ofCustomer((question, id) => {
      const order_again = pastOrders(question, id).slice(0, MOST_PRODUCTS);
      return order_again.length > 0
        ? {
            cards: [
              {
                component_type: 'order_again',
                data: {title: say(['Order again', 'اطلب مجدداً'], question), order_again},
              },
            ],
            text: say(['Tap an order to have it again.', 'اضغط على طلب لتكرره.'], question),
          }
        : {text: say(['You have not ordered yet.', 'لم تطلب شيئاً بعد.'], question)};
    }),
  },
  {
    asks: /my orders?\b|track|طلبي|طلباتي|تتبع/i,
    example: ['where is my order?', 'أين طلبي؟'],
    answer: ofCustomer(question => {
      const tracking_orders = currentOrders(question);
      return tracking_orders.length > 0
        ? {
            cards: [
              {
                component_type: 'tracking_orders',
                data: {title: say(['Under way', 'قيد التنفيذ'], question), tracking_orders},
              },
            ],
            text: say(
              ['Tap it to follow it on the map.', 'اضغط عليه لتتبعه على الخريطة.'],
              question,
            ),
          }
        : {text: say(['No order of yours is under way.', 'لا يوجد طلب قيد التنفيذ.'], question)};
    }),
  },
  {
    asks: /cuisines?|hungry|what (?:can|should|shall) (?:i|we) eat|مطابخ|جائع|ماذا آكل/i,
    example: ["I'm hungry", 'أنا جائع'],
    answer: question => ({
      cards: [
        {
          component_type: 'cuisines',
          data: {
            title: say(['What are you craving?', 'ماذا تشتهي؟'], question),
            cuisines: cuisinesOf(sceneOf(question, RESTAURANT)).map(({id, name, image}) => ({
              id,
              name_english: name,
              name,
              image_v2: image,
            })),
            search_params: {search: '', platform_id: RESTAURANT},
          },
        },
      ],
      text: say(['Choose one to see its restaurants.', 'اختر مطبخاً لترى مطاعمه.'], question),
    }),
  },
  {
    asks: new RegExp(
      [...KINDS.map(([name]) => name), ...Object.values(CONDITIONS)]
        .map(({source}) => source)
        .join('|'),
      'i',
    ),
    example: ['restaurants with free delivery', 'مطاعم بتوصيل مجاني'],
    answer: findVendors,
  },
  {
    asks: /menu|قائمة/i,
    example: ['the menu of Forno Rosso', 'قائمة فورنو روسو'],
    answer: findInVendor,
  },
];
