import {returnTo} from '@/hooks/moves';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setHomeIsLoading} from '@/store/listing/filterSlice';

export function useHomeReturn() {
  const dispatch = useAppDispatch();
  const isShippingMarket = useAppSelector(isGcc);
  return {
    goHome: () => returnTo('Bottom', 'Home'),
    /** In a shipping market home is a listing, which an order leaves out of date. */
    reloadShippingHome: () => {
      if (isShippingMarket) {
        dispatch(setHomeIsLoading(true));
      }
    },
  };
}
