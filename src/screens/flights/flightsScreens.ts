import {clearModal, sheetHost} from '@/components/cardOptions';
import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {HospitalityParams} from '@/navigation/verticalParams';
import {missingScreen} from '@/screens/missing/shared/missingScreen';
import {bare, travel} from '@/store/services/outsideParams';

const modal = {presentation: 'modal'} as const;

export const flightsScreens: Screens<HospitalityParams> = {
  HospitalitySearchScreen: {
    component: missingScreen,
    again: 'back',
    initialParams: {isStandalone: true, entrySource: 'direct'},
    accept: travel,
  },
  FlightsSearchResults: {component: missingScreen, again: 'merge'},
  PassengerInformation: {component: missingScreen, signIn: true, again: 'merge'},
  AddPassenger: {component: missingScreen, signIn: true},
  ContactDetails: {component: missingScreen, signIn: true},
  ExtraBaggage: {component: missingScreen, signIn: true, options: modal},
  ExtraMeal: {component: missingScreen, signIn: true, options: modal},
  ReviewAndPay: {component: missingScreen, signIn: true},
  FlightBookingList: {component: missingScreen, signIn: true, accept: bare},
  DepartureSelection: {component: missingScreen, options: modal},
  DestinationSelection: {component: missingScreen, options: modal},
  DateSelection: {component: missingScreen, options: modal},
  PassengersClass: {component: missingScreen, options: clearModal},
  EditSearch: {component: missingScreen, options: clearModal, again: 'merge'},
  GenericFilter: {
    component: lazyPage(() => import('./results/GenericFilterModal')),
    options: sheetHost,
  },
};
