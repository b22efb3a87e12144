import {type RouteProp, useRoute} from '@react-navigation/native';

import {lazyPage} from '@/components/lazyPage';
import type {CommonParams} from '@/navigation/params';
import {selectOwnLines} from '@/store/cart/selectors';
import {useAppSelector} from '@/store/hooks';

import {MultiCartScreen} from './MultiCartScreen';

const Cart = lazyPage(() => import('@/screens/cart/Cart'));

/** The route and the tab "Basket": the hub, or the cart screen while only the legacy cart has lines. */
export default function BasketEntry() {
  const {params} = useRoute<RouteProp<CommonParams, 'Basket'>>();
  const isLegacyOnly = useAppSelector(
    state => state.multiCart.total_basket_count === 0 && selectOwnLines(state).length > 0,
  );
  return isLegacyOnly ? <Cart /> : <MultiCartScreen isMovaroAI={params?.isMovaroAI} />;
}
