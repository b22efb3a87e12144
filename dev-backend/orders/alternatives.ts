import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import {balanceOf} from '@dev-backend/checkout/means';
import type {SignedIn} from '@dev-backend/guards';
import {moveWallet} from '@dev-backend/payments/wallet';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {findProduct, menuOf, productRecord, promotionFields} from '@dev-backend/shops/products';
import {money} from '@dev-backend/town/money';
import {warePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import {suggestionsGet, suggestionsPlace, suggestionsVerify} from '@/records/routes/alternatives';
import {list, needed, number, orElse, record} from '@/records/shape';
import {roundToCents} from '@/utils/price/cents';

import {orderTotal, type TownLine, type TownOrder} from './order';
import {isCurrentOrder} from './orderClock';
import {ordersOf, resumeOrder} from './orders';

export const alternativeRoutes = new Hono<TownEnv>();

const CASH = 1;
const OFFERED = 6;
const NOTHING_MISSING = ['Nothing is missing from this order.', 'لا ينقص هذا الطلب شيء.'] as const;
const UNDECIDED = [
  'Please replace or remove each missing item.',
  'يرجى استبدال كل صنف ناقص أو إزالته.',
] as const;

const waitingOrder = ({world, account, fields}: SignedIn) =>
  ordersOf(world, account.id).find(
    order =>
      order.id === readNumber(fields.order_id) &&
      order.missing.length > 0 &&
      isCurrentOrder(order, now(world).getTime()),
  );

/** A line's `reference_id` is its position in the order, from 1. */
const missingLines = (order: TownOrder) =>
  order.lines
    .map((line, index) => ({line, reference_id: index + 1}))
    .filter(({line}) => order.missing.includes(line.product_id));

/** From the same shelf first, then the nearest in price. */
function offersFor({world}: SignedIn, order: TownOrder, line: TownLine) {
  const found = findProduct(world, line.product_id);
  if (!found) {
    return [];
  }
  const {vendor, product: lost} = found;
  const distance = ({category, price}: typeof lost) =>
    (category.id === lost.category.id ? 0 : 1000) + Math.abs(price - line.price);
  return menuOf(world, vendor)
    .filter(({id, stock, price}) => !order.missing.includes(id) && stock !== 0 && price > 0)
    .sort((one, other) => distance(one) - distance(other))
    .slice(0, OFFERED)
    .map(product => ({product, vendor}));
}

serveCustomer(alternativeRoutes, suggestionsGet, (asked, context) => {
  const order = waitingOrder(asked);
  if (!order) {
    return refuse(context, 400, NOTHING_MISSING);
  }
  const suggestions = missingLines(order).map(({line, reference_id}) => {
    const lost = findProduct(asked.world, line.product_id);
    return {
      product_id: line.product_id,
      reference_id,
      product_name: say(line.name, asked),
      product_image: lost && warePicture(asked, lost.product),
      product_price: line.price.toFixed(2),
      quantity: line.quantity,
      suggested_products: offersFor(asked, order, line).map(({product, vendor}) => ({
        ...promotionFields(product),
        product_id: product.id,
        reference_id,
        product_name: say(product.name, asked),
        product_image: warePicture(asked, product),
        tags: productRecord(product, vendor, asked).tags,
      })),
    };
  });
  return {data: {numSuggestions: suggestions.length, suggestions}};
});

const answers = orElse(list(record({product_id: needed(number), reference_id: number})), []);
const choices = record({selected_products: answers, removed_products: answers});

/** The order as the choices would leave it; nothing unless each missing line has exactly one answer. */
function changedOrder(asked: SignedIn) {
  const order = waitingOrder(asked);
  const chosen = choices.read(asked.fields);
  if (!order || !chosen) {
    return undefined;
  }
  const lines = order.lines.filter(line => !order.missing.includes(line.product_id));
  for (const {line, reference_id} of missingLines(order)) {
    const selected = chosen.selected_products.find(one => one.reference_id === reference_id);
    const isRemoved = chosen.removed_products.some(one => one.reference_id === reference_id);
    const offer = offersFor(asked, order, line).find(
      one => one.product.id === selected?.product_id,
    );
    if (Boolean(offer) === isRemoved) {
      return undefined;
    }
    if (offer) {
      const {id, name} = offer.product;
      const price = promotionFields(offer.product).promotion_price;
      lines.push({product_id: id, name, quantity: 1, price});
    }
  }
  const total = orderTotal({...order, lines});
  return {order, lines, total, difference: roundToCents(total - orderTotal(order))};
}

const amount = (asked: SignedIn, value: number) =>
  money(asked, Math.abs(value).toFixed(2)).replace(' ', '\u00A0');

const walletCovers = (asked: SignedIn, difference: number) =>
  difference > 0 && balanceOf(asked) >= difference;

serveCustomer(alternativeRoutes, suggestionsVerify, (asked, context) => {
  const changed = changedOrder(asked);
  if (!changed) {
    return refuse(context, 400, UNDECIDED);
  }
  const {difference, total} = changed;
  const [by, sum] = [amount(asked, difference), amount(asked, total)];
  if (walletCovers(asked, difference)) {
    const walletConfirmMessage = {
      title: say(['Pay the difference', 'ادفع الفرق'], asked),
      description: say(
        [
          `Your order costs **${by}** more. Take it from your wallet?`,
          `زادت قيمة طلبك **${by}**. هل نخصمها من محفظتك؟`,
        ],
        asked,
      ),
      confirmButton: say(['Use my wallet', 'استخدم محفظتي'], asked),
      cancelButton: say(['Pay on delivery', 'الدفع عند الاستلام'], asked),
    };
    return {data: {confirmUseWalletBalance: true, walletConfirmMessage}};
  }
  const change =
    difference > 0
      ? say([`Your order costs **${by}** more. `, `زادت قيمة طلبك **${by}**. `], asked)
      : say([`Your order costs **${by}** less. `, `قلّت قيمة طلبك **${by}**. `], asked);
  const confirmMessage = {
    title: say(['Confirm your changes', 'أكّد التغييرات'], asked),
    description:
      (difference === 0 ? '' : change) +
      say([`Its total is **${sum}**.`, `الإجمالي **${sum}**.`], asked),
    confirmButton: say(['Confirm', 'تأكيد'], asked),
    cancelButton: say(['Not yet', 'ليس الآن'], asked),
  };
  return {data: {confirmUseWalletBalance: false, confirmMessage}};
});

serveCustomer(alternativeRoutes, suggestionsPlace, (asked, context) => {
  const changed = changedOrder(asked);
  if (!changed) {
    return refuse(context, 400, UNDECIDED);
  }
  const {world, account, fields} = asked;
  const {order, lines, difference} = changed;
  const isFromWallet = fields.useWalletBalance === true && walletCovers(asked, difference);
  const isRefunded = difference < 0 && order.payment_mode !== CASH;
  if (isFromWallet || isRefunded) {
    moveWallet(world, account.id, -difference, [
      `Changes to order ${order.id}`,
      `تعديل الطلب ${order.id}`,
    ]);
  }
  order.lines = lines;
  resumeOrder(world, order);

  const title = isRefunded
    ? say(['Back in your wallet:', 'أُعيد إلى محفظتك:'], asked)
    : isFromWallet
      ? say(['Paid from your wallet:', 'خُصم من محفظتك:'], asked)
      : difference > 0 && say(['To pay on delivery:', 'يُدفع عند الاستلام:'], asked);
  return {
    data: {
      message: {
        title: say(['Your order is updated', 'تم تحديث طلبك'], asked),
        subtitle: say(['The shop is getting it ready.', 'يعمل المتجر على تجهيزه.'], asked),
      },
      paymentMessage: title ? {title, description: amount(asked, difference)} : null,
    },
  };
});
