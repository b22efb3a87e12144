import {type ReactNode, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Form} from '@/components/form/Form';
import {Input} from '@/components/form/Input';
import {Icon} from '@/components/Icon';
import {SwitchRow} from '@/components/OptionRow';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {keepCaret} from '@/device/caret';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import type {PaymentOffer} from '@/payment/types';

import {inGroups} from './cardEntry';
import {CardSecuritySheet} from './CardSecuritySheet';
import {ExpiryField} from './ExpiryField';
import {type PayWithCard, useCardEntry} from './useCardEntry';

type FormProps = {
  offer: PaymentOffer;
  payLabel: string;
  aboveButton?: ReactNode;
  onPay: PayWithCard;
};

/** Right to left, groups set apart by ordinary spaces would stand in the wrong order. */
const NO_BREAK_SPACE = '\u00A0';

export function CardEntrySheet({
  isOpen,
  onClose,
  ...form
}: FormProps & {isOpen: boolean; onClose: () => void}) {
  const text = useText();
  const title = text('Enter_card_details', 'Enter card details');
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title={title}>
      <SheetBody>
        <CardForm {...form} />
      </SheetBody>
    </Sheet>
  );
}

function CardForm({offer, payLabel, aboveButton, onPay}: FormProps) {
  const text = useText();
  const card = useCardEntry(onPay, offer.savesCard);
  const [isSecurityShown, showSecurity] = useState(false);
  return (
    <Form needsButton onSubmit={card.checkValidationAndPay}>
      <Input
        label={text('Enter_card_number', 'Enter card number')}
        value={inGroups(card.digits, isRTL() ? NO_BREAK_SPACE : ' ')}
        onChange={keepCaret}
        onChangeText={card.typeNumber}
        error={!card.isPossible}
        keyboardType="number-pad"
        autoComplete="cc-number"
        outline="focus"
      />
      <View style={styles.pair}>
        <View style={styles.half}>
          <ExpiryField expiry={card.expiry} onPick={card.pickExpiry} />
        </View>
        <View style={styles.half}>
          <Input
            label={text('Security_Code_CVV', 'CVV')}
            value={card.code}
            onChangeText={card.typeCode}
            maxLength={card.type.numCVV}
            keyboardType="number-pad"
            autoComplete="cc-csc"
            secureTextEntry
            outline="focus"
          />
        </View>
      </View>
      {card.refusal ? (
        <CustomText type="P3_MEDIUM" color={colors.red.tag} accessibilityRole="alert">
          {card.refusal}
        </CustomText>
      ) : null}
      {offer.maySaveCard && card.maySave && (
        <SwitchRow
          icon="bank-card"
          title={text(
            'Save_Card_in_dibsy_for_future_purchases',
            'Save the card for future purchases',
          )}
          isOn={card.isToBeSaved}
          onToggle={() => card.setToBeSaved(!card.isToBeSaved)}
        />
      )}
      <Pressable accessibilityRole="button" onPress={() => showSecurity(true)} style={styles.link}>
        <Icon name="lock" size={18} color={colors.primary} />
        <CustomText type="P2_MEDIUM" color={colors.primary}>
          {text('Learn_more_about_card_security', 'Learn more about card security')}
        </CustomText>
      </Pressable>
      {aboveButton}
      <ButtonV2 onPress={card.checkValidationAndPay}>{payLabel}</ButtonV2>
      <CardSecuritySheet
        isOpen={isSecurityShown}
        notice={offer.notice}
        onClose={() => showSecurity(false)}
      />
    </Form>
  );
}

const styles = StyleSheet.create({
  pair: {flexDirection: 'row', gap: 12},
  half: {flex: 1},
  link: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, padding: 10},
});
