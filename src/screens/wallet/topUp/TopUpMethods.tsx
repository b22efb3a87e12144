import type {ReactNode} from 'react';
import {View} from 'react-native';

import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {CardMark, IconMark, PhoneWalletMark} from '@/payment/methods/marks';
import {PaymentMethodOption} from '@/payment/methods/PaymentMethodOption';
import {Means} from '@/payment/types';
import type {SavedCard} from '@/records/payment';
import {isMastercard} from '@/screens/wallet/cards/WalletSavedCardRow';

import type {TopUp} from './useTopUp';

type Method = {title: string; mark: ReactNode; isSelected: boolean; choose: () => void};

export function TopUpMethods({
  topUp: {payment, voucher},
  cards,
}: {
  topUp: TopUp;
  cards: SavedCard[];
}) {
  const text = useText();
  const {offer} = payment.view.terms;
  const chosen = voucher.isChosen ? undefined : payment.choice;

  const offered = (means: Means, mark: ReactNode, title: string): Method[] =>
    offer.means.includes(means)
      ? [{title, mark, isSelected: chosen?.means === means, choose: () => payment.choose(means)}]
      : [];
  const saved = (card: SavedCard): Method[] =>
    offer.cards
      .filter(({id}) => id === card.id)
      .map(available => ({
        title: card.card_number,
        mark: <CardMark isMastercard={isMastercard(card)} />,
        isSelected: chosen?.means === Means.SAVED_CARD && chosen.cardId === card.id,
        choose: () => payment.chooseCard(available),
      }));
  const methods: Method[] = [
    ...offered(Means.DEBIT_CARD, <IconMark name="bank-card" />, text('new_debit_card')),
    ...offered(Means.NEW_CARD, <IconMark name="add" />, text('add_new_card')),
    ...offered(Means.APPLE_PAY, <PhoneWalletMark isApple />, text('Apple_pay_in_payment')),
    ...offered(
      Means.GOOGLE_PAY,
      <PhoneWalletMark isApple={false} />,
      text('google_pay_in_payment'),
    ),
    ...cards.flatMap(saved),
    {
      title: text('redeem_voucher', 'Redeem Voucher'),
      mark: <IconMark name="coupon" />,
      isSelected: voucher.isChosen,
      choose: voucher.choose,
    },
  ];

  return (
    <View accessibilityRole="radiogroup">
      {methods.map(({choose, ...method}, index) => (
        <PaymentMethodOption
          key={index}
          {...method}
          onPress={() => {
            haptic('impactLight');
            choose();
          }}
        />
      ))}
    </View>
  );
}
