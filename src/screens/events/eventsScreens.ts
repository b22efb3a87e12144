import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {EventsParams, EventTabParams} from '@/navigation/verticalParams';
import {missingScreen} from '@/screens/missing/shared/missingScreen';
import {bare} from '@/store/services/outsideParams';

export const eventsScreens: Screens<EventsParams> = {
  EventExplore: {
    component: lazyPage(() => import('./explore/EventExplore')),
    again: 'back',
    accept: bare,
  },
  EventDetails: {component: lazyPage(() => import('./details/EventDetailsScreen')), again: 'back'},
  EventSearch: {component: lazyPage(() => import('./search/EventSearch'))},
  EventFilter: {component: lazyPage(() => import('./search/EventFilter'))},
  EventMap: {component: lazyPage(() => import('./map/EventMap'))},
  EventCart: {component: missingScreen, signIn: true},
  EventPersonDetails: {component: missingScreen, signIn: true},
  EventCheckout: {component: missingScreen, signIn: true},
  EventBooking: {component: missingScreen, signIn: true},
  EventTicketDetails: {component: missingScreen, signIn: true},
  EventTickets: {component: missingScreen, signIn: true, accept: bare},
  EventFavourites: {component: missingScreen, signIn: true},
};

export const eventTabs: Screens<EventTabParams> = {
  EventExplore: eventsScreens.EventExplore,
  EventTickets: eventsScreens.EventTickets,
  EventFavourites: eventsScreens.EventFavourites,
  Account: {component: lazyPage(() => import('@/screens/account/shared/Account'))},
};
