import {CommonActions, useNavigation} from '@react-navigation/native';

import {PlatformType, ServiceType} from '@/constants/enumerations';
import {FilterId} from '@/constants/listing';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useSignInGate} from '@/hooks/useSignInGate';
import {findRoute} from '@/navigation/rootReference';
import type {Params, Target} from '@/records/common';
import type {LandingCollection} from '@/records/listingEntries';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useListingControls, useListingTarget} from '@/shop/listingTarget';
import {type OpenedVendor, hasLandingPage, useOpenVendor} from '@/shop/openVendor';
import useMovaroServices from '@/shop/useMovaroServices';
import {updateOutOfZone} from '@/store/cart/cartSlice';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {coffeeStationMapScreenOr} from '@/store/listing/coffeeStationMap';
import type {UnlimitedOpening} from '@/store/modal/modalSlice';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {canOpen} from '@/store/services/serviceGates';
import {withoutRouteKeys} from '@/utils/routeKeys';

type Named = {id?: number; name_english?: string};

/** Where the banners, collections and pop-up of a landing lead. */
export function useLandingPresses() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const go = useGo();
  const gate = useSignInGate();
  const openVendor = useOpenVendor();
  const {navigateToService, navigateToListing} = useMovaroServices();
  const target = useListingTarget();
  const {selections, actions, reload} = useListingControls(target);
  const chosenIds = () => selections(readState()).selectedFilterIds;
  const isOdz = () => chosenIds().includes(FilterId.OUT_OF_ZONE);

  function handlePress(vendor: OpenedVendor & Named, extra: Params = {}) {
    haptic('impactLight');
    const event = {
      item_type: 'Banner',
      'Screen Name': 'Platform',
      'Vendor Name': vendor.name_english,
      'Vendor ID': vendor.id,
      Zone: vendor.zone_id ?? '',
      Zone_name: vendor.zone_name ?? '',
      'Vendor Location': vendor.location_name ?? '',
      ...extra,
    };
    const page = {category_id: vendor.category_id};
    const menu = {
      isOdz: isOdz(),
      treasureId: vendor.treasureId ?? null,
      infinite_scroll_disabled: vendor.infinite_scroll_disabled ?? false,
      passedDetails: vendor,
      ...extra,
    };
    openVendor(vendor, event, {
      DesignType: vendor.DesignType,
      ...(hasLandingPage(vendor) ? page : menu),
    });
  }

  /** `path` is a screen's name, or "root/screen". An unknown screen opens nothing. */
  function openNamed(path: string, platformId: number, params: object) {
    const [screen = '', root = 'Common'] = path.split('/').reverse();
    const opened = coffeeStationMapScreenOr(platformId, {screen, params: withoutRouteKeys(params)});
    const route = findRoute(opened.screen, root);
    if (route && (!route.needsSignIn || gate())) {
      dispatch(updatePlatformId(platformId));
      navigation.dispatch(
        CommonActions.navigate(route.root, route.screen ? opened : opened.params),
      );
    }
  }

  function applyFilter(id: number, scrollsToHead = true) {
    dispatch(actions.setListingSelectedFilterIdsAction(id));
    dispatch(updateOutOfZone(isOdz()));
    reload({scrollsToHead});
  }

  function openTravel(serviceType: ServiceType.HOSPITALITY | ServiceType.FLIGHTS) {
    if (canOpen(serviceType) && gate()) {
      go('HospitalityNavigator', 'HospitalitySearchScreen', {
        serviceType,
        entrySource: 'platform_details',
      });
    }
  }

  function openItem(item: Target & Named) {
    const {service_type, platform_id, navigateTo, filter_id, vendor_id} = item;
    haptic('impactLight');
    if (service_type === ServiceType.HOTELS) {
      return navigateToService(service_type, item);
    }
    if (service_type === ServiceType.HOSPITALITY || service_type === ServiceType.FLIGHTS) {
      return openTravel(service_type);
    }
    if (platform_id === PlatformType.PRIME) {
      go('Common', 'PRIME_VERTICAL');
    }
    if (navigateTo) {
      openNamed(navigateTo, platform_id || target.platformId, item);
    } else if (filter_id) {
      applyFilter(filter_id);
    } else if (vendor_id) {
      handlePress({...item, vendor_id});
    }
  }

  function onCollectionPress(collection: LandingCollection) {
    const {id, category_slug = '', navigateTo = ''} = collection;
    haptic('impactLight');
    AnalyticService.recordEvent('Collection Clicked', null, {
      'Item Type': category_slug,
      'Screen Name': 'Platform',
      'Collection Id': id,
      'Navigate To': navigateTo,
    });
    if (navigateTo) {
      const platform_id = target.platformId;
      openNamed(navigateTo, platform_id, {...collection, filter_id: id, platform_id});
    }
  }

  /** The pop-up's banner may speak of another vertical. */
  function unlimitedAction({id, item, entry_source}: UnlimitedOpening) {
    const filter_id = Number(id) || FilterId.OUT_OF_ZONE;
    const platform_id = Number(item?.platform_id) || target.platformId;
    if (platform_id !== target.platformId) {
      navigateToListing({platform_id, filter_id} as Target);
    } else if (!chosenIds().includes(filter_id)) {
      applyFilter(filter_id, entry_source !== 'platform_listing_filter');
    }
  }

  return {openItem, onCollectionPress, unlimitedAction};
}
