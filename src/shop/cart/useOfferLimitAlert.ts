import {useSnackbar} from '@/components/feedback';
import {useText} from '@/hooks/useText';
import {isAtOfferLimit} from '@/utils/productFacts';

export function useOfferLimitAlert() {
  const text = useText();
  const {openToast} = useSnackbar();

  const handleShowLimitReachedWarning = (limit: number) => {
    const title = text('limit_reached', 'Limit Reached');
    const most = `${text('max', 'Max')} ${limit}${text('offer_limit_unit', 'pc')}`;
    const caption = `${title}: ${most} ${text('per_customer', 'per customer')}.`;
    openToast({type: 'negative', title, caption});
  };

  /** Ask before a quantity grows, with what is counted already. A limit of 0 is none. */
  const hasReachedOfferLimit = (quantity: number, limit?: number | null, show = true) => {
    if (!limit || !isAtOfferLimit(quantity, limit)) {
      return false;
    }
    if (show) {
      handleShowLimitReachedWarning(limit);
    }
    return true;
  };

  return {handleShowLimitReachedWarning, hasReachedOfferLimit};
}

export default useOfferLimitAlert;
