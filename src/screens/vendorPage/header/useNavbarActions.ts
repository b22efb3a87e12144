import {useModalizeAlert} from '@/components/feedback/ModalizeAlertProvider';
import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {PlatformType} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useGoBack} from '@/hooks/useGoBack';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {useShareVendor} from '@/screens/vendorPage/useShareVendor';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useFavourite} from '@/shop/useFavourite';
import {type PageVendor, useRouteVendorId, useVendorParams} from '@/shop/useVendorOf';
import {isGcc} from '@/store/country/market';
import {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {setHomeIsLoading} from '@/store/listing/filterSlice';

import {vendorEventProperties} from './vendorFacts';

/** Their menus are loaded whole, so they are searched on the phone. */
const SEARCHED_IN_MENU: number[] = [PlatformType.RESTAURANT, PlatformType.PRIME];

/** What the buttons at the top of a vendor's pages do. */
export function useNavbarActions(pageVendor: PageVendor) {
  const text = useText();
  const go = useGo();
  const leave = useGoBack();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isPresent = usePresence();
  const toggleFavourite = useFavourite();
  const shareVendor = useShareVendor();
  const {openAlert, closeAlert} = useModalizeAlert();
  const {isMovaroAI} = useVendorParams();
  const vendor_id = useRouteVendorId();
  const vendor = {...pageVendor, id: vendor_id};
  const isFavourite = useAppSelector(state => state.auth.isLogin) && vendor.favourite === 1;
  const currentVertical = () => Number(readState().platform.platform_id);

  function record(event: string, screenName: string) {
    AnalyticService.recordEvent(event, null, {
      'Screen Name': screenName,
      ...vendorEventProperties(vendor),
    });
  }

  function goBack() {
    haptic('impactLight');
    leave();
    if (isGcc(readState())) {
      dispatch(setHomeIsLoading(false));
    }
    record('Vendor Close', 'Product List');
  }

  function searchProducts() {
    haptic('impactLight');
    const vendor_name = vendor.name_english ?? '';
    go('Common', 'ProductSearch', {vendor_id, vendor_name, ...(isMovaroAI && {isMovaroAI})});
    record('Vendor page search', 'Search');
  }

  function searchMenu() {
    haptic('impactLight');
    go('Common', 'ProductSearchRestaurants', {
      DesignType: vendor.DesignType,
      platformId: vendor.platform_id,
      ...(isMovaroAI && {isMovaroAI}),
    });
    record('Vendor page search', 'Search');
  }

  async function favouriteAction() {
    const done = await toggleFavourite({
      key: `vendor ${vendor_id}`,
      isFavourite,
      send(status) {
        AnalyticService.recordEvent('Bookmark vendor', ATTRIBUTION_TOKENS.bookmarkVendor);
        const platform_id = vendor.platform_id ?? currentVertical();
        return dispatch(addFavoriteVendorAction({vendor_id, platform_id, status})).unwrap();
      },
    });
    if (done && isPresent()) {
      openAlert({
        variant: 'success',
        nonDismissible: true,
        subtitle: text('Success', 'Success'),
        message:
          done === 'added'
            ? text('Vendor_added_to_favorite_successfully', 'Added to your favourites')
            : text('Vendor_removed_from_favorite_successfully', 'Removed from your favourites'),
        secondaryButton: {label: text('OK', 'Ok'), onPress: closeAlert},
      });
    }
  }

  return {
    isFavourite,
    goBack,
    searchProducts,
    onSearchClicked: () =>
      SEARCHED_IN_MENU.includes(currentVertical()) ? searchMenu() : searchProducts(),
    onShareClicked: () => shareVendor(vendor, vendor.shareVendorMessage),
    favouriteAction: () => void favouriteAction(),
  };
}
