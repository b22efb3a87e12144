import {CommonActions, type NavigationProp, useNavigation} from '@react-navigation/native';

import {PlatformType} from '@/constants/enumerations';
import {useGo} from '@/hooks/useGo';
import {useNavigationLock} from '@/hooks/useNavigationLock';
import {useSignInGate} from '@/hooks/useSignInGate';
import {findRoute} from '@/navigation/rootReference';
import type {Target} from '@/records/common';
import AnalyticService from '@/services/analytics/AnalyticService';
import InAppStoryService from '@/services/stories/InAppStoryService';
import {startFlow} from '@/store/app/appSlice';
import {setBannerInfo} from '@/store/home/homeSlice';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {getInviteInfo} from '@/store/invite/inviteRequests';
import {coffeeStationMapScreenOr} from '@/store/listing/coffeeStationMap';
import {
  dispatchPrefetchPlatformListingFilters,
  platformDetailsScreenForPlatformId,
} from '@/store/listing/platformDetailsScreen';
import {setPlatformFlag, updatePlatformId} from '@/store/platform/platformSlice';
import {canOpen} from '@/store/services/serviceGates';
import {text} from '@/store/splash/texts';
import {
  setProgramId,
  setStreamModal,
  setSuccessMessage,
  setSuccessModal,
} from '@/store/streaming/streamingSlice';
import {withoutRouteKeys} from '@/utils/routeKeys';

import {useOpenVendor} from './openVendor';
import {SERVICES, VERTICAL} from './serviceTable';

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'dispatch'>;
type VendorTarget = Target & {vendor_id: number};

/** The `type` of a banner that leads to inviting friends. */
const INVITE_BANNER = 13;

/** Turns what the back end hangs on a banner, tile or button into the page it means. */
export default function useMovaroServices(given?: Navigation) {
  const own = useNavigation();
  const navigation = given ?? own;
  const go = useGo(navigation);
  const openVendor = useOpenVendor(navigation);
  const gate = useSignInGate();
  const lock = useNavigationLock();
  const dispatch = useAppDispatch();
  const readState = useReadState();

  const open = (root: string, params?: object) =>
    navigation.dispatch(CommonActions.navigate(root, params));

  function navigateToService(serviceType: number, item: Target) {
    if (!canOpen(serviceType)) {
      return;
    }
    const {prepare, target, signIn} = SERVICES[serviceType] ?? VERTICAL;
    prepare?.(dispatch, item);
    const route = target?.(item);
    if (route && (!signIn || gate())) {
      open(route.name, route.params);
    }
  }

  function navigateToVendor(item: VendorTarget) {
    openVendor(item, {
      source: 'home_page_banner',
      banner_id: item.banner_id ?? item.item_id,
      ...(item.banner_name ? {banner_name: item.banner_name} : {}),
      'Vendor ID': item.vendor_id,
      'Screen Name': 'Landing',
    });
  }

  function navigateToStory({story_id}: Target) {
    if (story_id) {
      void InAppStoryService.showStory(story_id);
    }
  }

  function navigateToProgram({program_id, has_already_joined}: Target) {
    if (!gate()) {
      return;
    }
    if (has_already_joined || readState().streaming.joined.some(id => id === program_id)) {
      dispatch(setSuccessMessage(text('program_joined')));
      dispatch(setSuccessModal(true));
    } else if (program_id) {
      dispatch(setProgramId(program_id));
      dispatch(setStreamModal(true));
    }
  }

  function navigateToInvite() {
    void dispatch(getInviteInfo());
    go('Common', 'Invite');
  }

  /** A screen that the back end has named; its root, or else "Common", is looked into first. */
  function navigateToScreen(target: {screen: string; params?: object}, root?: string) {
    const route = findRoute(target.screen, root || 'Common');
    if (route && (!route.needsSignIn || gate())) {
      open(route.root, route.screen ? target : target.params);
    }
  }

  /** `path` is a screen's name, or "root/screen". An unknown screen opens nothing. */
  function navigateToNamed(path: string, item: Target) {
    const {filter_id, platform_id} = item;
    const [first = '', second] = path.split('/');
    const target = coffeeStationMapScreenOr(
      platform_id,
      second === undefined
        ? {screen: first, params: {filter_id, platform_id}}
        : {screen: second, params: withoutRouteKeys(item)},
    );
    navigateToScreen(target, second === undefined ? undefined : first);
  }

  function navigateToListing({platform_id, filter_id}: Target) {
    const isFilter = filter_id !== undefined && filter_id !== null;
    if (isFilter) {
      dispatchPrefetchPlatformListingFilters(dispatch, platform_id, filter_id);
    }
    if (platform_id) {
      dispatch(updatePlatformId(platform_id));
    }
    dispatch(setPlatformFlag(true));
    const screen = platformDetailsScreenForPlatformId(platform_id);
    open(
      'Common',
      coffeeStationMapScreenOr(platform_id, isFilter ? {screen, params: {isFilter}} : {screen}),
    );
  }

  /** A target may have several of these fields: the first one in this order decides. */
  function openTarget(item: Target) {
    const {service_type, platform_id, filter_id, vendor_id} = item;
    if (item.story_id) {
      return navigateToStory(item);
    }
    if (item.program_id) {
      return navigateToProgram(item);
    }
    if (item.type === INVITE_BANNER) {
      return navigateToInvite();
    }
    if (item.info) {
      return void dispatch(setBannerInfo(item.info));
    }
    if (service_type) {
      return item.service_status ? navigateToService(service_type, item) : undefined;
    }
    if (Number(platform_id) === PlatformType.PRIME) {
      return AnalyticService.isFeatureEnabled('prime') ? go('Common', 'PRIME_VERTICAL') : undefined;
    }
    if (platform_id) {
      dispatch(updatePlatformId(platform_id));
    }
    if (Number(platform_id) === PlatformType.CHARITY) {
      dispatch(startFlow({flow: 'charity', source: 'home_banner'}));
    }
    if (item.navigateTo) {
      return navigateToNamed(item.navigateTo, item);
    }
    if (vendor_id) {
      return navigateToVendor({...item, vendor_id});
    }
    if (platform_id || (filter_id !== undefined && filter_id !== null)) {
      navigateToListing(item);
    }
  }

  return {
    navigateToService,
    navigateToVendor,
    navigateToStory,
    navigateToProgram,
    navigateToInvite,
    navigateToListing,
    navigateToScreen,
    handleAllTypeNavigation: (item: Target) => lock(() => openTarget(item)),
  };
}
