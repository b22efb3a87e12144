import {useExperiment} from '@/hooks/useExperiment';
import {useLoad} from '@/hooks/useLoad';
import {useAppDispatch} from '@/store/hooks';
import {getVendorReviewsSummaryAction} from '@/store/vendorReviews/vendorReviewsRequests';

const useVendorReviewsEnabled = () => useExperiment('vendor-reviews').isOn;

/** A vendor's rating summary for a preview. A failure only leaves it out. */
export function useVendorReviewsSummary(vendorId?: number) {
  const dispatch = useAppDispatch();
  const enabled = useVendorReviewsEnabled();
  const vendor_id = enabled ? vendorId : undefined;
  const {status, reply} = useLoad(
    async signal =>
      vendor_id
        ? dispatch(getVendorReviewsSummaryAction({vendor_id}, {signal})).unwrap()
        : undefined,
    vendor_id,
  );
  return {
    enabled,
    loading: Boolean(vendor_id) && status === 'loading',
    summary: reply ?? null,
    hasRatingSummary: (reply?.average_rating ?? 0) > 0,
  };
}
