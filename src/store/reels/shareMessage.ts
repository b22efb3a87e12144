import type {Product} from '@/records/product';
import type {Reel, ReelVendor} from '@/records/reels';
import {vendorsDetail} from '@/records/routes/vendorPage';
import {ask} from '@/services/api/ask';
import {POLL} from '@/store/createRequestAction';

async function askVendorMessage({vendor_id, platform_id, menu_params}: ReelVendor) {
  const body = {vendor_id, takeaway_vendor_id: vendor_id, platform_id, ...menu_params};
  const reply = await ask(vendorsDetail, body, POLL).catch(() => undefined);
  const details = reply?.data.vendorDetails;
  return details?.shareVendorMessage ?? details?.share_vendor_message;
}

/** A text that is there but empty hides those after it. */
export async function resolveReelShareMessage(reel: Reel, product?: Product, vendor?: ReelVendor) {
  const local =
    product?.share_product_message ??
    vendor?.share_vendor_message ??
    vendor?.shareVendorMessage ??
    reel.share_reel_message;
  return local || (vendor && !product ? askVendorMessage(vendor) : undefined);
}
