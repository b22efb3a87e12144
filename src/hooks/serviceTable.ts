import {PlatformType} from '@/constants/enumerations';
import type {RootRoute} from '@/navigation/params';
import type {Target} from '@/records/common';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getStore} from '@/services/storeAccess';
import {setPickAndDropPickUpAddress, startFlow} from '@/store/app/appSlice';
import {coffeeStationMapScreenOr} from '@/store/listing/coffeeStationMap';
import {dispatchPrefetchPlatformListingFilters} from '@/store/listing/platformDetailsScreen';
import {setIsUnlimitedModalShow} from '@/store/modal/modalSlice';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {withoutRouteKeys} from '@/utils/routeKeys';

export type Service = {
  signIn?: true;
  /** What the target expects to find done. */
  prepare?: (item: Target) => void;
  /** None for a service that opens as a sheet. */
  target?: (item: Target) => RootRoute;
};

const start = (flow: string, source = 'home_services') =>
  getStore().dispatch(startFlow({flow, source}));

const errand = (
  screen: 'BuyAndDeliver' | 'PickAndDrop',
  {image, enable_info}: Target,
): RootRoute => ({
  name: 'Private',
  params: {screen, params: {img_url: image, enable_info}},
});

const travel = (serviceType: 13 | 14): RootRoute => ({
  name: 'HospitalityNavigator',
  params: {
    screen: 'HospitalitySearchScreen',
    params: {serviceType, entrySource: 'home_services'},
  },
});

const heroBanner = {source: 'hero_banner'};

/** What a service type means that is not in the table below. */
export const VERTICAL: Service = {
  prepare({platform_id, filter_id}) {
    const {dispatch} = getStore();
    if (platform_id) {
      dispatch(updatePlatformId(platform_id));
    }
    if (platform_id === PlatformType.CHARITY) {
      start('charity');
    }
    dispatchPrefetchPlatformListingFilters(dispatch, null, filter_id);
  },
  target: ({platform_id}) => ({
    name: 'Common',
    params: coffeeStationMapScreenOr(platform_id, {screen: 'PlatformDetails'}),
  }),
};

/** By service type. */
export const SERVICES: Partial<Record<number, Service>> = {
  1: {
    signIn: true,
    prepare: () => start('buyAndDeliver'),
    target: item => errand('BuyAndDeliver', item),
  },
  2: {
    signIn: true,
    prepare() {
      start('pickAndDrop');
      const store = getStore();
      store.dispatch(setPickAndDropPickUpAddress(store.getState().app.deliveryDetails));
    },
    target: item => errand('PickAndDrop', item),
  },
  3: {
    prepare(item) {
      start('unlimited');
      const {dispatch} = getStore();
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
  4: {target: () => ({name: 'BottomHotel', params: {screen: 'HotelSearch'}})},
  5: {
    signIn: true,
    prepare: () => start('homeCleaning'),
    target: () => ({
      name: 'AddressModals',
      params: {screen: 'AddressesList', params: {isFromLaundry: true}},
    }),
  },
  6: {
    prepare: () => start('boats', 'boats_home_services'),
    target: () => ({name: 'Boats'}),
  },
  7: {signIn: true, target: () => ({name: 'MOVARO_PRO'})},
  8: {signIn: true, target: () => ({name: 'Common', params: {screen: 'TAMWEEN_NAVIGATOR'}})},
  9: {
    prepare: () =>
      AnalyticService.recordEvent('ticket_event_clicked_from_landing', null, {
        'Screen Name': 'Home',
        target_vertical: 'Events',
      }),
    target: () => ({name: 'Events', params: {screen: 'EventExplore'}}),
  },
  10: {
    signIn: true,
    target: item => ({
      name: 'RIDE_NAVIGATOR',
      params: {isMovaroAI: true, ...withoutRouteKeys(item)},
    }),
  },
  13: {signIn: true, target: () => travel(13)},
  14: {signIn: true, target: () => travel(14)},
  17: {
    signIn: true,
    prepare: () => AnalyticService.recordEvent('loyalty_hero_banner_clicked', null, heroBanner),
    target: () => ({name: 'PEARL_NAVIGATOR', params: heroBanner}),
  },
  19: {
    signIn: true,
    prepare: () => AnalyticService.recordEvent('challenge_hero_banner_clicked', null, heroBanner),
    target: () => ({
      name: 'ChallengeModal',
      params: {screen: 'Challenge', params: heroBanner},
    }),
  },
};
