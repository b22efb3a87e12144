import {CommonActions, useNavigation} from '@react-navigation/native';

import {haptic} from '@/device/haptics';
import {findRoute} from '@/navigation/rootReference';
import type {BannerListItem} from '@/records/listingEntries';
import AnalyticService from '@/services/analytics/AnalyticService';
import {coffeeStationMapScreenOr} from '@/store/listing/coffeeStationMap';

import type {LandingPage} from './landingPage';
import {useOpenCategory} from './useOpenCategory';

/** Gives `openItem`, for the banners that their list hands back: to a screen, or to a category. */
export function useOpenBanner(page: LandingPage) {
  const navigation = useNavigation();
  const openCategory = useOpenCategory(page);

  function openScreen(name: string, platformId?: number) {
    const wanted = {screen: name, params: {vendorId: page.vendorId}};
    const {screen, params} = coffeeStationMapScreenOr(platformId, wanted);
    if (findRoute(screen)) {
      navigation.dispatch(CommonActions.navigate(screen, params));
    }
  }

  return function openItem(banner: BannerListItem) {
    const {navigateTo, banner_id, banner_name, vendor_id, platform_id, filter_id} = banner;
    haptic('impactLight');
    AnalyticService.recordEvent('Vendor banner clicked', null, {
      navigateTo,
      banner_id,
      banner_name,
      vendor_id,
      platform_id,
      filter_id,
      service_type: banner.service_type,
      screen: 'Vendor Landing Page',
    });
    const category = page.sections
      .flatMap(section => (section.item_type === 'categories' ? section.items : []))
      .flatMap(group => group.categories)
      .filter(({id}) => id === banner.category_id)
      .pop();
    if (navigateTo) {
      openScreen(navigateTo, platform_id);
    } else if (category) {
      openCategory(category);
    }
  };
}
