import type {Middleware, UnknownAction} from '@reduxjs/toolkit';
import {Image} from 'react-native';

import {colors} from '@/constants/palette';
import {FoodDelivery} from '@/device/liveActivity';
import {endLiveChannels} from '@/services/live/reconnect';

import {signedOut} from './auth/signedOut';
import {reportInteraction} from './interactions/reportInteraction';
import type {getOrdersActionHome} from './orders/homeOrdersRequest';
import {fulfilled} from './outcomes';
import {splashScreenAction} from './splash/splashRequests';
import {setWbUrl} from './splash/splashSlice';
import type {RootState} from './store';

type Reaction = (action: UnknownAction, state: RootState) => void;

/** What an action causes outside the store. Reducers only compute the next state. */
const REACTIONS: Reaction[] = [
  reportInteraction,
  action => {
    if (signedOut.match(action)) {
      endLiveChannels();
      FoodDelivery?.endAllActivities();
    }
  },
  (action, {orders}) => {
    const isHomeList = fulfilled<typeof getOrdersActionHome>('orders/home');
    if (isHomeList(action) && orders.ordeListHome.length === 0) {
      FoodDelivery?.endAllActivities();
    }
  },
  action => {
    if (setWbUrl.match(action) && action.payload) {
      Image.prefetch(action.payload).catch(() => {});
    }
  },
  action => {
    if (splashScreenAction.fulfilled.match(action) && action.payload.pro_colors) {
      colors.app.pro = {...colors.app.pro, ...action.payload.pro_colors};
    }
  },
];

export const reactions: Middleware<object, RootState> = store => next => action => {
  const result = next(action);
  REACTIONS.forEach(react => react(action as UnknownAction, store.getState()));
  return result;
};
