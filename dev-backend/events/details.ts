import {Hono} from 'hono';

import {type Asked, readNumber, type TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {serve} from '@dev-backend/serve';
import {say, type Words} from '@dev-backend/words';

import type {eventDates, eventReviews} from '@/records/event';
import {eventDaySessions, eventDetail} from '@/records/routes/events';
import type {Sent} from '@/records/shape';

import {eventCardOf, mediaOf, tagsOf} from './cards';
import {leftOf} from './holds';
import {dateOf, daysOf, momentOf, sessionsOf, type TownSession} from './sessions';
import {cheapestOf, onSale} from './stock';
import {EVENTS, findEvent, type TownEvent} from './town';

export const eventDetailRoutes = new Hono<TownEnv>();

export const UNKNOWN: Words = ['This event is not known.', 'هذه الفعالية غير معروفة.'];

const NOTES: Words[] = [
  [
    'Doors open an hour before. Latecomers are let in at the break, so please allow time for parking and for the walk from the gate.',
    'تفتح الأبواب قبل ساعة. يُسمح للمتأخرين بالدخول في الاستراحة، لذا يرجى ترك وقت كافٍ لركن السيارة والمشي من البوابة.',
  ],
  ['Free seating.', 'المقاعد غير محددة.'],
];

function sessionOf(asked: Asked, session: TownSession, place: number) {
  const {language, world} = asked;
  const {event, time, minutes} = session;
  const {price, offer} = cheapestOf(event);
  const isSoldOut = onSale(session).every(item => item.isAddon ?? leftOf(world, item) === 0);
  return {
    id: session.id,
    title: say(session.title, asked),
    description: NOTES[place % NOTES.length]?.[language],
    date_time: time.toISOString(),
    time_label: momentOf(time, language).split(/[,،] /)[1],
    duration: language ? `${minutes} دقيقة` : `${minutes} min`,
    location: say(event.venue, asked),
    // The last session of a long day is announced, and not yet on sale.
    booking_status: isSoldOut || place === 2 ? 1 : 0,
    is_free: event.isFree ?? false,
    original_price: price,
    offer_price: offer,
  };
}

function datesOf(asked: Asked, event: TownEvent, wanted?: number): Sent<typeof eventDates> {
  const days = daysOf(asked.world, event);
  const chosen = days.find(day => day === wanted) ?? days[0];
  const nameOf = (day: number) => {
    const format = (options: Intl.DateTimeFormatOptions) =>
      new Intl.DateTimeFormat(asked.language ? 'ar-u-nu-latn' : 'en-GB', {
        timeZone: 'UTC',
        ...options,
      }).format(new Date(dateOf(day)));
    return [format({weekday: 'short'}), format({day: 'numeric'}), format({month: 'short'})].join(
      ' ',
    );
  };
  return {
    available_dates: {
      title: say(['Choose a day', 'اختر يوماً'], asked),
      items: days.map(day => ({
        id: day,
        display_text: nameOf(day),
        date: dateOf(day),
        is_selected: day === chosen,
      })),
    },
    slots: {
      items:
        chosen === undefined
          ? []
          : sessionsOf(event, chosen).map((session, place) => sessionOf(asked, session, place)),
      initial_display_count: 2,
    },
  };
}

const COMMENTS: [user: Words, stars: number, text: Words, ago: Words][] = [
  [
    ['Lina K.', 'لينا ك.'],
    5,
    [
      'What an evening. The sound was clear to the last row.',
      'يا لها من أمسية. كان الصوت واضحاً حتى الصف الأخير.',
    ],
    ['3 days ago', 'قبل 3 أيام'],
  ],
  [
    ['Yousef', 'يوسف'],
    4,
    ['Great show, long queue for tea.', 'عرض رائع، لكن طابور الشاي طويل.'],
    ['2 weeks ago', 'قبل أسبوعين'],
  ],
  [
    ['Huda A.', 'هدى ع.'],
    3,
    ['Nice, but too loud for small children.', 'جميل لكنه صاخب للأطفال الصغار.'],
    ['a month ago', 'قبل شهر'],
  ],
];

function reviewsOf(asked: Asked, {id, rating}: TownEvent): Sent<typeof eventReviews> {
  const total = 24 + (id % 9) * 13;
  const share = [0.02, 0.04, 0.1, 0.26, 0.58];
  return {
    averageRating: rating,
    totalRatings: total,
    ratingsBreakdown: Object.fromEntries(
      share.map((part, index) => [index + 1, Math.round(total * part)]),
    ),
    comments: COMMENTS.map(([user, stars, text, ago]) => ({
      user: say(user, asked),
      rating: stars,
      text: say(text, asked),
      daysAgo: say(ago, asked),
    })),
  };
}

serve(eventDetailRoutes, eventDetail, (asked, context) => {
  const event = findEvent(asked.fields.event_slug);
  if (!event) {
    return refuse(context, 404, UNKNOWN);
  }
  const [name, venue] = [say(event.name, asked), say(event.venue, asked)];
  const card = eventCardOf(asked, event);
  return {
    header: {
      id: event.id,
      ticket_type: event.ticketType,
      ...(event.ticketType === 3 && {start_time_label: say(['Kick-off', 'انطلاق المباراة'], asked)}),
      is_movaro_booking: !event.link,
      external_event_data: event.link
        ? {link: event.link, text: say(['Book at the organiser', 'احجز لدى المنظم'], asked)}
        : null,
      hide_price: event.link !== undefined,
    },
    title: name,
    description: say(
      [
        `<p><b>${name}</b> comes to ${venue} for a few days only. Expect two hours with a break, food from the town's own kitchens, and seats for everybody who needs one.</p><p>Bring your ticket on the phone; the gate reads it from the screen. Bags larger than a laptop stay at the cloakroom, which is free.</p>`,
        `<p>تحلّ <b>${name}</b> في ${venue} لأيام قليلة فقط. ساعتان مع استراحة، وطعام من مطابخ المدينة، ومقاعد لكل من يحتاجها.</p><p>أحضر تذكرتك على الهاتف، فالبوابة تقرأها من الشاشة. تبقى الحقائب الأكبر من حاسوب محمول في غرفة الأمانات المجانية.</p>`,
      ],
      asked,
    ),
    media: mediaOf(asked, event),
    tags: tagsOf(asked, event),
    amenities: [
      say(['Parking', 'موقف سيارات'], asked),
      say(['Step-free access', 'مدخل بلا درج'], asked),
      say(['Prayer room', 'مصلى'], asked),
      say(['Food and drinks', 'مأكولات ومشروبات'], asked),
      say(['Cloakroom', 'غرفة أمانات'], asked),
    ],
    sections: [
      {
        title: say(['House rules', 'قواعد المكان'], asked),
        content: say(
          [
            '<ul><li>No re-entry</li><li>Photos without flash</li></ul>',
            '<ul><li>لا عودة بعد الخروج</li><li>التصوير بلا فلاش</li></ul>',
          ],
          asked,
        ),
      },
      {
        title: say(['Refunds', 'الاسترداد'], asked),
        content: say(
          [
            '<p>Tickets are refunded when the event is cancelled or moved.</p>',
            '<p>تُسترد قيمة التذاكر عند إلغاء الفعالية أو تأجيلها.</p>',
          ],
          asked,
        ),
      },
    ],
    share_message: `${name} · ${venue} · https://movaro.app/?service_type=9&event_slug=${event.slug}`,
    is_favourite: card.is_favourite,
    hide_duration: event.ticketType === 3,
    location: {latitude: event.latitude, longitude: event.longitude, address: venue},
    similar_events: EVENTS.filter(one => one.category === event.category && one !== event)
      .slice(0, 5)
      .map(one => eventCardOf(asked, one)),
    reviews: reviewsOf(asked, event),
    ...datesOf(asked, event),
  };
});

serve(eventDetailRoutes, eventDaySessions, (asked, context) => {
  const event = findEvent(asked.fields.event_slug);
  return event
    ? datesOf(asked, event, readNumber(asked.fields.date_id))
    : refuse(context, 404, UNKNOWN);
});
