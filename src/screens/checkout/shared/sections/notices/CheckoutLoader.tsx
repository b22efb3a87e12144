import Loader from '@/components/Loader';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectOrderPlacing} from '@/store/orderPlacing/orderPlacingSlice';

export function CheckoutLoader({showLoader = false}: {showLoader?: boolean}) {
  const text = useText();
  const isLoading = useAppSelector(state => selectOrderPlacing(state).isLoading);
  const message = text(
    'request_processing_message',
    'Please wait while we are processing your request',
  );
  return (isLoading || showLoader) && <Loader customMessage={message} />;
}
