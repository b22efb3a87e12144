import type {SignedIn} from '@dev-backend/guards';
import {say} from '@dev-backend/words';

import type {hotelBooking} from '@/records/hotel';
import type {Sent} from '@/records/shape';

import type {Booking} from './booking';
import {cancellationRules} from './cancellationRules';
import {addressOf, hotelPicture} from './cards';
import {FACILITIES, findHotel, reviewWordOf} from './hotels';
import type {Guests} from './stay';

const DAY = 86_400_000;
const TAX = 0.07;

const POLICY = [
  '<p style="line-height:0.5">Check-in from <b>15:00</b>. Please bring the <i>passports</i> of all guests.</p><ul><li>Pets are not allowed</li><li>A deposit of QAR 200 is held on your card</li></ul>',
  '<p style="line-height:0.5">تسجيل الوصول من الساعة <b>15:00</b>. يرجى إحضار <i>جوازات سفر</i> جميع النزلاء.</p><ul><li>لا يُسمح بالحيوانات الأليفة</li><li>يُحجز مبلغ 200 ريال على بطاقتك كتأمين</li></ul>',
] as const;

/** A booking with all that its page shows. */
export function bookingRecord(asked: SignedIn, booking: Booking): Sent<typeof hotelBooking> {
  const {language, account} = asked;
  const hotel = findHotel(booking.hotel_id);
  const taxes = Math.round((booking.total * TAX) / (1 + TAX));
  const rooms: Guests[] = booking.stay?.rooms ?? [{adults: 1, children: 0}];
  const {guests = [], contact, room, board} = booking;
  const nights = Math.round((Date.parse(booking.end) - Date.parse(booking.start)) / DAY);
  const rules = cancellationRules(
    {checkIn: booking.start, nights, rooms},
    booking.total,
    Boolean(booking.refundable),
  );
  return {
    bookingId: booking.id,
    bookingStatus: 'CONFIRMED',
    hotelName: say(booking.name, asked),
    hotelCityName: say(['Vudiv City', 'مدينة فوديف'], asked),
    checkInDate: booking.start,
    checkOutDate: booking.end,
    checkInTime: '15:00',
    checkoutTime: '12:00',
    totalGuest: rooms.reduce((sum, {adults, children}) => sum + adults + children, 0),
    boardBasis: board?.[language],
    refundability: booking.refundable
      ? say(['Refundable', 'قابل للاسترداد'], asked)
      : say(['Non-refundable', 'غير قابل للاسترداد'], asked),
    currency: 'QAR',
    currencyCode: 'QAR',
    baseRate: booking.total - taxes,
    totalRate: booking.total,
    taxAndFess: taxes,
    customer: {name: {title: '', first: account.first_name, last: account.last_name}},
    contactInfo: {email: contact?.email, phoneNumber: contact?.phone},
    rooms: guests.map(guest => ({guests: [guest]})),
    rates: rooms.map(({adults, children, ages}) => ({
      occupancies: [
        {
          numOfAdults: adults,
          numOfChildren: children,
          childAges: ages,
        },
      ],
      policies: [{text: say(POLICY, asked)}],
      cancellationPolicies: [{rules}],
    })),
    ...(hotel && {
      hotelAddress: addressOf(hotel, asked),
      hotelImage: hotelPicture(asked, hotel),
      rating: hotel.stars,
      review: {rating: hotel.rating, title: say(reviewWordOf(hotel), asked)},
      rooms_info: [
        {
          name: room?.[language],
          beds: [{type: 'DoubleBed', count: 1}],
          description: say(
            [
              '<p>28 m², a desk by the window and a walk-in shower.</p>',
              '<p>28 م²، مكتب قرب النافذة ودش واسع.</p>',
            ],
            asked,
          ),
          facilities: hotel.facilities.map(value => ({name: say(FACILITIES[value], asked)})),
        },
      ],
    }),
  };
}
