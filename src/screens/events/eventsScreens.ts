import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {EventsParams, EventTabParams} from '@/navigation/verticalParams';
import {missingScreen} from '@/screens/missing/shared/missingScreen';
import {bare} from '@/store/services/outsideParams';

export const eventsScreens: Screens<EventsParams> = {
  EventExplore: {component: missingScreen, again: 'back', accept: bare},
  EventDetails: {component: missingScreen, again: 'back'},
  EventSearch: {component: missingScreen},
  EventFilter: {component: missingScreen},
  EventMap: {component: missingScreen},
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
