import type {Asked} from '@dev-backend/asked';
import {distance} from '@dev-backend/town/areas';
import {scenePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import type {Point} from '@/records/common';
import type {hotel} from '@/records/hotel';
import type {Sent} from '@/records/shape';

import {FACILITIES, reviewWordOf, type TownHotel} from './hotels';

export type Card = Sent<typeof hotel>;

/** What hotels have besides their facilities: the more stars, the more of it. */
const AMENITIES = [
  ['Air conditioning', 'تكييف'],
  ['24-hour reception', 'استقبال على مدار الساعة'],
  ['Luggage storage', 'حفظ الأمتعة'],
  ['Lift', 'مصعد'],
  ['Safe', 'خزنة'],
  ['Minibar', 'ميني بار'],
  ['Room service', 'خدمة الغرف'],
  ['Laundry', 'غسيل الملابس'],
  ['Bathrobes', 'أرواب الحمام'],
  ['Concierge', 'كونسيرج'],
] as const;

/** What else a hotel has to show besides its front. */
const VIEWS = ['🛏️ 🪟', '🏊 ☀️', '🍳 🥐', '🛎️ 🧳', '🌇 🪴'];

export const hotelPicture = (asked: Asked, {id, motif}: TownHotel, view = 0) =>
  scenePicture(asked, 'cover', view === 0 ? motif : (VIEWS[view - 1] ?? motif), id + view * 11);

export const addressOf = ({area}: TownHotel, asked: Asked) =>
  say([`${area.name[0]}, Vudiv City`, `${area.name[1]}، مدينة فوديف`], asked);

/** A hotel as lists, maps and favourites show it. `total` is for the whole stay. */
export function hotelCard(
  asked: Asked,
  town: TownHotel,
  {total, from}: {total: number; from: Point},
): Card {
  const kilometres = distance(from, town).toFixed(1);
  const name = say(town.name, asked);
  return {
    id: town.id,
    name,
    type: say(['Hotel', 'فندق'], asked),
    provider: town.provider,
    soldOut: town.isSoldOut,
    rate: {
      total_price: total,
      retail_price: Math.round(total / (1 - town.discount / 100)),
      currency: 'QAR',
    },
    image: hotelPicture(asked, town),
    images: VIEWS.map((_, view) => ({full_size: hotelPicture(asked, town, view + 1)})),
    show_image_count: true,
    stars: town.stars,
    reviews: {
      rating: town.rating,
      title: say(reviewWordOf(town), asked),
      description: say([`${town.reviews} reviews`, `${town.reviews} تقييم`], asked),
    },
    guest_rating: town.rating,
    review_count: town.reviews,
    address: addressOf(town, asked),
    distance: say([`${kilometres} km away`, `على بعد ${kilometres} كم`], asked),
    lat: town.latitude,
    lng: town.longitude,
    facilities: town.facilities.map(value => say(FACILITIES[value], asked)),
    amenities: [
      ...town.facilities.map(value => FACILITIES[value]),
      ...AMENITIES.slice(0, town.stars * 2),
    ].map(words => ({name: say(words, asked)})),
    offers: town.discount
      ? [
          {
            label: {text: `-${town.discount}%`, text_color: '#FFFFFF', background_color: '#7B1FDB'},
            title: say(['Early bird', 'احجز مبكراً'], asked),
            description: say(
              [`${town.discount}% off the whole stay`, `خصم ${town.discount}% على كامل الإقامة`],
              asked,
            ),
            background_color: '#F1E7FD',
            text_color: '#5A10A8',
          },
        ]
      : [],
  };
}
