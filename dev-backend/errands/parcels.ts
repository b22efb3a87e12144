import {Hono} from 'hono';

import {readText, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {metresOf, METRES_A_SECOND, wayBetween} from '@dev-backend/town/ways';
import {say} from '@dev-backend/words';

import type {Params} from '@/records/common';
import type {ErrandQuote} from '@/records/errand';
import {parcelQuote, parcelVerify} from '@/records/routes/errands';
import {isRecord} from '@/records/shape';

import {recordsIn, timeIn, type TownErrand} from './errands';
import {isRefused, priceParcel, type PricedErrand} from './prices';
import {verifyReplyOf} from './verifyReply';

export const parcelRoutes = new Hono<TownEnv>();

const PICKUP_MINUTES = 15;
/** Both ends of a way this short are probably one by mistake. */
const SHORT_WAY_M = 300;

function etasOf({world, language}: SignedIn, {from, to}: PricedErrand): ErrandQuote['etas'] {
  const at = (minutes: number) =>
    new Date(timeIn(world) + minutes * 60_000).toLocaleTimeString(
      language ? 'ar-u-nu-latn' : 'en-US',
      {hour: 'numeric', minute: '2-digit', hour12: true},
    );
  const ride = metresOf(wayBetween(from, to)) / METRES_A_SECOND / 60;
  return {pickup: at(PICKUP_MINUTES), dropoff: at(PICKUP_MINUTES + Math.max(5, ride))};
}

serveCustomer(parcelRoutes, parcelQuote, (asked, context) => {
  const priced = priceParcel(asked);
  return isRefused(priced)
    ? refuse(context, 302, priced.words)
    : {
        status: 200,
        data: {
          etas: etasOf(asked, priced),
          charge: {total: priced.delivery, sub_total: priced.fullDelivery},
          originalDeliveryCharge: priced.fullDelivery,
        },
      };
});

const contactOf = (end: unknown) => {
  const {contact_name, contact_number} = isRecord(end) ? end : ({} as Params);
  return {name: readText(contact_name), phone: readText(contact_number)};
};

/** What a parcel's request says of it. */
export function readParcel({fields}: {fields: Params}): TownErrand {
  const [item] = recordsIn(fields.items);
  return {
    comment: readText(fields.comment),
    parcel: {
      description: readText(item?.description),
      pickup: contactOf(fields.pickup_location),
      dropoff: contactOf(fields.dropoff_location),
    },
  };
}

serveCustomer(parcelRoutes, parcelVerify, (asked, context) => {
  const {parcel} = readParcel(asked);
  const isComplete =
    parcel?.description && [parcel.pickup, parcel.dropoff].every(({name, phone}) => name && phone);
  if (!isComplete) {
    return refuse(context, 400, [
      'Tell us who sends and who receives what.',
      'أخبرنا من يرسل ومن يستلم وما هو الغرض.',
    ]);
  }
  const priced = priceParcel(asked);
  if (isRefused(priced)) {
    return refuse(context, 302, priced.words);
  }
  const isShort = metresOf([priced.from, priced.to]) < SHORT_WAY_M;
  const {applePayEnabled, ...verified} = verifyReplyOf(asked, priced, etasOf(asked, priced));
  const data = {
    ...verified,
    show_confirmation: isShort,
    ...(isShort && {
      confirmation_popup: {
        title: say(['Is this right?', 'هل هذا صحيح؟'], asked),
        description: say(
          [
            'The pick-up and the drop-off are almost in the same place.',
            'مكان الاستلام ومكان التسليم متقاربان جداً.',
          ],
          asked,
        ),
        confirmText: say(['Yes, go on', 'نعم، تابع'], asked),
        cancelText: say(['Change it', 'تعديل'], asked),
      },
    }),
  };
  return {status: 200, applePayEnabled, data};
});
