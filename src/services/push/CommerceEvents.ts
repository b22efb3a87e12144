import {logCommerceEvent} from '@/device/commerceEvents';

type Item = Partial<Record<'item_id' | 'item_name' | 'item_brand' | 'item_category', string>>;

const withValue = (event: string, value: number, more: Record<string, unknown>) =>
  logCommerceEvent(event, {value, currency: 'qar', ...more});

const withItems = (event: string) => (value: number, items: Item[]) =>
  withValue(event, value, {items});

const withOneItem =
  (event: string) =>
  (value: number, item_id: string, item_name: string, item_brand: string, item_category: string) =>
    withValue(event, value, {items: [{item_brand, item_id, item_name, item_category}]});

/** The shop events that the push vendor's own analytics knows by name. */
export class CommerceEvents {
  trackScreen = (screen_name: string, screen_class: string) =>
    logCommerceEvent('screen_view', {screen_name, screen_class});

  FCMSearchEvent = (search_term: string) => logCommerceEvent('search', {search_term});
  FCMLoginEvent = (method: string) => logCommerceEvent('login', {method});
  FCMSignUpEvent = (method: string) => logCommerceEvent('sign_up', {method});
  FCMAddToFavouriteEvent = withOneItem('add_to_wishlist');
  FCMAddToCartEvent = withOneItem('add_to_cart');
  FCMAddPaymentInfoEvent = (value: number, items: Item[], payment_type: string) =>
    withValue('add_payment_info', value, {items, payment_type});
  FCMCheckoutEvent = withItems('begin_checkout');
  FCMPurchaseEvent = withItems('purchase');
  FCMRemoveFromCartEvent = withItems('remove_from_cart');
  FCMViewCartEvent = withItems('view_cart');
  FCMViewItemEvent = withItems('view_item');
  FCMViewItemListEvent = (item_list_name: string) =>
    logCommerceEvent('view_item_list', {item_list_name});
  FCMAppOpenEvent = () => logCommerceEvent('app_open');
  FCMShareEvent = (content_type: string, item_id: string, method: string) =>
    logCommerceEvent('share', {content_type, item_id, method});
  FCMAddCustomEvents = (name: string, parameters: Record<string, unknown>) =>
    logCommerceEvent(name, parameters);
}
