import {Hono} from 'hono';

import {readText, type TownEnv} from '@dev-backend/asked';
import {moveWallet} from '@dev-backend/payments/wallet';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {money} from '@dev-backend/town/money';
import {wayBetween} from '@dev-backend/town/ways';
import {say} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import {suggestedTimes, suggestedTimesForCalendar} from '@/records/routes/deliveryTimes';
import {streetRoute} from '@/records/routes/orderTrack';
import {walletVoucher} from '@/records/routes/walletVoucher';
import {needed, number, record} from '@/records/shape';
import {TransactionKind} from '@/records/wallet';

import {deliveryDaysOf} from './deliveryDays';
import {WALLET_CODES} from './promoCodes';

/** What the sections of a checkout ask for themselves. */
export const sectionRoutes = new Hono<TownEnv>();

serveCustomer(sectionRoutes, suggestedTimes, asked => ({data: deliveryDaysOf(asked, 7)}));
serveCustomer(sectionRoutes, suggestedTimesForCalendar, asked => ({
  data: deliveryDaysOf(asked, 14),
}));

const latLng = record({lat: needed(number), lng: needed(number)});

serveCustomer(sectionRoutes, streetRoute, ({fields}) => {
  const [from, to] = [fields.source, fields.destination]
    .map(end => latLng.read(end))
    .map(end => end && {latitude: end.lat, longitude: end.lng});
  return {data: {polyline: from && to ? wayBetween(from, to) : null}};
});

/** The wallet codes that each customer has used. */
const redeemedIn = recordsOf('redeemedCodes', (): Record<number, string[]> => ({}));

serveCustomer(sectionRoutes, walletVoucher, (asked, context) => {
  const {world, account} = asked;
  const code = readText(asked.fields.voucher_code).toUpperCase();
  const amount = Object.hasOwn(WALLET_CODES, code) ? WALLET_CODES[code] : undefined;
  const redeemed = (redeemedIn(world)[account.id] ??= []);
  if (!amount) {
    return refuse(context, 400, ['This code is not valid.', 'هذا الرمز غير صالح.']);
  }
  if (redeemed.includes(code)) {
    return refuse(context, 400, ['You have already used this code.', 'سبق أن استخدمت هذا الرمز.']);
  }
  redeemed.push(code);
  moveWallet(world, account.id, amount, [`Voucher ${code}`, `قسيمة ${code}`], TransactionKind.GIFT);
  return {
    success: true,
    message_en: say(
      [
        `${money(asked, amount)} has been added to your wallet.`,
        `أُضيف ${money(asked, amount)} إلى محفظتك.`,
      ],
      asked,
    ),
  };
});
