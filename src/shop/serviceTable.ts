import {PlatformType, ServiceType, type TravelService} from '@/constants/enumerations';
import type {RootRoute} from '@/navigation/params';
import type {Target} from '@/records/common';
import AnalyticService from '@/services/analytics/AnalyticService';
import {startFlow} from '@/store/app/appSlice';
import {coffeeStationMapScreenOr} from '@/store/listing/coffeeStationMap';
import {dispatchPrefetchPlatformListingFilters} from '@/store/listing/platformDetailsScreen';
import {setIsUnlimitedModalShow} from '@/store/modal/modalSlice';
import {updatePlatformId} from '@/store/platform/platformSlice';
import type {AppDispatch} from '@/store/store';
import {withoutRouteKeys} from '@/utils/routeKeys';

export type Service = {
  signIn?: true;
  /** Runs before the target opens: starts its flow, sets its vertical, records its event. */
  prepare?: (dispatch: AppDispatch, item: Target) => void;
  /** None for a service that opens as a sheet. */
  target?: (item: Target) => RootRoute;
};

const start = (flow: string, source = 'home_services') => startFlow({flow, source});

const errand = (
  screen: 'BuyAndDeliver' | 'PickAndDrop',
  {image, enable_info}: Target,
): RootRoute => ({
  name: 'Private',
  params: {screen, params: {img_url: image, enable_info}},
});

const travel = (serviceType: TravelService): RootRoute => ({
  name: 'HospitalityNavigator',
  params: {
    screen: 'HospitalitySearchScreen',
    params: {serviceType, entrySource: 'home_services'},
  },
});

const heroBanner = {source: 'hero_banner'};

/** A service type that `SERVICES` lacks opens the list of the item's vertical. */
export const VERTICAL: Service = {
  prepare(dispatch, {platform_id, filter_id}) {
    if (platform_id) {
      dispatch(updatePlatformId(platform_id));
    }
    if (platform_id === PlatformType.CHARITY) {
      dispatch(start('charity'));
    }
    dispatchPrefetchPlatformListingFilters(dispatch, null, filter_id);
  },
  target: ({platform_id}) => ({
    name: 'Common',
    params: coffeeStationMapScreenOr(platform_id, {screen: 'PlatformDetails'}),
  }),
};

/** By `ServiceType`; the back end may send others. */
export const SERVICES: Partial<Record<number, Service>> = {
  [ServiceType.BUY_AND_DELIVER]: {
    signIn: true,
    prepare: dispatch => dispatch(start('buyAndDeliver')),
    target: item => errand('BuyAndDeliver', item),
  },
  [ServiceType.PICK_AND_DROP]: {
    signIn: true,
    prepare: dispatch => dispatch(start('pickAndDrop')),
    target: item => errand('PickAndDrop', item),
  },
  [ServiceType.UNLIMITED]: {
    prepare(dispatch, item) {
      dispatch(start('unlimited'));
      if (item.platform_id) {
        dispatch(updatePlatformId(item.platform_id));
      }
      dispatch(
        setIsUnlimitedModalShow({
          isUnlimitedModalShow: true,
          id: item.filter_id,
          item,
          entry_source: 'home_services',
        }),
      );
    },
  },
  [ServiceType.HOTELS]: {target: () => ({name: 'BottomHotel', params: {screen: 'HotelSearch'}})},
  [ServiceType.HOME_CLEANING]: {
    signIn: true,
    prepare: dispatch => dispatch(start('homeCleaning')),
    target: () => ({
      name: 'AddressModals',
      params: {screen: 'AddressesList', params: {isFromLaundry: true}},
    }),
  },
  [ServiceType.BOATS]: {
    prepare: dispatch => dispatch(start('boats', 'boats_home_services')),
    target: () => ({name: 'Boats'}),
  },
  [ServiceType.PRO]: {signIn: true, target: () => ({name: 'MOVARO_PRO'})},
  [ServiceType.TAMWEEN]: {
    signIn: true,
    target: () => ({name: 'Common', params: {screen: 'TAMWEEN_NAVIGATOR'}}),
  },
  [ServiceType.EVENTS]: {
    prepare: () =>
      AnalyticService.recordEvent('ticket_event_clicked_from_landing', null, {
        'Screen Name': 'Home',
        target_vertical: 'Events',
      }),
    target: () => ({name: 'Events', params: {screen: 'EventExplore'}}),
  },
  [ServiceType.RIDES]: {
    signIn: true,
    target: item => ({
      name: 'RIDE_NAVIGATOR',
      params: {isMovaroAI: true, ...withoutRouteKeys(item)},
    }),
  },
  [ServiceType.HOSPITALITY]: {signIn: true, target: () => travel(ServiceType.HOSPITALITY)},
  [ServiceType.FLIGHTS]: {signIn: true, target: () => travel(ServiceType.FLIGHTS)},
  [ServiceType.PEARLS]: {
    signIn: true,
    prepare: () => AnalyticService.recordEvent('loyalty_hero_banner_clicked', null, heroBanner),
    target: () => ({name: 'PEARL_NAVIGATOR', params: heroBanner}),
  },
  [ServiceType.CHALLENGE]: {
    signIn: true,
    prepare: () => AnalyticService.recordEvent('challenge_hero_banner_clicked', null, heroBanner),
    target: () => ({
      name: 'ChallengeModal',
      params: {screen: 'Challenge', params: heroBanner},
    }),
  },
};
