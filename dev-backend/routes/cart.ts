import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import {type LostLine, lostLines} from '@dev-backend/checkout/checkOrder';
import {serve} from '@dev-backend/serve';
import {offersPayLater, payLaterOf} from '@dev-backend/shops/page/payLater';
import {vendorsIn} from '@dev-backend/shops/town';
import {money} from '@dev-backend/town/money';
import {say} from '@dev-backend/words';

import {basketItemsVerify, payLaterCheck} from '@/records/routes/cart';
import {list, number, orElse, record} from '@/records/shape';

export const cartRoutes = new Hono<TownEnv>();

const sentLines = list(
  record({item_id: orElse(number, 0), id: orElse(number, 0), Quantity: orElse(number, 1)}),
);

serve(cartRoutes, basketItemsVerify, asked => {
  const lines = sentLines.read(asked.fields.basket) ?? [];
  const statusOf = ({isRemoved, stock}: LostLine) => {
    if (isRemoved) {
      return say(['No longer offered', 'لم يعد متوفراً'], asked);
    }
    return stock > 0
      ? say([`Only ${stock} left`, `بقي ${stock} فقط`], asked)
      : say(['Sold out', 'نفدت الكمية'], asked);
  };
  // By the rule of the verification, so that the cart marks every line that the checkout would refuse.
  const unavailable = lostLines(asked.world, lines).flatMap(lost =>
    lines
      .filter(({id}) => id === lost.id)
      .map(({item_id}) => ({item_id, status_text: statusOf(lost)})),
  );
  return {data: {unavailable}};
});

const [LEAST, MOST] = [100, 2000];

serve(cartRoutes, payLaterCheck, asked => {
  const town = vendorsIn(asked.world);
  const vendors = (list(number).read(asked.fields.vendor_ids) ?? []).flatMap(id => town[id] ?? []);
  const [first] = vendors;
  if (!first || !vendors.every(offersPayLater)) {
    return {data: {is_available: false, reason: {code: 'not_available'}, widget: null}};
  }
  const total = readNumber(asked.fields.total_price) ?? 0;
  const is_eligible = total >= LEAST && total <= MOST;
  const message = say(
    [
      `For orders of ${money(asked, LEAST)} to ${MOST}`,
      `للطلبات من ${money(asked, LEAST)} إلى ${money(asked, MOST)}`,
    ],
    asked,
  );
  const reason = is_eligible ? null : {code: 'amount_out_of_range', message};
  return {data: {is_available: true, is_eligible, reason, widget: payLaterOf(first, asked)}};
});
