import {savedCardsOf} from '@dev-backend/checkout/means';
import type {SignedIn} from '@dev-backend/guards';
import {paymentOptionsOf} from '@dev-backend/payments/options';
import {findDriver} from '@dev-backend/town/drivers';
import {money} from '@dev-backend/town/money';
import {logoPicture, scenePicture, tilePicture} from '@dev-backend/town/pictures';
import {addressLine, postalAddress} from '@dev-backend/town/streets';
import {encodePolyline} from '@dev-backend/town/ways';
import {say, type Words} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import {TripStatus} from '@/constants/trip';
import type {Point} from '@/records/common';
import type {trip as tripRecord} from '@/records/ride';
import type {Sent} from '@/records/shape';
import {roundToCents} from '@/utils/price/cents';

import {isActiveTrip, type TownTrip, tripCar, tripStatus, tripWay, UNDRIVEN} from './tripClock';
import {VEHICLES} from './vehicles';

const PAGES: Record<TripStatus, [title: Words, subtitle: Words]> = {
  [TripStatus.REQUESTED]: [
    ['Finding your driver', 'نبحث عن سائق'],
    ['This takes less than a minute', 'يستغرق ذلك أقل من دقيقة'],
  ],
  [TripStatus.CREATED]: [
    ['Finding your driver', 'نبحث عن سائق'],
    ['Asking drivers near you', 'نسأل السائقين القريبين منك'],
  ],
  [TripStatus.ACCEPTED]: [
    ['Your driver is coming', 'السائق في الطريق إليك'],
    ['Please be ready at the door', 'يرجى الاستعداد عند الباب'],
  ],
  [TripStatus.ARRIVED_AT_PICKUP]: [
    ['Your driver is here', 'وصل السائق'],
    ['Look for the plate below', 'ابحث عن اللوحة أدناه'],
  ],
  [TripStatus.IN_PROGRESS]: [
    ['On the way', 'في الطريق'],
    ['Enjoy the ride', 'رحلة ممتعة'],
  ],
  [TripStatus.ARRIVED_AT_DROP_OFF]: [
    ['You have arrived', 'لقد وصلت'],
    ['Mind your belongings', 'لا تنسَ أغراضك'],
  ],
  [TripStatus.COMPLETED]: [
    ['Ride completed', 'اكتمل المشوار'],
    ['Thank you for riding with us', 'شكراً لركوبك معنا'],
  ],
  [TripStatus.CANCELED_RIDER]: [
    ['Ride cancelled', 'أُلغي المشوار'],
    ['You cancelled this ride', 'لقد ألغيت هذا المشوار'],
  ],
  [TripStatus.CANCELED_DRIVER]: [
    ['Ride cancelled', 'أُلغي المشوار'],
    ['Your driver had to cancel', 'اضطر السائق إلى الإلغاء'],
  ],
  [TripStatus.SYSTEM_CANCELLED]: [
    ['Ride cancelled', 'أُلغي المشوار'],
    ['We could not go on with it', 'تعذّر إكمال المشوار'],
  ],
  [TripStatus.EXPIRED]: [
    ['Ride expired', 'انتهت المهلة'],
    ['Nobody could take it in time', 'لم يتمكن أحد من قبوله في الوقت المناسب'],
  ],
  [TripStatus.DRIVER_NOT_FOUND]: [
    ['No driver found', 'لم نجد سائقاً'],
    ['Please try again in a few minutes', 'يرجى المحاولة بعد بضع دقائق'],
  ],
};

const REASONS: [id: number, words: Words, motif: string][] = [
  [1, ['The wait is too long', 'أنتظر طويلاً'], '⏰'],
  [2, ['My plans have changed', 'تغيّرت خططي'], '📅'],
  [3, ['The place is wrong', 'المكان غير صحيح'], '📍'],
  [4, ['The driver asked me to', 'طلب مني السائق ذلك'], '💬'],
];

const TAGS: [star: number, words: Words][] = [
  [5, ['Friendly driver', 'سائق لطيف']],
  [5, ['Clean car', 'سيارة نظيفة']],
  [5, ['Smooth ride', 'قيادة سلسة']],
  [4, ['Good route', 'طريق جيد']],
  [4, ['On time', 'في الموعد']],
  [3, ['Long wait', 'انتظار طويل']],
  [3, ['Detours', 'طرق أطول']],
  [2, ['Car not clean', 'السيارة غير نظيفة']],
  [2, ['Rough driving', 'قيادة متهورة']],
  [1, ['Felt unsafe', 'لم أشعر بالأمان']],
  [1, ['Rude driver', 'سائق غير مهذب']],
];

const TIPS = [5, 10, 15];

/** The rest is due in cash. */
export const paidInApp = ({payment_method, fare, wallet_share = 0}: TownTrip) =>
  payment_method.endsWith('cash') ? wallet_share : fare;

/** A trip as its screen shows it, in the customer's language. */
export function tripDocument(asked: SignedIn, trip: TownTrip): Sent<typeof tripRecord> {
  const {world, language, origin} = asked;
  const time = now(world).getTime();
  const status = tripStatus(trip, time);
  const [title, subtitle] = PAGES[status];
  const inApp = paidInApp(trip);
  const inCash = roundToCents(trip.fare - inApp);
  const price = (amount: number) => money(asked, amount.toFixed(2));
  const isOver = !isActiveTrip(trip, time);
  const isCompleted = status === TripStatus.COMPLETED;
  const hasDriver = tripCar(trip, time) !== null || isCompleted;
  const driver = hasDriver ? findDriver(trip.driver_id) : undefined;
  const vehicle = VEHICLES.find(({id}) => id === trip.vehicle_id) ?? VEHICLES[0];
  const stop = (point: Point, name = '') => {
    const {street, area} = postalAddress(point, language);
    return {
      lat: point.latitude,
      lng: point.longitude,
      address: name || addressLine([street, area], language),
    };
  };
  const reason = REASONS.find(([id]) => id === trip.cancelled?.reason_id);
  const fee = trip.cancelled?.fee ?? 0;
  const back = trip.cancelled || UNDRIVEN.includes(status) ? inApp - fee : 0;

  return {
    // What is over is told by the page itself.
    page: isOver
      ? {title: say(['Your ride', 'مشوارك'], asked)}
      : {title: say(title, asked), subTitle: say(subtitle, asked)},
    trip: {
      id: trip.id,
      status,
      ui: {title: say(title, asked), subtitle: say(subtitle, asked)},
      summary: {
        title: say(['Ride details', 'تفاصيل المشوار'], asked),
        items: [
          {key: say(['Class', 'الفئة'], asked), value: say(vehicle.name, asked)},
          {key: say(['Ride', 'المشوار'], asked), value: `#${trip.id}`},
          ...(trip.recipient
            ? [{key: say(['Rider', 'الراكب'], asked), value: trip.recipient}]
            : []),
        ],
      },
    },
    ...(driver && {
      driver: {
        id: driver.id,
        name: say(driver.name, asked),
        displayName: say(driver.name, asked),
        imageUrl: logoPicture(origin, driver.name[0], '🧑'),
        rating: driver.rating,
        ui: {title: say(['Your driver', 'سائقك'], asked)},
        phone: {number: driver.phone, isEnabled: !isOver},
        pickUpNotes: {
          isEnabled: !isOver && !hasBegun(status),
          title: say(['Any pick-up notes?', 'ملاحظات للسائق؟'], asked),
        },
      },
      vehicle: {
        displayModel: `${driver.car.make} ${driver.car.model}`,
        plate: driver.car.plate,
        color: say(driver.car.color, asked),
        imageUrl: tilePicture(asked, vehicle.motif),
      },
    }),
    ride: {
      pickUp: stop(trip.pickUp, trip.names?.pickUp),
      dropOff: stop(trip.dropOff, trip.names?.dropOff),
      ui: {
        title: say(['Route', 'المسار'], asked),
        pickupLocation: say(['Pick-up', 'الانطلاق'], asked),
        dropoffLocation: say(['Drop-off', 'الوصول'], asked),
      },
    },
    map: {
      polyLine: encodePolyline(tripWay(trip, time), 6),
      pickupIconUrl: `${origin}/pictures/markers/customer.svg`,
      dropoffIconUrl: `${origin}/pictures/markers/customer.svg`,
    },
    payment: {
      ui: {
        title: say(['Payment', 'الدفع'], asked),
        items: [
          ...(trip.cancelled
            ? [{key: say(['Cancellation fee', 'رسوم الإلغاء'], asked), value: price(fee)}]
            : [
                {key: say(['Paid in the app', 'دُفع في التطبيق'], asked), value: inApp},
                {key: say(['Cash', 'نقداً'], asked), value: inCash},
              ]
                .filter(({value}) => value > 0)
                .map(row => ({...row, value: price(row.value)}))),
          ...(back > 0
            ? [{key: say(['Back in your wallet', 'أُعيد إلى محفظتك'], asked), value: price(back)}]
            : []),
          ...(trip.tip ? [{key: say(['Tip', 'إكرامية'], asked), value: price(trip.tip)}] : []),
        ],
      },
      isCancelable: !isOver && !hasBegun(status),
      cancelText: say(['Cancel ride', 'إلغاء المشوار'], asked),
    },
    cancellationReasons: REASONS.map(([id, words, motif]) => ({
      id,
      reason_text: say(words, asked),
      image_url: tilePicture(asked, motif),
    })),
    ...(reason && {
      cancelReason: {title: say(['Reason', 'السبب'], asked), reasonText: say(reason[1], asked)},
    }),
    ...(status === TripStatus.ARRIVED_AT_DROP_OFF &&
      inCash > 0 && {
        dueAmount: {
          value: price(inCash),
          ui: {
            title: say(['Please pay your driver', 'يرجى الدفع للسائق'], asked),
            subTitle: say(['In cash', 'نقداً'], asked),
            description: say(
              ['The driver has change for QAR 100.', 'لدى السائق فكة لمبلغ QAR 100.'],
              asked,
            ),
          },
        },
      }),
    ...(status === TripStatus.DRIVER_NOT_FOUND && {
      driverNotFound: {
        ui: {
          img: scenePicture(asked, 'square', '🚕 🌙', 'nobody'),
          title: say(title, asked),
          subTitle:
            inApp > 0
              ? say(
                  [
                    'What you paid is back in your wallet. Please try again in a few minutes.',
                    'أعدنا ما دفعته إلى محفظتك. يرجى المحاولة بعد بضع دقائق.',
                  ],
                  asked,
                )
              : say(subtitle, asked),
        },
      },
    }),
    help: {isEnabled: true, ui: {title: say(['Help', 'مساعدة'], asked)}},
    ratingStars: {isEnabled: isCompleted, displayRating: trip.rating ?? 0},
    ratingTags: {
      ui: {title: say(['What stood out?', 'ما الذي لفت انتباهك؟'], asked)},
      tags: TAGS.map(([starRating, words], index) => ({
        id: index + 1,
        starRating,
        displayLabel: say(words, asked),
      })),
    },
    rebook: {isEnabled: isOver, title: say(['Book again', 'احجز مجدداً'], asked)},
    tipToDriver: {
      isEnabled: isCompleted && trip.tip === undefined,
      ui: {
        title: say(['Tip your driver', 'إكرامية للسائق'], asked),
        subTitle: say(['All of it goes to the driver', 'تصل كاملةً إلى السائق'], asked),
        iconUrl: tilePicture(asked, '💜'),
      },
      suggestedAmounts: [
        ...TIPS.map(amount => ({amount, displayAmount: money(asked, amount)})),
        {
          amount: 0,
          displayAmount: say(['Other', 'مبلغ آخر'], asked),
          inputRequired: true,
          placeHolder: '20',
        },
      ],
      payment: {
        ...paymentOptionsOf(asked, 0),
        cards: [...savedCardsOf(asked).data2, ...savedCardsOf(asked).data],
      },
    },
    trackingUrl: `${origin}/w/${world.name}/site/ride/${trip.id}`,
  };
}

const BEGUN = [TripStatus.IN_PROGRESS, TripStatus.ARRIVED_AT_DROP_OFF];
export const hasBegun = (status: TripStatus) => BEGUN.includes(status);
