import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';

import Loader from '@/components/Loader';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {useText} from '@/hooks/useText';
import type {BoatsParams} from '@/navigation/verticalParams';
import {selectBoatsState, setLoading} from '@/store/boats/boatsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {BoatsBookingComponent} from './BoatsBookingComponent';

/** All boat trips of the customer. A trip that was just paid for opens from here. */
export default function BoatsBookingsScreen() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {params} = useRoute<RouteProp<BoatsParams, 'BoatsBookingsScreen'>>();
  const isLoading = useAppSelector(state => selectBoatsState(state).loading);
  const {booking_id = null, from = null} = params ?? {};
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const isHandedOver = isLogin && booking_id !== null && from === 'checkout';
  useEffect(() => {
    if (isHandedOver) {
      dispatch(setLoading(true));
    }
    return () => {
      dispatch(setLoading(false));
    };
  }, [isHandedOver, dispatch]);
  return (
    <>
      <Page title={text('boat_booking', 'Boat Booking')}>
        <PageScroll>
          <BoatsBookingComponent
            type="incoming"
            screen="booking"
            booking_id={booking_id}
            from={from}
          />
          <BoatsBookingComponent type="past" screen="booking" />
        </PageScroll>
      </Page>
      {isLoading && <Loader />}
    </>
  );
}
