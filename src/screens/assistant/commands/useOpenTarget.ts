import {useNavigation} from '@react-navigation/native';

import {PlatformType} from '@/constants/enumerations';
import {usePresence} from '@/hooks/usePresence';
import {isRecord, oneOf, text} from '@/records/shape';
import {getOrderAgainAction} from '@/store/home/orderAgainRequests';
import {useAppDispatch} from '@/store/hooks';
import {coffeeStationMapScreenOr} from '@/store/listing/coffeeStationMap';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {openOfferedRating} from '@/store/rating/ratingSteps';
import type {AppDispatch, RootState} from '@/store/store';

const CART_NAMES = [
  'Cart',
  'cart',
  'CART',
  'ShoppingCart',
  'shopping_cart',
  'basket',
  'Basket_cart',
];

/** The assistant has many names for the carts; one page shows them all. */
const normalizeMovaroAIBasketScreenName = (name: string) =>
  CART_NAMES.includes(name.trim()) ? 'Basket' : name;

const vertical = oneOf(...Object.values(PlatformType).filter(id => typeof id === 'number'));

/** Offers to rate the last order, if it still waits for that and the customer still looks here. */
const fetchRatingData =
  (isPresent: () => boolean) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    if (getState().splash.splashData.enable_order_review) {
      const orderAgainParams = {useOld: false, is_home_rating: true};
      const {data} = await dispatch(getOrderAgainAction(orderAgainParams)).unwrap();
      if (data.reviewFeature && isPresent()) {
        dispatch(openOfferedRating(data.reviewFeature));
      }
    }
  };

/** What a command, or an element of an answer's page, may name. */
export type NavigationTarget = {navigation?: unknown; screen?: unknown; params?: unknown};

/**
 * Gives the function that opens what the assistant names: a screen over its chat, or the rating of the
 * last order. The screen decides what it makes of its parameters, as with any link.
 */
export function useOpenTarget() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isPresent = usePresence();

  return function openTarget({navigation: stack, screen, params}: NavigationTarget) {
    const navigatorName = text.read(stack);
    if (!navigatorName) {
      return;
    }
    const given = isRecord(params) ? params : {};
    const platform_id = vertical.read(given.platform_id ?? given.platform);
    if (platform_id) {
      dispatch(updatePlatformId(platform_id));
    }
    if (given.show_rating === true) {
      // Without an answer there is no order to rate.
      dispatch(fetchRatingData(isPresent)).catch(() => {});
      return;
    }
    const name = normalizeMovaroAIBasketScreenName(text.read(screen) || navigatorName);
    const target = coffeeStationMapScreenOr(platform_id, {
      screen: name,
      params: {...given, isMovaroAI: true},
    });
    navigation.navigate('MovaroAIDynamicModal', {
      navigatorName,
      screenName: target.screen,
      params: target.params,
    });
  };
}
