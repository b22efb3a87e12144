import Loader from '@/components/Loader';
import {useUnreadGuard} from '@/components/secondPress';
import {useText} from '@/hooks/useText';

/** Covers a checkout whose price is being asked for. */
export function CheckoutLoader({isLoading}: {isLoading: boolean}) {
  const text = useText();
  const message = text(
    'request_processing_message',
    'Please wait while we are processing your request',
  );
  useUnreadGuard(!isLoading);
  return isLoading && <Loader customMessage={message} />;
}
