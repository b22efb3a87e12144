import {RedeemFreeDrink} from '@/screens/coffeeStamps/shared/RedeemFreeDrink';
import {useOPsettings} from '@/shop/tags/coffeeStamps';
import {selectVendorDetailsOf, selectVendorPageField} from '@/store/cart/openVendor';
import {useAppSelector} from '@/store/hooks';
import {getStampsRedeemableProducts} from '@/store/vendor/menuSelectors';

/** The free drinks that wait at this café. */
export function FreeDrinks({vendorId}: {vendorId: number}) {
  const {isCoffeeStampEnabled} = useOPsettings();
  const vendor = useAppSelector(state => selectVendorDetailsOf(state, vendorId));
  const card = useAppSelector(state => selectVendorPageField(state, vendorId, 'stamps'));
  const products = useAppSelector(state => getStampsRedeemableProducts(state, vendorId));
  return isCoffeeStampEnabled && vendor && card ? (
    <RedeemFreeDrink count={card.ready_to_claim} products={products} vendor={vendor} />
  ) : null;
}
