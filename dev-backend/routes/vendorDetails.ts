import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {serve} from '@dev-backend/serve';
import {donationSteps, treasureLevels, vendorDetailsRecord} from '@dev-backend/shops/page/details';
import {payLaterOf} from '@dev-backend/shops/page/payLater';
import {promoLabelsOf} from '@dev-backend/shops/page/promoLabels';
import {stampCardOf} from '@dev-backend/shops/page/stamps';
import {vendorsIn} from '@dev-backend/shops/town';
import {grantsTreasure} from '@dev-backend/shops/treasure';

import {vendorsDetail, vendorShare} from '@/records/routes/vendorPage';

export const vendorDetailRoutes = new Hono<TownEnv>();

const UNKNOWN = [
  'This vendor is no longer on Movaro.',
  'لم يعد هذا المتجر متاحاً على موفارو.',
] as const;

serve(vendorDetailRoutes, vendorsDetail, (asked, context) => {
  const vendor = vendorsIn(asked.world)[readNumber(asked.fields.vendor_id) ?? 0];
  if (!vendor) {
    return refuse(context, 404, UNKNOWN);
  }
  const details = vendorDetailsRecord(vendor, asked);
  const hasLevels = grantsTreasure(asked, vendor.id);
  // The operator's older vendors have their amounts as text.
  const amounts = vendor.id % 5 === 0 && {
    delivery_charge: details.delivery_charge?.toFixed(2),
    minimum_order: details.minimum_order?.toFixed(2),
  };
  return {
    data: {
      vendorDetails: {...details, ...amounts},
      menu_params: details.menu_params,
      treasure: hasLevels ? {discountLevels: treasureLevels(asked)} : null,
      promoLabels: details.isMovaroCharity ? null : promoLabelsOf(vendor, asked),
      pay_later_widget: payLaterOf(vendor, asked) ?? null,
      stamps: stampCardOf(vendor, asked),
      bottomDetails: details.isMovaroCharity ? donationSteps(asked) : null,
    },
  };
});

serve(vendorDetailRoutes, vendorShare, () => ({message: 'Shared'}));
