import {freeEventCheck} from '@/records/event';
import {eventVerify, type EventVerifyBody} from '@/records/routes/events';
import {ask} from '@/services/api/ask';
import {createRequestAction, VERIFY_LIMIT} from '@/store/createRequestAction';

import {selectTotalAmount} from './eventBookingDetailsSlice';

/** Prices the tickets that are held, and checks who comes. */
export const bookingVerifyAction = createRequestAction(
  'eventCart/verify',
  (body: EventVerifyBody, {signal, getState}) => {
    const isFree = selectTotalAmount(getState()) === 0;
    const route = isFree ? {...eventVerify, reply: freeEventCheck} : eventVerify;
    return ask(route, body, {...VERIFY_LIMIT, signal});
  },
);
