import {sheetHost} from '@/components/cardOptions';
import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {HospitalityParams} from '@/navigation/verticalParams';
import {bare, travel} from '@/store/services/outsideParams';

const modal = {presentation: 'modal'} as const;

export const flightsScreens: Screens<HospitalityParams> = {
  HospitalitySearchScreen: {
    component: lazyPage(() => import('./search/HospitalitySearchScreen')),
    again: 'back',
    initialParams: {isStandalone: true, entrySource: 'direct'},
    accept: travel,
  },
  FlightsSearchResults: {
    component: lazyPage(() => import('./results/FlightsSearchResults')),
    again: 'merge',
  },
  PassengerInformation: {
    component: lazyPage(() => import('./passengers/PassengerInformationScreen')),
    signIn: true,
    again: 'merge',
  },
  AddPassenger: {
    component: lazyPage(() => import('./passengers/AddPassengerScreen')),
    signIn: true,
  },
  ContactDetails: {
    component: lazyPage(() => import('./contact/ContactDetailsScreen')),
    signIn: true,
  },
  ExtraBaggage: {
    component: lazyPage(() => import('./extras/ExtraBaggageScreen')),
    signIn: true,
    options: modal,
  },
  ExtraMeal: {
    component: lazyPage(() => import('./extras/ExtraMealScreen')),
    signIn: true,
    options: modal,
  },
  ReviewAndPay: {component: lazyPage(() => import('./pay/ReviewAndPayScreen')), signIn: true},
  FlightBookingList: {
    component: lazyPage(() => import('./bookings/FlightBookingListScreen')),
    signIn: true,
    accept: bare,
  },
  DepartureSelection: {
    component: lazyPage(() => import('./pickers/DepartureSelectionModal')),
    options: modal,
  },
  DestinationSelection: {
    component: lazyPage(() => import('./pickers/DestinationSelectionModal')),
    options: modal,
  },
  DateSelection: {
    component: lazyPage(() => import('./pickers/DateSelectionModal')),
    options: modal,
  },
  PassengersClass: {
    component: lazyPage(() => import('./pickers/PassengersClassModal')),
    options: sheetHost,
  },
  EditSearch: {
    component: lazyPage(() => import('./pickers/EditSearchModal')),
    options: sheetHost,
    again: 'merge',
  },
  GenericFilter: {
    component: lazyPage(() => import('./results/GenericFilterModal')),
    options: sheetHost,
  },
};
