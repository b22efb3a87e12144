import {PlatformType} from '@/constants/enumerations';
import {GetPlatformName} from '@/services/platformName';
import {sumOf} from '@/store/cart/lines';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {currencyOf} from '@/store/country/market';
import {selectIsAiAssistantUsed} from '@/store/movaroAI/attribution';
import {getMultiCartCommonProps} from '@/store/multiCart/cartEvents';
import type {CheckoutOrder} from '@/store/orderPlacing/checkoutOrder';
import {selectOrderPlacing} from '@/store/orderPlacing/orderPlacingSlice';
import type {RootState} from '@/store/store';

/** All that the events tell of an order. Take it before the carts and the campaign are emptied. */
export function orderFacts(state: RootState, order: CheckoutOrder, promoCode: string) {
  const {cart, app, services} = state;
  const {initaldata, ...checkout} = selectOrderPlacing(state);
  const [first] = order.cartLines;
  const vendor = selectVendorDetailsOf(state, first?.vendor_id) ?? {};
  const donations = cart.charity.Products;
  const isCharityVertical = first?.platform_id === PlatformType.CHARITY;
  return {
    ...order,
    openedBy: checkout.openedBy,
    promoCode,
    vendorId: first?.vendor_id,
    vendorName: order.baskets[0]?.vendorName ?? '',
    cuisine: vendor.slogan_tag_english ?? vendor.cuisines?.map(({name}) => name).join(', ') ?? '',
    platformId: first?.platform_id,
    platformName: order.from === 'tamween' ? 'Tamween' : GetPlatformName(first?.platform_id),
    sub_total: initaldata?.sub_total ?? 0,
    total_to_be_paid: initaldata?.total_to_be_paid ?? initaldata?.total_amount ?? 0,
    currency: currencyOf(state),
    ai_assistant_used: selectIsAiAssistantUsed(state),
    utmParams: services.utmParams,
    cartProps: getMultiCartCommonProps(state),
    schedule: {
      'Scheduled order': checkout.isScheduleOrder,
      ...(checkout.isScheduleOrder && {
        'Scheduled delivery date': checkout.ScheduleChoosenDate,
        'Scheduled delivery time': checkout.ScheduleChoosenTime,
      }),
    },
    isCharityOrder: isCharityVertical || donations.length > 0,
    charity: {
      is_charity_vertical: isCharityVertical,
      has_charity_addon: donations.length > 0,
      charity_products_count: donations.length,
      charity_entry_source: app.flowData.source,
    },
    donations: {
      has_charity: donations.length > 0,
      charity_items_count: donations.length,
      charity_total: cart.charity.cartTotalValue ?? 0,
    },
    /** At the listed prices, without promotions. */
    donatedValue: sumOf(donations, ({Product, product_price, quantity}) => {
      const price = Number(Product.price ?? product_price);
      return Number.isFinite(price) ? price * quantity : 0;
    }),
  };
}
export type OrderFacts = ReturnType<typeof orderFacts>;

export const checkoutTypeOf = ({baskets}: OrderFacts) =>
  baskets.length > 1 ? 'multi_checkout' : 'single_vendor_checkout';
