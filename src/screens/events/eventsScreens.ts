import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {EventsParams, EventTabParams} from '@/navigation/verticalParams';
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
  EventCart: {component: lazyPage(() => import('./cart/EventCart')), signIn: true},
  EventPersonDetails: {
    component: lazyPage(() => import('./attendees/EventPersonDetails')),
    signIn: true,
  },
  EventCheckout: {component: lazyPage(() => import('./checkout/EventCheckout')), signIn: true},
  EventBooking: {component: lazyPage(() => import('./bookings/EventBooking')), signIn: true},
  EventTicketDetails: {
    component: lazyPage(() => import('./bookings/EventTicketDetails')),
    signIn: true,
  },
  EventTickets: {
    component: lazyPage(() => import('./bookings/EventTickets')),
    signIn: true,
    accept: bare,
  },
  EventFavourites: {component: lazyPage(() => import('./bookings/EventFavourites')), signIn: true},
};

export const eventTabs: Screens<EventTabParams> = {
  EventExplore: eventsScreens.EventExplore,
  EventTickets: eventsScreens.EventTickets,
  EventFavourites: eventsScreens.EventFavourites,
  Account: {component: lazyPage(() => import('@/screens/account/shared/Account'))},
};
