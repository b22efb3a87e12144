import {isRTL} from '@/device/direction';
import {walletWords} from '@/records/wallet';

/** What a reply of the wallet's routes says, in the customer's language if it can; else empty. */
export function walletMessage(reply: unknown): string {
  const {message_ar, message_en, message} = walletWords.read(reply) ?? {};
  return (isRTL() && message_ar) || message_en || message || '';
}
