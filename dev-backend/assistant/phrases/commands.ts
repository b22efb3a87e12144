import {findInTown, firstFound, namedVendor, wordsOf} from '@dev-backend/assistant/findWares';
import type {Answer, Phrase, Question} from '@dev-backend/assistant/phrase';
import type {CartLine} from '@dev-backend/assistant/sessions';
import {sceneOf} from '@dev-backend/listing/scene';
import {LANDMARKS} from '@dev-backend/maps/landmarks';
import {describePoint} from '@dev-backend/maps/places';
import {SHOP_ORDER} from '@dev-backend/orders/order';
import {currentOrders} from '@dev-backend/orders/orderList';
import {reviewFeatureOf} from '@dev-backend/orders/ratings';
import {SEARCHED_VERTICALS} from '@dev-backend/search/controls';
import {productRecord} from '@dev-backend/shops/products';
import {say, type Words} from '@dev-backend/words';

import {ORDER_STATUS, PlatformType, ServiceType, VendorDesign} from '@/constants/enumerations';
import {list, record, text, number, needed} from '@/records/shape';
import {latinDigits} from '@/utils/digits';
import {searchable} from '@/utils/searchable';

const COUNTS = [
  /\b(?:an?|one|another)\b|واحد/i,
  /\b(?:two|both)\b|اثن|إثن/i,
  /\bthree\b|ثلاث/i,
  /\bfour\b|[أا]ربع/i,
  /\bfive\b|خمس/i,
  /\bsix\b|ست/i,
];

function countIn(asked: string): number | undefined {
  const digits = /\d+/.exec(latinDigits(asked))?.[0];
  const place = COUNTS.findIndex(count => count.test(asked));
  return digits === undefined ? (place < 0 ? undefined : place + 1) : Number(digits);
}

const shown = record({
  id: needed(number),
  name_english: text,
  vendor_name: text,
  has_options: number,
});
const products = record({products: list(shown)});

/** What the last card with products showed. */
const lastShown = ({talk}: Question) =>
  products.read(talk.history.findLast(entry => entry.component_type === 'products')?.data)
    ?.products ?? [];

const namedIn = (name: string, words: string[]) =>
  words.length > 0 && words.every(word => searchable(name).includes(word.replace(/(?<=..)s$/, '')));

const bold = (names: (string | undefined)[]) => names.map(name => `**${name}**`).join(' · ');

type Named = {name_english?: string; has_options?: number};

/** What was added, and what the customer still has to choose the details of. */
function tellAdded(added: Named[], question: Question) {
  const isOpen = ({has_options}: Named) => has_options === 1;
  const names = (some: Named[]) => bold(some.map(({name_english}) => name_english));
  const [ready, chosen] = [names(added.filter(one => !isOpen(one))), names(added.filter(isOpen))];
  return [
    ready && say([`In your basket: ${ready}.`, `في سلتك: ${ready}.`], question),
    chosen && say([`Choose how you want it: ${chosen}.`, `اختر كيف تريده: ${chosen}.`], question),
  ]
    .filter(Boolean)
    .join('\n\n');
}

/** Words that say how many, or which of those shown, but not what. */
const POINTING =
  /\b(?:these|those|them|all|it|this|more|ones?|another)\b|هذه|هذا|كلها|\S*(?:واحد|اثن|ثلاث|[أا]ربع|خمس)\S*/gi;

/** "Add two burgers": of those just shown, or else the town's best. "Add these three" takes one of each. */
function addProducts(question: Question): Answer | undefined {
  const [, english, arabic = ''] = question.found;
  const wish = english ?? arabic;
  const words = wordsOf(wish.replace(POINTING, ' '));
  // "At 7" and "for four people" say nothing of how many.
  const count = countIn(wish.replace(/\b(?:at|by|for)\s+\S+/gi, ' '));
  const qty = count ?? 1;
  const cards = lastShown(question);
  const isEach = /\b(?:these|those|all)\b|هذه ال|كلها/i.test(wish);
  const known =
    words.length > 0
      ? cards.filter(({name_english = ''}) => namedIn(name_english, words)).slice(0, 1)
      : cards.slice(0, isEach ? (count ?? cards.length) : 1);
  if (known.length > 0) {
    return {
      commands: [
        {
          action: 'add_to_cart',
          data: {products: known.map(({id}) => ({id, qty: isEach ? 1 : qty}))},
        },
      ],
      text: tellAdded(known, question),
    };
  }
  if (/cheap|رخيص|[أا]رخص/i.test(wish)) {
    // The town's best may be its dearest.
    return undefined;
  }
  const scenes = SEARCHED_VERTICALS.map(id => sceneOf(question, id));
  const offers = firstFound(words, sought => findInTown(scenes, sought))?.found ?? [];
  const best = offers.find(({ware}) => !ware.choices) ?? offers[0];
  if (!best) {
    return undefined;
  }
  const product = productRecord(best.ware, best.vendor, question);
  return {
    cards: [{component_type: 'products', data: {products: [product]}}],
    commands: [{action: 'add_to_cart', data: {products: [{...product, qty}]}}],
    text: tellAdded([product], question),
  };
}

/** What a sentence means of the cart: what it names, else what was last spoken of. */
function meantLine({talk}: Question, said: string): CartLine | undefined {
  const words = wordsOf(said);
  const spokenOf = talk.history
    .flatMap(({type, data}) => (type === 'action' ? (products.read(data)?.products ?? []) : []))
    .map(({id}) => id);
  const last = spokenOf.findLast(id => talk.cart.some(line => line.product_id === id));
  return (
    talk.cart.find(({product_name}) => namedIn(product_name, words)) ??
    talk.cart.find(({product_id}) => product_id === last) ??
    talk.cart.at(-1)
  );
}

const EMPTY: Words = ['Your basket is empty.', 'سلتك فارغة.'];

const changeLine =
  (change: (line: CartLine, said: string) => Answer & {words: Words}): Phrase['answer'] =>
  question => {
    const said = question.found.slice(1).find(Boolean) ?? '';
    const line = meantLine(question, said);
    if (!line) {
      return {text: say(EMPTY, question)};
    }
    const {words, ...answer} = change(line, said);
    return {...answer, text: say(words, question)};
  };

const open = (screen: string, params = {}, navigation = 'Common') => ({
  commands: [{action: 'navigation', data: {navigation, screen, params}}],
});

type Place = [named: RegExp, opening: Answer, words: Words];
const listing = (screen: string, platform_id: PlatformType) => open(screen, {platform_id});
const PLACES: Place[] = [
  [
    /\b(?:basket|cart|check ?out|pay)|سلة|سلتي|الدفع/i,
    open('shopping_cart'),
    ['Here is your basket.', 'هذه سلتك.'],
  ],
  [/\borders\b|طلباتي/i, open('Orders', {}, 'Private'), ['Your orders.', 'طلباتك.']],
  [/address|عناوين/i, open('Addresses', {}, 'Private'), ['Your addresses.', 'عناوينك.']],
  [/favou?rite|المفضلة/i, open('Favourites', {}, 'Private'), ['Your favourites.', 'مفضلتك.']],
  [/voucher|قسائم/i, open('Vouchers'), ['Your vouchers.', 'قسائمك.']],
  [/wallet|محفظ/i, open('Wallet', {}, 'Wallet'), ['Your wallet.', 'محفظتك.']],
  [/hotel|فنادق|فندق/i, open('HotelSearch'), ['Where to?', 'إلى أين؟']],
  [
    /restaurants|مطاعم/i,
    listing('PlatformDetails', PlatformType.RESTAURANT),
    ['The restaurants.', 'المطاعم.'],
  ],
  [
    /coffee|caf[eé]s|مقاهي|القهوة/i,
    listing('PlatformDetails', PlatformType.COFFEE),
    ['The cafés.', 'المقاهي.'],
  ],
  [
    /grocer|supermarkets|بقال/i,
    listing('PlatformDetailsGrocery', PlatformType.GROCERY),
    ['The supermarkets.', 'البقالات.'],
  ],
];

function openPlace(question: Question): Answer | undefined {
  const place = PLACES.find(([named]) => named.test(question.text));
  if (place) {
    const [, opening, words] = place;
    return {...opening, text: say(words, question)};
  }
  const vendor = namedVendor(question.world, question.text)?.vendor;
  if (!vendor) {
    return undefined;
  }
  const hasLanding = vendor.design === VendorDesign.LANDING_PAGE;
  const params = {vendor_id: vendor.id, platform_id: vendor.platform, DesignType: vendor.design};
  return {
    ...open(hasLanding ? 'VendorLandingPage' : 'VendorDetails', params),
    text: bold([say(vendor.name, question)]),
  };
}

/** The page that follows an order. An errand has none until it is accepted. */
function trackingOf(order: ReturnType<typeof currentOrders>[number]) {
  const {id: order_id, service_type} = order;
  const status = Number(order.order_status);
  if (service_type === SHOP_ORDER) {
    return open('OrderTrack', {order_id});
  }
  const hasOffers = service_type === ServiceType.BUY_AND_DELIVER && status < ORDER_STATUS.PICKED_UP;
  return status >= ORDER_STATUS.ACCEPTED
    ? open(hasOffers ? 'SelectQuotations' : 'ServiceTrack', {order_id, service_type}, 'Private')
    : undefined;
}

/** "A ride to the airport", from where the customer is. */
function openRides(question: Question): Answer {
  const {text: asked, place, language} = question;
  const bare = (said: string) => wordsOf(said).map(word => word.replace(/^ال/, ''));
  const words = bare(asked);
  const to = LANDMARKS.find(({name}) => words.some(word => bare(name.join(' ')).includes(word)));
  const [here] = describePoint(place, language);
  const params = to && {
    pickup: {lat: place.latitude, lng: place.longitude, address: here?.formatted_address},
    dropoff: {lat: to.latitude, lng: to.longitude, address: say(to.name, question)},
  };
  return {
    commands: [{action: 'navigation', data: {navigation: 'RIDE_NAVIGATOR', params}}],
    text: say(['Choose your car.', 'اختر سيارتك.'], question),
  };
}

/** All that the assistant can do in the app. They come before the cards, which name the same things. */
export const commands: Phrase[] = [
  {
    asks: /\b(?:gone|yesterday'?s) dish|طبق الأمس/i,
    example: ["add yesterday's dish", 'أضف طبق الأمس'],
    isTrial: true,
    answer: question => ({
      commands: [
        {
          action: 'add_to_cart',
          data: {
            products: [{id: 1, name_english: say(["Yesterday's dish", 'طبق الأمس'], question)}],
          },
        },
      ],
      text: say(['It is in your basket.', 'هو في سلتك.'], question),
    }),
  },
  {
    asks: /^(?:please )?add\b(.*)|^(?:من فضلك )?[أا]ضف\s*(.*)/i,
    example: ['add two burgers', 'أضف اثنين برجر'],
    answer: addProducts,
  },
  {
    asks: /^(?:please )?(?:make|change)\b(.*)|^(?:اجعل|خلي|غير)(.*)/i,
    example: ['make it three', 'اجعلها ثلاثة'],
    answer: changeLine(({product_id, product_name}, said) => {
      const quantity = countIn(said) ?? 1;
      return {
        commands: [
          {action: 'update_cart_quantity', data: {products: [{id: product_id, quantity}]}},
        ],
        words: [`**${product_name}**: now ${quantity}.`, `**${product_name}**: الآن ${quantity}.`],
      };
    }),
  },
  {
    asks: /\b(?:empty|clear)\b.*\b(?:cart|basket)|(?:[أا]فرغ|امسح).*سل/i,
    example: ['empty my cart', 'أفرغ سلتي'],
    answer: question =>
      question.talk.cart.length > 0
        ? {
            commands: [{action: 'clear_cart'}],
            text: say(['Are you sure?', 'هل أنت متأكد؟'], question),
          }
        : {text: say(EMPTY, question)},
  },
  {
    asks: /^(?:please )?(?:remove|take out|delete)\b(.*)|^(?:احذف|[أا]زل|شيل)(.*)/i,
    example: ['remove it', 'احذفه'],
    answer: changeLine(({product_id, product_name}) => ({
      commands: [{action: 'remove_from_cart', data: {products: [{id: product_id}]}}],
      words: [`**${product_name}** is out of your basket.`, `لم يعد **${product_name}** في سلتك.`],
    })),
  },
  {
    asks: /^track|^تتبع/i,
    example: ['track my order', 'تتبع طلبي'],
    answer(question) {
      const order = currentOrders(question).find(trackingOf);
      return order && {...trackingOf(order), text: `${order.track_message}.`};
    },
  },
  {
    asks: /^rate\b|^قيم/i,
    example: ['rate my last order', 'قيم طلبي الأخير'],
    answer(question) {
      const {account} = question;
      const asked = account && {...question, account, fields: {is_home_rating: true}};
      return asked && reviewFeatureOf(asked)?.enableOrderReview
        ? {...open('Home', {show_rating: true}), text: say(['How was it?', 'كيف كان؟'], question)}
        : {text: say(['No order waits for a rating.', 'لا يوجد طلب ينتظر التقييم.'], question)};
    },
  },
  {
    asks: /website|الموقع الإلكتروني/i,
    example: ['open your website', 'افتح الموقع الإلكتروني'],
    answer: question => {
      const site = `${question.origin}/w/${question.world.name}/site/${say(['en', 'ar'], question)}`;
      return {
        commands: [{action: 'navigation', data: {navigation: 'Common', url: `${site}/about-us`}}],
        text: say(['It opens beside the app.', 'يفتح بجانب التطبيق.'], question),
      };
    },
  },
  {
    asks: /\b(?:ride|taxi)\b|مشوار|تاكسي/i,
    example: ['a ride to the airport', 'مشوار إلى المطار'],
    answer: openRides,
  },
  {
    asks: /\bcheck ?out\b|الدفع/i,
    example: ['take me to checkout', 'خذني إلى الدفع'],
    answer: openPlace,
  },
  {
    asks: /^(?:please )?(?:open|take me to|go to)\b|^(?:افتح|خذني|اذهب)/i,
    example: ['open Forno Rosso', 'افتح فورنو روسو'],
    answer: openPlace,
  },
];
