import {CommonActions} from '@react-navigation/native';

import {usePopUpAlert} from '@/components/feedback';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {VendorDetailsParams} from '@/navigation/params';
import {rootNavigationRef} from '@/navigation/rootReference';
import type {CartProduct} from '@/records/cart';
import {hasLandingPage} from '@/shop/openVendor';
import {openBasket} from '@/store/cart/basketProxy';
import {resetCartItems} from '@/store/cart/cartSlice';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {coffeeStationMapRouteOr} from '@/store/listing/coffeeStationMap';
import {clearBasket} from '@/store/multiCart/multiCartSlice';
import {updatePlatformId} from '@/store/platform/platformSlice';
import type {RootState} from '@/store/store';
import {prefetchVendorLandingPageData} from '@/store/vendor/landingPrefetch';
import {resetVendorProductListStateAction} from '@/store/vendor/vendorProductlistSlice';

import {type BasketCard, OWN_CART} from './cards';

const lastAdded = (lines: CartProduct[]) => Math.max(...lines.map(line => line.added_at ?? 0));

/** The card's last line with its vendor's design; of several Ridir baskets, of the one last added to. */
function lastLineOf({cart, multiCart}: RootState, card: BasketCard) {
  if (card.id === OWN_CART) {
    return cart.items.at(-1);
  }
  const [basket] = card.baskets
    .flatMap(({basketId}) => multiCart.baskets[basketId] ?? [])
    .sort((one, other) => lastAdded(other.items) - lastAdded(one.items));
  const line = basket?.items.at(-1);
  return line && {...line, DesignType: basket?.vendor_info.DesignType ?? line.DesignType};
}

/** Makes the open Common stack the vertical's landing page under the vendor's. False without one. */
function openOverLanding(name: string, params: VendorDetailsParams) {
  const root = rootNavigationRef.isReady() ? rootNavigationRef.getRootState() : undefined;
  const target = root?.routes.findLast(route => route.name === 'Common')?.state?.key;
  if (!target) {
    return false;
  }
  const {platform_id} = params;
  const landing = coffeeStationMapRouteOr(platform_id, {
    name: 'PlatformDetails',
    params: {platform_id},
  });
  rootNavigationRef.dispatch({
    ...CommonActions.reset({index: 1, routes: [landing, {name, params}]}),
    target,
  });
  if (root?.routes.at(-1)?.name !== 'Common') {
    rootNavigationRef.dispatch(CommonActions.navigate('Common', undefined, {pop: true}));
  }
  return true;
}

/** What the customer can do with the hub's cards. `handedOn` keeps new pages over the assistant's chat. */
export function useBasketActions(handedOn: {isMovaroAI?: boolean}) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const go = useGo();
  const text = useText();
  const {openAlert, closeAlert} = usePopUpAlert();

  const viewBasket = (card: BasketCard) => {
    if (card.id === OWN_CART) {
      go('Common', 'Cart', handedOn);
    } else if (dispatch(openBasket(card.first.basketId))) {
      go('Common', 'Cart', {fromMultiCart: true, ...handedOn});
    }
  };

  const addMore = (card: BasketCard) => {
    const line = lastLineOf(readState(), card);
    if (!line) {
      return;
    }
    const {vendor_id, platform_id, DesignType, treasureId} = line;
    const isLanding = hasLandingPage(line);
    dispatch(resetVendorProductListStateAction());
    if (platform_id) {
      dispatch(updatePlatformId(platform_id));
    }
    if (isLanding) {
      const vendor = {vendorId: vendor_id, vendorParams: null, platformId: platform_id};
      prefetchVendorLandingPageData(dispatch, readState, vendor);
    }
    const screen = isLanding ? 'VendorLandingPage' : 'VendorDetails';
    const params = {
      img_url: '',
      enable_info: false,
      vendor_id,
      platform_id,
      DesignType,
      category_id: isLanding ? '' : line.category_id,
      infinite_scroll_disabled: line.infinite_scroll_disabled ?? false,
      treasureId,
      ...handedOn,
    };
    if (handedOn.isMovaroAI || !openOverLanding(screen, params)) {
      go('Common', screen, params);
    }
  };

  const deleteBaskets = (cards: BasketCard[], onDeleted: () => void) => {
    const remove = () => {
      closeAlert();
      for (const {system, basketId} of cards.flatMap(card => card.baskets)) {
        dispatch(system === 'legacy' ? resetCartItems() : clearBasket({basket_id: basketId}));
      }
      onDeleted();
    };
    openAlert({
      title:
        cards.length > 1
          ? text('hub_delete_baskets', 'Delete the selected baskets?')
          : text('hub_delete_basket', 'Delete this basket?'),
      message: text('hub_delete_message', 'This cannot be undone.'),
      footerType: 'horizontal',
      buttons: [
        {label: text('cancel', 'Cancel'), variant: 'secondary', onPress: closeAlert},
        {label: text('delete', 'Delete'), variant: 'danger_fill', onPress: remove},
      ],
    });
  };

  return {viewBasket, addMore, deleteBaskets};
}
