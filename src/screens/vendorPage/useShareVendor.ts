import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {haptic} from '@/device/haptics';
import {share} from '@/device/links';
import AnalyticService from '@/services/analytics/AnalyticService';
import {reportError} from '@/services/reportError';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {ShareVendorAction} from '@/store/vendor/vendorPageRequests';

type Shared = {
  id?: number;
  name_english?: string;
  location_name?: string;
  /** The message's older name. */
  share_vendor_message?: string;
};

/** Gives the function behind a vendor's share button. Without a message it only ticks. */
export function useShareVendor() {
  const dispatch = useAppDispatch();
  const language_id = useAppSelector(state => state.app.languageId);

  return function shareVendor(vendor: Shared, message = vendor.share_vendor_message) {
    const {id, name_english, location_name} = vendor;
    haptic('impactLight');
    if (!message || !id) {
      return;
    }
    share(message).catch((error: unknown) => reportError('Sharing a vendor', error));
    void dispatch(ShareVendorAction({vendor_id: id, language_id}));
    AnalyticService.recordEvent('Share Vendor', ATTRIBUTION_TOKENS.shareVendor, {
      'Vendor Name': name_english,
      'Vendor ID': id,
      'Vendor Location': location_name,
    });
  };
}
