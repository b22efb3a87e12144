import {resolveVendorEtaDisplay} from '@/i18n/eta';

import type {PageVendor} from './useVendorOf';

/**
 * The delivery time that a vendor's page and his products show. Take it from the vendor's record:
 * a public menu is written without knowing where the customer is.
 */
export const deliveryTimeOf = (vendor: PageVendor, isTakeaway = false) =>
  resolveVendorEtaDisplay({
    takeaway: isTakeaway,
    deliveryTimeMin: vendor.delivery_time_min,
    deliveryTimeMax: vendor.delivery_time_max,
    averageDeliveryTime: vendor.averageDeliveryTime,
    etaLabel: vendor.eta_label,
    unit: vendor.averageDeliveryTimeUnit || vendor.time_unit,
  });
