import {GATEWAY_HASH_SECRET} from '@/constants/buildSettings';
import {sha256Hex} from '@/device/crypto/digest';
import type {Payment, PaymentOffer} from '@/payment/types';

/** The card processor's form. Its values are signed in the order of their names, and sent in a fixed one. */
export function signedCardForm(
  order_id: string,
  {user_id, user_api_key}: NonNullable<PaymentOffer['payer']>,
  {cardId, save_card}: Pick<Payment, 'cardId' | 'save_card'>,
): string {
  const before = {type: 'payment', provider: 'cyber_source', user_id, order_id};
  const after = {user_api_key, ...(cardId ? {card_id: cardId} : {is_saved: save_card})};
  const values = Object.entries({...before, ...after})
    .sort(([one], [other]) => (one < other ? -1 : 1))
    .map(([, value]) => String(value));
  const signature = sha256Hex(GATEWAY_HASH_SECRET + values.join(''));
  return Object.entries({...before, signature, ...after})
    .map(([name, value]) => `${name}=${value}`)
    .join('&');
}
