import {CommonActions, useNavigation} from '@react-navigation/native';

import {PlatformType, ServiceType, VendorDesign} from '@/constants/enumerations';
import {useGo} from '@/hooks/useGo';
import {findRoute} from '@/navigation/rootReference';
import {toIdArray, trackEventDeepLink} from '@/services/links/eventLink';
import {useAppDispatch} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';
import type {NotificationDetails, NotificationFlow} from '@/store/services/notificationFlow';
import {canOpen} from '@/store/services/serviceGates';
import {forgetInviter} from '@/store/services/servicesSlice';
import {globalValues} from '@/utils/globalValues';

import {useOpenVendor} from './openVendor';
import {SERVICES} from './serviceTable';
import useMovaroServices from './useMovaroServices';

type PendingTarget = {open: () => void; needsSignIn?: boolean; isForVendor?: boolean};

const listOf = (ids?: unknown) => (ids ? toIdArray(ids) : undefined);

const listOfVendors = ({filter_id, category_slug, platform_id}: NotificationDetails) => ({
  filter_id: Number(filter_id) || undefined,
  category_slug: typeof category_slug === 'string' ? category_slug : undefined,
  platform_id: Number(platform_id) || undefined,
});

/** What a request from outside means; nothing for one that names no known target. */
export function useTargetOf() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const go = useGo();
  const openVendor = useOpenVendor();
  const {navigateToService, navigateToStory, navigateToListing} = useMovaroServices();

  const vendor = (details: NotificationDetails): PendingTarget => {
    const {vendor_id, platform_id, product_id, category_id, DesignType, infinite_scroll_disabled} =
      details;
    return {
      open: () =>
        openVendor(
          {
            vendor_id: Number(vendor_id),
            platform_id: Number(platform_id) || undefined,
            // A landing page opens no product and has no categories to scroll to.
            DesignType:
              DesignType === VendorDesign.LANDING_PAGE && !product_id && !category_id
                ? VendorDesign.LANDING_PAGE
                : VendorDesign.MENU,
          },
          {source: 'notification', 'Vendor ID': vendor_id},
          {category_id: category_id || undefined, infinite_scroll_disabled},
        ),
    };
  };

  const order = ({order_id = '', service_type}: NotificationDetails): PendingTarget => ({
    needsSignIn: true,
    open() {
      switch (Number(service_type)) {
        case ServiceType.BUY_AND_DELIVER:
          return go('Private', 'SelectQuotations', {
            order_id,
            service_type: ServiceType.BUY_AND_DELIVER,
          });
        case ServiceType.PICK_AND_DROP:
          return go('Private', 'ServiceTrack', {order_id, service_type: ServiceType.PICK_AND_DROP});
        case ServiceType.HOME_CLEANING:
          return go('Private', 'Orders');
        default:
          return go('Private', 'OrderTrack', {order_id});
      }
    },
  });

  function openEvents(details: NotificationDetails) {
    const {event_slug, category_id, section_id, filter_id} = details;
    const firstId = toIdArray(category_id || section_id || filter_id)[0];
    if (typeof event_slug === 'string') {
      trackEventDeepLink('event', event_slug, details);
      go('Events', 'EventDetails', {event_slug});
    } else if (firstId) {
      trackEventDeepLink('filter', firstId, details);
      go('Events', 'EventFilter', {
        category_id: listOf(category_id),
        section_id: listOf(section_id),
        filter_id: listOf(filter_id),
      });
    } else {
      trackEventDeepLink('landing', undefined, details);
      navigateToService(ServiceType.EVENTS, {});
    }
  }

  const service = (type: number, details: NotificationDetails): PendingTarget | undefined => {
    if (!canOpen(type)) {
      return undefined;
    }
    if (type === ServiceType.EVENTS) {
      return {needsSignIn: SERVICES[type]?.signIn, open: () => openEvents(details)};
    }
    return {
      needsSignIn: SERVICES[type]?.signIn,
      open() {
        if (!SERVICES[type]?.target) {
          // Home draws its sheet.
          go('Bottom', 'Home');
        }
        navigateToService(type, {platform_id: Number(details.platform_id) || undefined});
      },
    };
  };

  const route = (name: string, details: NotificationDetails): PendingTarget | undefined => {
    const found = findRoute(name);
    const params = found?.accept?.(details);
    if (!found?.accept || params === null) {
      return undefined;
    }
    const {root, screen, needsSignIn} = found;
    return {
      needsSignIn,
      open() {
        if (params && 'platform_id' in params) {
          dispatch(updatePlatformId(params.platform_id as PlatformType));
        }
        navigation.dispatch(CommonActions.navigate(root, screen ? {screen, params} : params));
      },
    };
  };

  return (request: NotificationFlow): PendingTarget | undefined => {
    const {Details: details = {}, inv} = request;
    const {service_type, platform_id, story_id, referral_code, enc_id, trip_id} = details;
    if (request.GoToViewOrder) {
      return order(details);
    }
    // An advert may name no vendor: then its vertical opens, or nothing.
    const hasVendor = Number(details.vendor_id) > 0;
    if (hasVendor && request.GoToProductDetails) {
      return {...vendor(details), isForVendor: true};
    }
    if (hasVendor && (request.GoToGroceryCategory || request.GoToProductList)) {
      return vendor(details);
    }
    if (request.GoToAllVendorListing) {
      return {open: () => go('Common', 'AllVendors', listOfVendors(details))};
    }
    if (request.GoToAllPlatfrom) {
      return {
        open() {
          go('Bottom', 'Home');
          globalValues.platformModalRef?.open();
        },
      };
    }
    if (request.open_cart) {
      return {open: () => go('Common', 'Basket')};
    }
    if (inv) {
      return {open: () => navigation.navigate('ProViewModal', {inv})};
    }
    if (request.route) {
      return route(request.route, details);
    }
    if (story_id) {
      return {open: () => navigateToStory({story_id: String(story_id)})};
    }
    if (typeof enc_id === 'string') {
      return {open: () => navigation.navigate('shopping_list', {enc_id})};
    }
    if (typeof trip_id === 'string') {
      return {needsSignIn: true, open: () => go('RIDE_NAVIGATOR', 'RideTrackingMap', {trip_id})};
    }
    if (service_type) {
      return service(Number(service_type), details);
    }
    if (Number(platform_id) === PlatformType.PRIME) {
      return route('PRIME_VERTICAL', details);
    }
    if (platform_id) {
      return {open: () => navigateToListing({platform_id: Number(platform_id)})};
    }
    // A referral code opens only the sign-in, which shows it.
    return referral_code
      ? {needsSignIn: true, open: () => void dispatch(forgetInviter())}
      : undefined;
  };
}
