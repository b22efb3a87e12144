import {ATTRIBUTION_EVENTS, IS_OPERATOR_BUILD} from './buildSettings';

/** The events that the attribution service counts, each with the token that the local back end shows. */
const LOCAL_TOKENS = {
  /** Also for "Signup". */
  userInfo: 'usrinf',
  registration: 'regist',
  platformCategoryClick: 'plcatc',
  switchVendorViewType: 'swview',
  vendorOpen: 'vnopen',
  vendorPageCategoryClick: 'vncatc',
  bookmarkVendor: 'bkmark',
  shareVendor: 'shvend',
  shareProduct: 'shprod',
  addItemToCart: 'addcrt',
  enterPromoCode: 'promoc',
  placingOrder: 'placng',
  placedOrder: 'placed',
  orderPlaced: 'ordplc',
  placedFirstOrder: 'frstor',
  paymentFailed: 'payfal',
  completeCheckoutFlowers: 'ccflow',
  completeCheckoutGrocery: 'ccgroc',
  completeCheckoutMarket: 'ccmark',
  completeCheckoutPharmacy: 'ccphar',
  completeCheckoutRestaurants: 'ccrest',
  completeCheckoutStars: 'ccstar',
  firstPurchaseFlowers: 'fpflow',
  firstPurchaseGrocery: 'fpgroc',
  firstPurchaseMarket: 'fpmark',
  firstPurchasePharmacy: 'fpphar',
  firstPurchaseRestaurants: 'fprest',
  firstPurchaseSaloons: 'fpsalo',
  firstPurchaseStars: 'fpstar',
  firstPurchaseHotels: 'fphotl',
  firstPurchaseRides: 'fpride',
};

const given = new Map(ATTRIBUTION_EVENTS.map(pair => pair.split('=') as [string, string]));

/** The second argument of `recordEvent`. An event that the operator gave no token is not counted. */
export const ATTRIBUTION_TOKENS = Object.fromEntries(
  Object.entries(LOCAL_TOKENS).map(([name, local]) => [
    name,
    given.get(name) ?? (IS_OPERATOR_BUILD ? '' : local),
  ]),
) as typeof LOCAL_TOKENS;
