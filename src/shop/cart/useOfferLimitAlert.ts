import {useSnackbar} from '@/components/feedback';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {isAtOfferLimit} from '@/utils/productFacts';

export function useOfferLimitAlert() {
  const text = useText();
  const {openToast} = useSnackbar();

  const handleShowLimitReachedWarning = (limit: number) => {
    const title = text('limit_reached', 'Limit Reached');
    // An Arabic unit would have to agree with its number.
    const most = `${text('max', 'Max')} ${limit}${isRTL() ? '' : 'pc'}`;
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
