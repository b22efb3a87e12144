import {useRef} from 'react';

import {haptic} from '@/device/haptics';
import type {Choices} from '@/records/productDetails';
import {usePressAfterDrawing} from '@/screens/product/footer/usePressAfterDrawing';
import {useOptionAlerts} from '@/screens/product/options/useOptionAlerts';
import {useTamweenCart} from '@/screens/tamween/shared/useTamweenCart';
import {addRequest} from '@/shop/cart/addRequest';
import {recordAddedItem} from '@/shop/cart/recordAddedItem';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {addToCartCharity} from '@/store/cart/cartSlice';
import {useAppDispatch} from '@/store/hooks';
import {cents} from '@/utils/price/cents';
import {isChoiceComplete} from '@/utils/price/options';

import {type PopupItem, type PopupProps, vendorProperties} from './popupProps';
import type {PopupQuantity} from './usePopupQuantity';

type Line = {
  product: PopupItem;
  count: PopupQuantity;
  /** A product without options has none. */
  choices?: Choices;
  comments: string;
  total: number;
  isSoldOut: boolean;
};

/** Gives what the add button does. */
export function usePopupAdd(line: Line, props: PopupProps) {
  const {product, count, choices, comments} = line;
  const {VendorDetails: vendor, variables = {}, onCloseClicked: close} = props;
  const {quantity} = count;
  const dispatch = useAppDispatch();
  const {addToCartWithCheck} = useAddToCart();
  const {handleAddToCart} = useTamweenCart();
  const {alertForRequiredItem} = useOptionAlerts({nonDismissible: true});
  const isAdding = useRef(false);

  function requestFor(id: number) {
    const vendor_id = product.vendor_id ?? vendor?.id;
    const {fromItem, RowIndex} = variables;
    const item = {...product, id, vendor_id, use_stock_system: count.use_stock_system};
    return addRequest(item, vendor, {
      ...choices,
      quantity,
      comments,
      ...(fromItem && RowIndex !== undefined && {fromItem, RowIndex}),
    });
  }

  const recordAdd = () =>
    dispatch(
      recordAddedItem(
        {
          ...vendorProperties(vendor),
          Name: product.name_english,
          'Product id': product.id,
          category_id: product.category_id,
          Price: product.product_price,
          ...(choices ? {comments} : {Quantity: quantity}),
        },
        {sendToFirebase: true},
      ),
    );

  async function cartValidation(id: number) {
    const request = requestFor(id);
    if (props.isCharityItem && (choices || !variables.fromItem)) {
      dispatch(addToCartCharity({...choices, item: request.item, quantity}));
      close?.();
      if (!choices) {
        recordAdd();
      }
    } else if (props.cartType === 'tamween') {
      handleAddToCart({...request.item, id, ...choices}, quantity, Boolean(variables.fromItem))();
      recordAdd();
      close?.();
    } else if (choices) {
      // It stays behind the question whether to clear the cart.
      const isAdded = await addToCartWithCheck(request);
      close?.();
      if (isAdded) {
        recordAdd();
        props.onAddToCartClicked?.();
      }
    } else {
      close?.();
      if ((await addToCartWithCheck(request)) && !variables.fromItem) {
        recordAdd();
      }
    }
  }

  return usePressAfterDrawing(() => {
    if (isAdding.current || count.hasNoStock) {
      return;
    }
    if (line.isSoldOut || product.id === undefined) {
      close?.();
      return;
    }
    haptic('impactMedium');
    const lacksPrice = !count.isStockManaged && cents(line.total) === 0;
    if (choices && (lacksPrice || !isChoiceComplete(choices.optionList))) {
      alertForRequiredItem();
      return;
    }
    isAdding.current = true;
    void cartValidation(product.id);
  });
}
