import {useNavigation} from '@react-navigation/native';

import {PlatformType, ServiceType, type TravelService} from '@/constants/enumerations';
import {useGo} from '@/hooks/useGo';
import type {BannerListItem} from '@/records/listingEntries';
import type {EventProperties} from '@/services/analytics/eventProperties';
import {usePageVendor} from '@/shop/useVendorOf';
import {startFlow} from '@/store/app/appSlice';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {setIsUnlimitedModalShow} from '@/store/modal/modalSlice';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {canOpen} from '@/store/services/serviceGates';

import {recordPlatformDetailsBannerClick} from './recordPlatformDetailsBannerClick';

const SOURCE = 'platform_banner';

/** Each flow, and what its properties of "Banner Clicked" begin with. */
const FLOW_PREFIXES = {
  charity: 'charity',
  buyAndDeliver: 'buy_and_deliver',
  pickAndDrop: 'pick_and_drop',
  unlimited: 'unlimited',
  homeCleaning: 'home_cleaning',
  boats: 'boats',
};

type Owner = {
  screenName?: string;
  onItemClicked?: (banner: BannerListItem) => void;
  handleProductClicked: (banner: BannerListItem) => void;
};

/** What a tap on a banner of a landing does. Unlike on home, guests may enter the errands. */
export function useBannerTap({screenName, onItemClicked, handleProductClicked}: Owner) {
  const go = useGo();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const page = usePageVendor();

  function start(flow: keyof typeof FLOW_PREFIXES, source = SOURCE): EventProperties {
    const prefix = FLOW_PREFIXES[flow];
    const extras = {
      [`${prefix}_flow_started_at_ms`]: Date.now(),
      [`${prefix}_entry_source`]: source,
    };
    dispatch(startFlow({flow, source}));
    return extras;
  }

  function openTravel(serviceType: TravelService) {
    if (readState().auth.isLogin) {
      go('HospitalityNavigator', 'HospitalitySearchScreen', {serviceType, entrySource: SOURCE});
    } else {
      go('Auth', 'AuthPhoneLogin');
    }
  }

  function offerUnlimited(banner: BannerListItem) {
    if (banner.platform_id) {
      dispatch(updatePlatformId(banner.platform_id));
    }
    dispatch(
      setIsUnlimitedModalShow({
        isUnlimitedModalShow: true,
        id: banner.filter_id,
        item: banner,
        entry_source: SOURCE,
      }),
    );
  }

  function openList({list_id, vendor_id, title = ''}: BannerListItem) {
    const id = vendor_id || page.id;
    go('Common', 'ProductSearch', {
      vendor_id: id,
      list_id,
      buttonDetails: {key: title},
      vendor_name: (id === page.id && page.name_english) || '',
      pageTitle: title,
      categoryPlaceHolder: true,
    });
  }

  return function handleItemClicked(banner: BannerListItem, placement?: string) {
    const {service_type: service = 0, platform_id, filter_id} = banner;
    if (!canOpen(service)) {
      return;
    }
    const charity = platform_id === PlatformType.CHARITY && !service ? start('charity') : {};
    const record = (flow?: EventProperties) =>
      dispatch(
        recordPlatformDetailsBannerClick(banner, {
          screenName,
          placement,
          extras: {...charity, ...flow},
        }),
      );
    const errand = {img_url: banner.image, enable_info: banner.enable_info};

    switch (service) {
      case ServiceType.BUY_AND_DELIVER:
        record(start('buyAndDeliver'));
        return go('Private', 'BuyAndDeliver', errand);
      case ServiceType.PICK_AND_DROP:
        record(start('pickAndDrop'));
        return go('Private', 'PickAndDrop', errand);
      case ServiceType.UNLIMITED: {
        const flow = start('unlimited');
        offerUnlimited(banner);
        return record({
          ...flow,
          unlimited_platform_id: platform_id,
          unlimited_filter_id: filter_id,
        });
      }
      case ServiceType.HOTELS:
        return go('BottomHotel', 'HotelSearch');
      case ServiceType.HOSPITALITY:
      case ServiceType.FLIGHTS:
        return openTravel(service);
      case ServiceType.HOME_CLEANING:
        record(start('homeCleaning'));
        return go('AddressModals', 'AddressesList', {isFromLaundry: true});
      case ServiceType.BOATS:
        record(start('boats', 'boats_platform_banner'));
        return navigation.navigate('Boats');
      case ServiceType.PRO:
        return navigation.navigate('MOVARO_PRO');
    }
    if (banner.list_id) {
      openList(banner);
    } else if (banner.product_id) {
      handleProductClicked(banner);
    } else {
      onItemClicked?.(banner);
    }
    record();
  };
}
