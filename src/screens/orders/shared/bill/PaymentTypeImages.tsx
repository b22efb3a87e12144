import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';

/** A network's name as plain letters on a small card. */
const lettered = (name: string, backgroundColor: string) =>
  function Lettered() {
    return (
      <View aria-hidden style={[styles.card, {backgroundColor}]}>
        <CustomText type="P4_BOLD" color={colors.white}>
          {name}
        </CustomText>
      </View>
    );
  };

const drawn = (icon: string, color: string) =>
  function Drawn() {
    return (
      <View style={[styles.card, {backgroundColor: `${color}1F`}]}>
        <Icon name={icon} size={20} color={color} />
      </View>
    );
  };

const CreditCard = drawn('bank-card', '#2563EB');

export const PaymentTypeImages = {
  Visa: lettered('VISA', '#1A3FA0'),
  MasterCard: lettered('MC', '#E2571E'),
  Cod: drawn('cash', '#17A765'),
  ApplePay: lettered('Pay', '#000000'),
  GooglePay: lettered('G Pay', '#3C4043'),
  PayLater: drawn('calendar', '#0E9AA7'),
  Wallet: drawn('wallet', colors.primary),
  DebitCard: lettered('NAPS', '#7A1236'),
  CreditCard,
  Online: CreditCard,
};

const styles = StyleSheet.create({
  card: {alignItems: 'center', justifyContent: 'center', width: 44, height: 30, borderRadius: 8},
});
