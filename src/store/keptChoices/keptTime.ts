import type {ChosenTime} from '@/store/orderPlacing/orderPlacingState';
import type {AppThunk} from '@/store/store';

import {keepChoice, keptChoice} from './keptChoicesSlice';

type Time = ChosenTime & {isScheduleOrder: boolean};

/** When the customer wants an order or an errand. Its partition holds the time, and begins with this one. */
export const keptTime = (state: object, about: string[]) =>
  keptChoice<Partial<Time>>(state, about, 'time') ?? {};

/** Only for what the customer has chosen, not for what the back end demands. */
export const keepTime =
  (about: string[], chosen: Partial<Time>): AppThunk =>
  (dispatch, getState) => {
    const value = {...keptTime(getState(), about), ...chosen};
    dispatch(keepChoice({about, name: 'time', value}));
  };
