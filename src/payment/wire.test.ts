import {replyOfRide} from './rides/rideWire';
import {replyOfBooking} from './wire';

const words = {message_en: 'Thank you', message: 'Thank you'};

it.each([
  ['booking', replyOfBooking(words), replyOfBooking({...words, payment_successful: false})],
  ['ride', replyOfRide(words), replyOfRide({...words, payment_status: 'failed'})],
  [
    'ride that waits',
    replyOfRide({...words, payment_status: 'pending'}),
    replyOfRide({...words, statusText: 'no_driver'}),
  ],
])('takes the words of a %s for a refusal only with a clear no', (_, unclear, refused) => {
  expect([unclear, refused]).toEqual([
    {status: 'refused', message: undefined},
    {status: 'refused', message: 'Thank you'},
  ]);
});
