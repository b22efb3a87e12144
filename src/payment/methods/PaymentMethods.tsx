import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {OptionRow, SwitchRow} from '@/components/OptionRow';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {hasMeans, hasWallet, isFree, walletCovers} from '@/payment/choice';
import {PayLaterCheckoutOption} from '@/payment/payLater/PayLaterCheckoutOption';
import {Means} from '@/payment/types';
import type {PaymentEngine} from '@/payment/usePayment';

import {IconMark, PhoneWalletMark} from './marks';
import {PaymentMethodOption} from './PaymentMethodOption';
import {SavedCardRow} from './SavedCardRow';

type Props = {payment: PaymentEngine};

/** The wallet's switch, and a row for each means that is offered. */
export function PaymentMethods({payment}: Props) {
  const text = useText();
  const {choice, choose, view} = payment;
  const {offer} = view.terms;
  if (isFree(view.terms)) {
    return <OptionRow icon="gift" title={text('payment_nothing_to_pay', 'Nothing to pay')} />;
  }
  const has = (means: Means) => offer.means.includes(means);
  const row = (means: Means, mark: ReactNode, title: string) =>
    has(means) && (
      <PaymentMethodOption
        mark={mark}
        title={title}
        isSelected={choice.means === means}
        onPress={() => choose(means)}
      />
    );
  return (
    <View>
      {hasWallet(view.terms) && <WalletRow payment={payment} />}
      <View accessibilityRole="radiogroup">
        {row(
          Means.APPLE_PAY,
          <PhoneWalletMark isApple />,
          text('Apple_pay_in_payment', 'Apple Pay'),
        )}
        {row(
          Means.GOOGLE_PAY,
          <PhoneWalletMark isApple={false} />,
          text('google_pay_in_payment', 'Google Pay'),
        )}
        {has(Means.SAVED_CARD) &&
          offer.cards.map(card => (
            <SavedCardRow
              key={card.id}
              card={card}
              isSelected={choice.means === Means.SAVED_CARD && choice.cardId === card.id}
              onPress={() => payment.chooseCard(card)}
            />
          ))}
        {row(Means.NEW_CARD, <IconMark name="add" />, text('add_new_card', 'Add new card'))}
        {has(Means.PAY_LATER) && (
          <PayLaterCheckoutOption
            info={{
              ...offer.payLater,
              title: offer.payLater?.title || text('payment_pay_later', 'Pay later'),
              schedule: offer.payLater?.sheet?.schedule,
            }}
            selected={choice.means === Means.PAY_LATER}
            onPress={() => choose(Means.PAY_LATER)}
          />
        )}
        {row(Means.DEBIT_CARD, <IconMark name="bank-card" />, text('new_debit_card', 'Debit card'))}
        {row(Means.CASH, <IconMark name="cash" />, view.cashLabel)}
      </View>
      {!hasMeans(view.terms) && (
        <CustomText type="P2" color={colors.TextUnselected}>
          {text('payment_no_means', 'No way of paying is available right now.')}
        </CustomText>
      )}
    </View>
  );
}

function WalletRow({payment}: Props) {
  const {choice, shares, toggleWallet, view} = payment;
  const text = useText();
  const {currency} = useCurrencyFormatter(payment.currency);
  const {balance} = view.terms.offer;
  const usable = walletCovers(view.terms) ? Math.min(balance, shares.due / 100) : balance;
  const words = [
    text('use_wallet', 'Use'),
    currency(usable, {cents: true}),
    text('use_wallet_from_wallet', 'from Wallet'),
  ];
  return (
    <View style={styles.wallet}>
      <SwitchRow
        icon="wallet"
        iconColor={colors.primary}
        title={words.join(' ')}
        subtitle={`${text('payment_wallet_balance', 'Balance')} ${currency(balance, {cents: true})}`}
        isOn={choice.wallet}
        onToggle={toggleWallet}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wallet: {marginBottom: 6, paddingBottom: 12, borderBottomWidth: 1, borderColor: colors.border},
});
