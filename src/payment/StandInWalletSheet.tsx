import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {STAND_IN_CARDS, type StandInSheet} from '@/device/phoneWallet/standIn';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';

import {CardMark} from './methods/marks';
import {PaymentMethodOption} from './methods/PaymentMethodOption';

/** Plays Apple Pay and Google Pay in a browser. On a phone it never opens. */
export function StandInWalletSheet({sheet}: {sheet?: StandInSheet}) {
  const text = useText();
  const title = sheet?.kind === 'applePay' ? 'Apple Pay' : 'Google Pay';
  return (
    <Sheet
      isOpen={sheet !== undefined}
      asks
      isDismissible={sheet?.stage === 'asking'}
      onClose={() => sheet?.dismiss()}
      title={title}
      subtitle={text('stand_in_wallet_note', 'Test wallet: no real money moves')}>
      {sheet && (
        <SheetBody>
          <Content {...sheet} />
        </SheetBody>
      )}
    </Sheet>
  );
}

function Content({stage, label, currency, cents, authorise}: StandInSheet) {
  const text = useText();
  const [card, setCard] = useState(STAND_IN_CARDS[0]);
  const isPaid = stage === 'success';
  return (
    <>
      <View style={styles.amount}>
        <CustomText type="P2" color={colors.tertiary}>
          {label}
        </CustomText>
        <CustomText type="H2" color={colors.white}>
          {formatCurrency(cents / 100, currency, {cents: true})}
        </CustomText>
      </View>
      <View accessibilityRole="radiogroup">
        {STAND_IN_CARDS.map(one => (
          <PaymentMethodOption
            key={one.digits}
            mark={<CardMark isMastercard={one.network === 'MASTERCARD'} />}
            title={`${one.network} *${one.digits}`}
            subtitle={
              one.isRefused ? text('stand_in_wallet_refused', 'Always declined') : undefined
            }
            isSelected={one === card}
            onPress={() => stage === 'asking' && setCard(one)}
          />
        ))}
      </View>
      {stage === 'success' || stage === 'fail' ? (
        <View accessibilityRole="alert" style={styles.outcome}>
          <Icon
            name={isPaid ? 'checkbox-circle-fill' : 'close-circle-fill'}
            size={28}
            color={isPaid ? colors.success : colors.red.tag}
          />
          <CustomText type="H4">
            {isPaid
              ? text('stand_in_wallet_done', 'Done')
              : text('payment_failed_notice', 'Payment failed')}
          </CustomText>
        </View>
      ) : (
        <ButtonV2
          isLoading={stage !== 'asking'}
          onPress={() => authorise(card)}
          style={styles.dark}>
          {text('stand_in_wallet_confirm', 'Confirm payment')}
        </ButtonV2>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  amount: {
    alignItems: 'center',
    gap: 4,
    paddingVertical: 24,
    borderRadius: 20,
    backgroundColor: colors.black,
  },
  dark: {backgroundColor: colors.black},
  outcome: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 56,
  },
});
