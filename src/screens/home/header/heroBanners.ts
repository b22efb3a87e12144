import {PlatformType} from '@/constants/enumerations';
import {useExperiment} from '@/hooks/useExperiment';
import type {HeroBanner} from '@/records/home';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getBannerAttributes} from '@/services/analytics/bannerAttribution';
import {useAppSelector} from '@/store/hooks';
import {addInteraction} from '@/store/interactions/interactionsSlice';
import type {AppThunk} from '@/store/store';

const NONE: HeroBanner[] = [];

/** The banners that this customer is shown. */
export function useHeroBanners() {
  const items = useAppSelector(state => state.home.landingHeader?.items ?? NONE);
  const hasPrime = useExperiment('prime').isOn;
  return hasPrime ? items : items.filter(({platform_id}) => platform_id !== PlatformType.PRIME);
}

export const isDarkText = (banner?: HeroBanner) => banner?.textColor === '#000000';

/** On the way from the last banner to the first, the first counts. */
export function getVisibleBannerIndex(progress: number, count: number) {
  return count <= 1 || progress > count - 1 ? 0 : Math.floor(progress);
}

export const recordHeroClick =
  (banner: HeroBanner): AppThunk =>
  dispatch => {
    const {vendor_id, platform_id, filter_id, service_type} = banner;
    const attributes = getBannerAttributes(banner, 'Landing', 'banner_click', 'Navbar Banner');
    dispatch(addInteraction(attributes));
    AnalyticService.recordEvent('Navbar Banner Clicked', null, attributes);
    AnalyticService.recordEvent('home_click', null, {
      click_source: 'hero_banner',
      ui_block: 'hero',
      target_type: service_type ? 'service' : platform_id ? 'platform' : 'filter',
      target_id: vendor_id ?? platform_id ?? filter_id ?? service_type ?? null,
    });
  };
