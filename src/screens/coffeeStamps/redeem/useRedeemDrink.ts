import {showSystemAlert} from '@/device/systemAlert';
import {useText} from '@/hooks/useText';
import type {Choices} from '@/records/productDetails';
import {type AddedProduct, addRequest, type KnownVendor} from '@/shop/cart/addRequest';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {useUnifiedCart} from '@/shop/cart/useUnifiedCart';
import {selectUnifiedBaskets} from '@/store/cart/unifiedCart';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {deriveVendorTakeaway} from '@/store/multiCart/cartModes';
import {setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';

/** Puts free drinks into the basket and takes them out. It is the back end that makes them free. */
export function useRedeemDrink(vendor: KnownVendor, {startsTakeaway = false} = {}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {addToCartWithCheck} = useAddToCart();
  const {removeProduct} = useUnifiedCart({isRedeemedByStamps: true});

  async function addFreeDrinkToCart({item, ...choices}: Partial<Choices> & {item: AddedProduct}) {
    const {comments, custom_sticker, vendor_id = 0} = item;
    // An order that was begun for delivery stays one.
    const isBegun = selectUnifiedBaskets(readState()).some(({vendorId}) => vendorId === vendor_id);
    const becomesTakeaway =
      startsTakeaway && !isBegun && !deriveVendorTakeaway(readState(), vendor_id);
    if (becomesTakeaway) {
      dispatch(setIsTakeAway({vendor_id, value: true}));
    }
    const more = {...choices, comments, custom_sticker};
    const request = addRequest(item, vendor, {...more, quantity: 1, is_redeemed_by_stamps: true});
    const isAdded = await addToCartWithCheck({
      ...request,
      vendorInfo: request.vendorInfo && {...request.vendorInfo, is_open: true, is_busy: false},
    });
    if (becomesTakeaway && !isAdded) {
      dispatch(setIsTakeAway({vendor_id, value: false}));
    }
  }

  function removeFreeDrinkFromCart(productId: number, vendorId: number, platformId: number) {
    showSystemAlert({
      title: text('product_is_in_cart', 'Product is in cart'),
      message: text('stamps_remove_question', 'Do you want to remove it from cart?'),
      buttons: [
        {text: text('cancel', 'Cancel'), style: 'cancel'},
        {
          text: text('remove', 'Remove'),
          onPress: () => removeProduct(productId, vendorId, platformId),
        },
      ],
    });
  }

  return {addFreeDrinkToCart, removeFreeDrinkFromCart};
}
