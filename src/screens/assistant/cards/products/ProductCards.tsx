import {useNavigation} from '@react-navigation/native';
import {memo} from 'react';

import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import type {Product} from '@/records/product';
import {isRecord, list, opaque} from '@/records/shape';
import {useAnimationRegistry} from '@/screens/assistant/animation/MovaroAIAnimationProvider';
import {CardStrip} from '@/screens/assistant/cards/kit/CardStrip';
import {
  movaroInVendorSearchTerm,
  namesVertical,
  searchFacts,
  useOpenSearch,
  vendorOfSearch,
} from '@/screens/assistant/cards/search';
import {
  type ChatProduct,
  looseProduct,
  withPicture,
} from '@/screens/assistant/commands/looseProduct';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {useOpenVendor} from '@/shop/openVendor';
import {productKey, tileActions, useSectionProductActions} from '@/shop/products/productActions';
import {setCartAiAssistantUsed} from '@/store/cart/cartSlice';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {getMultiCartCommonProps} from '@/store/multiCart/cartEvents';
import {updatePlatformId} from '@/store/platform/platformSlice';
import type {PictureSize} from '@/utils/pictures';
import {wp} from '@/utils/sizing';

import {CARD_WIDTH, MovaroAIProductCard} from './MovaroAIProductCard';

/** The first product only now brings the basket's button, where it is to land. */
const BEFORE_FLIGHT_MS = 150;
const STEP_EVENTS = {
  plus: 'movaro_ai_product_quantity_increased',
  minus: 'movaro_ai_product_quantity_decreased',
};
const PICTURES: PictureSize[] = ['imageSquare', 'imageBig'];
/** With `wantedUnits` a product's page begins with the customer's wish, too. */
const PAGE = {wantedUnits: 1};

const isShowable = ({name_english, product_img, product_image, ...product}: Product) =>
  Boolean(name_english || product_img || product_image || product.product_price) ||
  product.has_options === 1;

/** The products of an answer as the app's lists have them. */
function useProducts(given: unknown) {
  const readState = useReadState();
  const vendorOf = (id: unknown) => selectVendorDetailsOf(readState(), Number(id));
  return (list(opaque).read(given) ?? [])
    .flatMap(entry => looseProduct(entry, vendorOf(entry.vendor_id)) ?? [])
    .filter(isShowable);
}

function useProductResultActions() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {triggerAnimation} = useAnimationRegistry();
  const {addOne} = useAddToCart();
  const {callDetails} = useSectionProductActions('Movaro AI', PICTURES, undefined, PAGE);

  async function add(product: Product & Pick<ChatProduct, 'comments'>) {
    haptic('impactLight');
    const isAdded = await addOne(withPicture(product), null, 'Movaro AI', {
      comments: product.comments,
      event: {'Product id': product.product_id},
      sendToFirebase: true,
    });
    if (isAdded) {
      dispatch(setCartAiAssistantUsed(true));
      setTimeout(() => triggerAnimation(product.id), BEFORE_FLIGHT_MS);
    }
  }

  const recordStep = (product: Product, step: 'plus' | 'minus', count: number) =>
    AnalyticService.recordEvent(STEP_EVENTS[step], null, {
      'Screen Name': 'Movaro AI',
      'Product id': product.product_id,
      'Product name': product.name_english,
      'Vendor Name': product.vendor_name ?? '',
      'Vendor ID': product.vendor_id ?? '',
      Price: product.product_price ?? '',
      'Current Quantity': String(count),
      platform_id: product.platform_id,
      has_options: product.has_options ?? 0,
      price_on_selection: product.price_on_selection ?? 0,
      ...getMultiCartCommonProps(readState()),
    });

  return {...tileActions({cartValidationFunc: add, callDetails}), onStep: recordStep};
}

/** Leads to all results of a search: inside its vendor, or in the app's own search. */
function useSeeAllProducts(search: unknown, products: Product[]) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const openVendor = useOpenVendor();
  const openSearch = useOpenSearch();

  /** Vendors that are opened from the results leave their vertical behind. */
  function keepVertical() {
    const {platform_id} = readState().platform;
    const stop = navigation.addListener('focus', () => {
      stop();
      dispatch(updatePlatformId(platform_id));
    });
  }

  return () => {
    AnalyticService.recordEvent('movaro_ai_product_see_all_clicked', null, {
      'Screen Name': 'Movaro AI',
      'Total Products': products.length,
      ...searchFacts(search),
    });
    AnalyticService.recordEvent('movaro_ai_see_all_pressed', null, {
      Screen: 'MovaroAI',
      Card_Type: 'products',
    });
    const vendor = vendorOfSearch(search, products[0]);
    if (vendor) {
      const event = {
        'Screen Name': 'Movaro AI',
        'Vendor ID': vendor.vendor_id,
        From: 'Movaro AI',
        see_all: true,
      };
      const {DesignType, infinite_scroll_disabled = false} = vendor;
      const sought = movaroInVendorSearchTerm(search);
      openVendor(vendor, event, {
        isMovaroAI: true,
        DesignType,
        infinite_scroll_disabled,
        ...(sought && {search_term: sought}),
      });
      return;
    }
    const isGlobal = !namesVertical(search);
    if (isGlobal) {
      keepVertical();
    }
    openSearch(search, {isGlobal});
  };
}

type Props = {
  /** As the answer has brought them. */
  products: unknown;
  /** The search that they are from. With it, all its results can be seen. */
  search_params?: unknown;
  skipAnimation?: boolean;
  layoutRtl?: boolean;
};

/** The products that the assistant has found. */
export const ProductCards = memo(function ProductCards({
  products: given,
  search_params,
  skipAnimation = false,
  layoutRtl = isRTL(),
}: Props) {
  const products = useProducts(given);
  const actions = useProductResultActions();
  const seeAll = useSeeAllProducts(search_params, products);
  return products.length === 0 ? null : (
    <CardStrip
      data={products}
      keyExtractor={productKey}
      renderItem={product => <MovaroAIProductCard RowItem={product} {...actions} />}
      width={CARD_WIDTH}
      inset={wp(16)}
      skipAnimation={skipAnimation}
      layoutRtl={layoutRtl}
      onSeeAll={isRecord(search_params) ? seeAll : undefined}
    />
  );
});
