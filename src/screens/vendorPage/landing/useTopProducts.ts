import {useLoad} from '@/hooks/useLoad';
import {GetGroceryTopProducts} from '@/store/grocery/groceryRequests';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {buildVendorDetailParams} from '@/store/vendor/vendorRequestParams';
import {withVendor} from '@/utils/withVendor';

/** A vendor's top products, held by his page: another vendor's may open above it, and rows come and go. */
export function useTopProducts(
  vendorId: number,
  platformId: number | undefined,
  isWanted: boolean,
) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  return useLoad(
    async signal => {
      if (!isWanted) {
        return undefined;
      }
      const {is_reorder: _, ...body} = await buildVendorDetailParams(readState, {
        vendorId,
        platformId,
      });
      const {data} = await dispatch(GetGroceryTopProducts(body, {signal})).unwrap();
      return {...data, products: withVendor(data.products, body)};
    },
    // A guest has no last orders.
    [vendorId, isWanted, isLogin],
  );
}
