import {MASTERCARD} from '@/constants/payment';
import type {AvailableCard} from '@/payment/savedCards';

import {CardMark} from './marks';
import {PaymentMethodOption} from './PaymentMethodOption';

type Props = {card: AvailableCard; isSelected: boolean; onPress: () => void};

export function SavedCardRow({card, ...row}: Props) {
  const isMastercard = card.card_type === MASTERCARD;
  return (
    <PaymentMethodOption
      mark={<CardMark isMastercard={isMastercard} />}
      title={`${isMastercard ? 'MASTER CARD' : 'VISA CARD'} *${card.card_number.slice(-4)}`}
      {...row}
    />
  );
}
