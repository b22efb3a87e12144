import type {Asked} from '@dev-backend/asked';
import {clip, scenePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import type {eventCard, eventMedia} from '@/records/event';
import type {Sent} from '@/records/shape';

import {daysOf, momentOf, sessionsOf} from './sessions';
import {cheapestOf} from './stock';
import {CATEGORIES, type TownEvent} from './town';

/** By customer, newest first. */
export const favouriteEventsIn = recordsOf('favouriteEvents', (): Record<number, number[]> => ({
  102: [4001, 4010],
}));

const isFavourite = ({world, account}: Pick<Asked, 'world' | 'account'>, {id}: TownEvent) =>
  account !== undefined && (favouriteEventsIn(world)[account.id] ?? []).includes(id);

export const eventPicture = (asked: Asked, {id, motif}: TownEvent, view = 0) =>
  scenePicture(asked, view === 0 ? 'square' : 'cover', motif, `event ${id + view * 31}`);

/** Fairs and festivals open with a film of their stalls. */
export function mediaOf(asked: Asked, event: TownEvent): Sent<typeof eventMedia>[] {
  const film = clip(asked, 'market');
  return [
    ...(event.category === 4
      ? [{type: 'video', url: film.source, poster: eventPicture(asked, event, 1)}]
      : []),
    {type: 'image', url: eventPicture(asked, event, 2)},
    {type: 'image', url: eventPicture(asked, event, 3)},
  ];
}

export function tagsOf(asked: Asked, {rating, ages, category, link}: TownEvent) {
  return [
    {type: 'category', title: say(CATEGORIES[category].name, asked), text: ''},
    {type: 'rating', title: String(rating), text: String(rating)},
    ...(ages ? [{type: 'restriction', title: `${ages[0]}+`, text: `${ages[0]}+`}] : []),
    ...(link
      ? []
      : [{type: 'movaro_booking', title: say(['Book here', 'احجز هنا'], asked), text: ''}]),
  ];
}

export function eventCardOf(asked: Asked, event: TownEvent): Sent<typeof eventCard> {
  const {language, world} = asked;
  const {price, offer} = cheapestOf(event);
  const [day] = daysOf(world, event);
  const [next] = day === undefined ? [] : sessionsOf(event, day);
  const logo = eventPicture(asked, event);
  return {
    id: event.id,
    event_slug: event.slug,
    name: say(event.name, asked),
    super_text: next ? momentOf(next.time, language) : say(event.venue, asked),
    logo,
    image: {logo},
    price,
    promotion_price: offer,
    hide_price: event.link !== undefined,
    tags: tagsOf(asked, event),
    ticket_type: event.ticketType,
    is_favourite: isFavourite(asked, event),
    min_price: offer ?? price,
    is_date_hide: next === undefined,
    media: mediaOf(asked, event)[0],
  };
}
