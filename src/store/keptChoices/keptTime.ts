import type {ChosenTime} from '@/store/orderPlacing/orderPlacingState';
import type {AppThunk} from '@/store/store';

import {keepChoice, keptChoice} from './keptChoicesSlice';

export type KeptTime = Partial<ChosenTime & {isScheduleOrder: boolean}>;

type Kept = KeptTime & {
  /** What was bought as a day and a time were chosen, maybe because one of these had to wait. */
  chosenFor?: string[];
};

/** When the customer wants an order or an errand. Its partition holds the time, and begins with this one. */
export function keptTime(state: object, about: string[]): KeptTime {
  const {chosenFor, ...time} = keptChoice<Kept>(state, about, 'time') ?? {};
  const isWhole = chosenFor?.every(name => about.includes(name));
  return {...time, isScheduleOrder: time.isScheduleOrder || isWhole || false};
}

/** Only for what the customer chooses, not for what the back end demands. */
export const keepTime =
  (about: string[], {isScheduleOrder, ...time}: KeptTime): AppThunk =>
  (dispatch, getState) => {
    const kept = keptChoice<Kept>(getState(), about, 'time');
    const change = isScheduleOrder === undefined ? {...time, chosenFor: about} : {isScheduleOrder};
    const value = {...kept, chosenFor: undefined, ...change};
    dispatch(keepChoice({about, name: 'time', value}));
  };
