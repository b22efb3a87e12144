import {Hono} from 'hono';

import {type Asked, readNumber, type TownEnv} from '@dev-backend/asked';
import type {TownLine} from '@dev-backend/orders/order';
import {ordersIn} from '@dev-backend/orders/orders';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {vendorDetailsRecord} from '@dev-backend/shops/page/details';
import {priceLine} from '@dev-backend/shops/priceLine';
import {productDetailsRecord} from '@dev-backend/shops/productDetails';
import {findProduct} from '@dev-backend/shops/products';
import {vendorsIn} from '@dev-backend/shops/town';
import {say} from '@dev-backend/words';

import type {ProductDetails} from '@/records/productDetails';
import {reorderGet} from '@/records/routes/reorder';
import {visibleChoices} from '@/utils/price/options';

/** The town's old orders kept no choices: they took the first options that were required. */
const usualChoices = ({options}: ProductDetails) =>
  visibleChoices(
    options.map(group => ({
      ...group,
      options: group.options.map((option, index) => {
        const added = index < group.min_selection;
        return {...option, added, quantity: added ? 1 : 0};
      }),
    })),
  );

const chosen = <Entry extends {added?: boolean}>(entries: Entry[] = []) =>
  entries.filter(({added}) => added);

function pastLine(asked: Asked, line: TownLine) {
  const {product_id, quantity} = line;
  const found = findProduct(asked.world, product_id);
  if (!found) {
    return {product_id, name_english: say(line.name, asked), is_available: false};
  }
  const details = productDetailsRecord(found.product, found.vendor, asked);
  const {productImageList: _, ...product} = details;
  const sent = line.sent ?? {product_id, optionList: usualChoices(details)};
  const priced = priceLine(asked.world, sent, asked.language);
  const isInStock = !product.use_stock_system || (product.current_stock ?? 0) >= quantity;
  return {
    ...product,
    is_available: Boolean(priced?.isComplete) && !product.soldout && isInStock,
    Quantity: quantity,
    comment: line.comments ?? null,
    addons: chosen(priced?.adonsList).map(({id, name_english, price}) => ({
      id,
      name_english,
      addon_cost: price.toFixed(2),
    })),
    removes: chosen(priced?.removeList).map(({id, name_english}) => ({
      id,
      item_name: name_english,
    })),
    options: (priced?.optionList ?? [])
      .map(group => ({
        id: group.id,
        english_name: group.english_name,
        group_min_selection: group.min_selection,
        group_max_selection: group.max_selection,
        free_selection: group.free_selection,
        options: chosen(group.options),
      }))
      .filter(group => group.options.length > 0),
  };
}

export const reorderRoutes = new Hono<TownEnv>();

serveCustomer(reorderRoutes, reorderGet, (asked, context) => {
  const order = ordersIn(asked.world)[readNumber(asked.fields.order_id) ?? 0];
  const vendor = vendorsIn(asked.world)[order?.vendor_id ?? 0];
  if (!vendor || order?.customer_id !== asked.account.id) {
    return refuse(context, 404, ['This order cannot be repeated.', 'لا يمكن تكرار هذا الطلب.']);
  }
  const products = order.lines.map(line => pastLine(asked, line));
  const isAllGone = products.every(product => !product.is_available);
  return {
    data: {
      vendor: vendorDetailsRecord(vendor, asked),
      products,
      show_alert_message: isAllGone,
      navigate_to_vendor: isAllGone,
    },
  };
});
