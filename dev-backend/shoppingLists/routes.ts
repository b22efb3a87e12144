import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {refuse} from '@dev-backend/refuse';
import {serve, serveCustomer} from '@dev-backend/serve';
import {vendorsIn} from '@dev-backend/shops/town';
import {vendorLogo} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import {
  keywordFromImage,
  listFromImage,
  sharedShoppingListGet,
  shoppingListCreate,
  shoppingListDelete,
  shoppingListGet,
  shoppingListsGet,
  shoppingListUpdate,
} from '@/records/routes/shoppingList';
import {list, needed, number, orElse, record, text} from '@/records/shape';

import {listRecord, shareCodeOf, shoppingListsIn, type TownList} from './lists';

export const shoppingListRoutes = new Hono<TownEnv>();

const GONE = ['This list no longer exists.', 'هذه القائمة لم تعد موجودة.'] as const;
const INCOMPLETE = ['A list needs a name and a shop.', 'تحتاج القائمة إلى اسم ومتجر.'] as const;
const NO_IMAGE = ['The photo could not be read.', 'تعذّرت قراءة الصورة.'] as const;

/** What every photo of a list says, with the confidence of each line. */
const HANDWRITTEN = [
  [['Milk', 'حليب'], 97],
  [['Eggs', 'بيض'], 93],
  [['Bread', 'خبز'], 88],
  [['Tomatoes', 'طماطم'], '71'],
  [['Chicken', 'دجاج'], 46],
] as const;

const selections = list(record({product_id: needed(number), search_term: orElse(text, '')}));

const listsOf = ({world, account}: SignedIn) =>
  Object.values(shoppingListsIn(world)).filter(one => one?.customer === account.id);

const ownList = (asked: SignedIn) =>
  listsOf(asked).find(({id}) => id === readNumber(asked.fields.shopping_list_id));

function keep(kept: TownList, asked: SignedIn) {
  const items = [...new Map(kept.items.map(item => [item.product_id, item])).values()];
  shoppingListsIn(asked.world)[kept.id] = {...kept, items};
  return {data: {shopping_list: listRecord({...kept, items}, asked)}};
}

serveCustomer(shoppingListRoutes, shoppingListsGet, asked => {
  const vendorId = readNumber(asked.fields.vendor_id);
  const lists = listsOf(asked).filter(({vendor_id}) => !vendorId || vendor_id === vendorId);
  // Also shops without a list: they are the choices for a new one.
  const vendors = Object.values(vendorsIn(asked.world)).filter(
    ({id, platform}) =>
      platform === PlatformType.GROCERY || lists.some(({vendor_id}) => vendor_id === id),
  );
  return {
    data: {
      shopping_lists: lists.toReversed().map(one => listRecord(one, asked)),
      vendors: vendors.map(vendor => ({
        id: vendor.id,
        name: say(vendor.name, asked),
        logo: vendorLogo(asked, vendor),
      })),
    },
  };
});

serveCustomer(shoppingListRoutes, shoppingListCreate, (asked, context) => {
  const {fields, world, account} = asked;
  const name = readText(fields.name);
  const vendor = vendorsIn(world)[readNumber(fields.vendor_id) ?? 0];
  if (!name || !vendor) {
    return refuse(context, 400, INCOMPLETE);
  }
  const created: TownList = {
    id: Math.max(0, ...Object.keys(shoppingListsIn(world)).map(Number)) + 1,
    customer: account.id,
    vendor_id: vendor.id,
    name: [name, name],
    description: readText(fields.description),
    items: selections.read(fields.items) ?? [],
  };
  return keep(created, asked);
});

// Before the route with an id, which would take "shared" for one.
serve(shoppingListRoutes, sharedShoppingListGet, (asked, context) => {
  const found = Object.values(shoppingListsIn(asked.world)).find(
    one => one && shareCodeOf(one) === asked.fields.enc_id,
  );
  return found ? {data: {shopping_list: listRecord(found, asked)}} : refuse(context, 404, GONE);
});

serveCustomer(shoppingListRoutes, shoppingListGet, (asked, context) => {
  const found = ownList(asked);
  return found ? {data: {shopping_list: listRecord(found, asked)}} : refuse(context, 404, GONE);
});

serveCustomer(shoppingListRoutes, shoppingListUpdate, (asked, context) => {
  const found = ownList(asked);
  if (!found) {
    return refuse(context, 404, GONE);
  }
  const {fields} = asked;
  const name = readText(fields.name);
  const removed = list(number).read(fields.remove_item_ids) ?? [];
  const added = selections.read(fields.items) ?? [];
  // What is added takes the place of what is removed.
  const items = found.items.flatMap(item => (removed.includes(item.product_id) ? added : item));
  const naming = name
    ? {name: [name, name] as const, description: readText(fields.description)}
    : {};
  return keep({...found, ...naming, items: [...items, ...added]}, asked);
});

serveCustomer(shoppingListRoutes, shoppingListDelete, (asked, context) => {
  const found = ownList(asked);
  if (!found) {
    return refuse(context, 404, GONE);
  }
  delete shoppingListsIn(asked.world)[found.id];
  return {message_en: 'The list was deleted.'};
});

serveCustomer(shoppingListRoutes, listFromImage, (asked, context) => {
  const items = HANDWRITTEN.map(([name, confidence]) => ({name: say(name, asked), confidence}));
  return readText(asked.fields.image) ? {data: {items}} : refuse(context, 400, NO_IMAGE);
});

serve(shoppingListRoutes, keywordFromImage, (asked, context) =>
  readText(asked.fields.image)
    ? {data: {text: say(['Chocolate', 'شوكولاتة'], asked)}}
    : refuse(context, 400, NO_IMAGE),
);
