import {Hono} from 'hono';

import type {Asked, TownEnv} from '@dev-backend/asked';
import type {PromoCode} from '@dev-backend/checkout/promoCodes';
import {serveCustomer} from '@dev-backend/serve';
import {inMarketCurrency, money} from '@dev-backend/town/money';
import {say} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import {vouchersGet} from '@/records/routes/vouchers';
import type {Sent} from '@/records/shape';
import type {voucherEntry} from '@/records/voucher';

import {VOUCHER_CODES, vouchersOf} from './vouchers';

export const voucherRoutes = new Hono<TownEnv>();

type Held = ReturnType<typeof vouchersOf>[number];

const WHEN = {
  active: ['Valid until', 'صالحة حتى'],
  used: ['Used on', 'استُخدمت في'],
  expired: ['Expired on', 'انتهت في'],
} as const;

function entryOf(asked: Asked, voucher: Held): Sent<typeof voucherEntry> {
  const {code, state, used_at, expires_at} = voucher;
  const {about, platform, percent, minimum, freesDelivery}: PromoCode = VOUCHER_CODES[code];
  const day = new Date(used_at ?? expires_at).toLocaleDateString(
    say(['en-GB', 'ar-u-nu-latn'], asked),
    {day: 'numeric', month: 'long', year: 'numeric'},
  );
  const from = minimum
    ? say([`, from ${money(asked, minimum)}`, `، للطلبات من ${money(asked, minimum)}`], asked)
    : say([' at checkout', ' عند الدفع'], asked);
  const isActive = state === 'active';
  return {
    type: 'PROMO',
    code,
    title: inMarketCurrency(asked, say(about, asked)),
    message: say([`Code ${code}`, `الرمز ${code}`], asked) + from,
    display_details: `${say(WHEN[state], asked)} ${day}`,
    isEnabled: isActive ? 1 : null,
    iconName: freesDelivery ? 'e-bike-2-line' : percent ? 'percent-line' : null,
    navigateTo: isActive ? {screen: 'PlatformDetails', stack: platform ? 'Common' : null} : null,
    platform_id: platform ?? String(PlatformType.RESTAURANT),
  };
}

serveCustomer(voucherRoutes, vouchersGet, asked => {
  const entries = (wanted: Held['state']) =>
    vouchersOf(asked)
      .filter(({state}) => state === wanted)
      .map(voucher => entryOf(asked, voucher));
  return {data: {active: entries('active'), used: entries('used'), expired: entries('expired')}};
});
