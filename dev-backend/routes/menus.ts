import {type Context, Hono} from 'hono';

import {type Asked, readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {ordersOf} from '@dev-backend/orders/orders';
import {refuse} from '@dev-backend/refuse';
import {serve, serveCustomer} from '@dev-backend/serve';
import {filteredMenuRecord} from '@dev-backend/shops/page/filteredMenu';
import {menuReply} from '@dev-backend/shops/page/menu';
import {vendorsIn} from '@dev-backend/shops/town';

import {
  productCategory,
  productList,
  productsFiltered,
  publicProducts,
  vendorHistory,
} from '@/records/routes/menu';
import {isRecord} from '@/records/shape';

export const menuRoutes = new Hono<TownEnv>();

const NO_MENU = ['This menu is no longer available.', 'لم تعد هذه القائمة متاحة.'] as const;
const PAGE_SIZE = 24;

const vendorOf = ({world, fields}: Asked) => vendorsIn(world)[readNumber(fields.vendor_id) ?? 0];

function answerMenu(asked: Asked, context: Context<TownEnv>) {
  const vendor = vendorOf(asked);
  return vendor
    ? context.body(menuReply(vendor, asked, readNumber(asked.fields.category_id)), 200, {
        'Content-Type': 'application/json',
      })
    : refuse(context, 404, NO_MENU);
}

serve(menuRoutes, productList, answerMenu);
serve(menuRoutes, productCategory, answerMenu);
serve(menuRoutes, publicProducts, answerMenu);

serve(menuRoutes, productsFiltered, (asked, context) => {
  const {params, start, end} = asked.fields;
  const vendor = vendorOf(asked);
  const chosen = Object.fromEntries(
    [params]
      .flat()
      .flatMap(one =>
        isRecord(one) ? Object.entries(one) : [...new URLSearchParams(readText(one))],
      ),
  );
  const page = {start: readNumber(start) ?? 0, size: readNumber(end) ?? PAGE_SIZE};
  return vendor
    ? {data: filteredMenuRecord(vendor, asked, chosen, page)}
    : refuse(context, 404, NO_MENU);
});

serveCustomer(menuRoutes, vendorHistory, ({world, account, fields}) => ({
  data: ordersOf(world, account.id)
    .filter(
      order => order.vendor_id === readNumber(fields.vendor_id) && order.cancelled_at === null,
    )
    .flatMap(({lines}) => lines.map(({product_id}) => ({id: product_id}))),
}));
