import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useSnackbar} from '@/components/feedback';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {copyText} from '@/device/clipboard';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {formatDateTime, parseDateTime} from '@/i18n/dates';
import {TitledCard} from '@/screens/orders/shared/tracking/TitledCard';

/** "01/07/26, 12:05 AM", in the phone's zone; empty for no time. */
export const orderTime = (timestamp?: string | Date): string =>
  formatDateTime(
    timestamp instanceof Date ? timestamp.getTime() : parseDateTime(timestamp),
    'MM/DD/YY, h:mm A',
    'en',
  );

type Props = {
  orderNumber?: number | string;
  timestamp?: string | Date;
  onContactSupport?: () => void;
};

const Label = ({children}: {children: string}) => (
  <CustomText lineHeight={isRTL() ? 21 : 20} color={colors.TextUnselected}>
    {children}
  </CustomText>
);

export function OrderInfo({orderNumber = '', timestamp, onContactSupport}: Props) {
  const text = useText();
  const {openSnackbar} = useSnackbar();

  async function copyNumber() {
    haptic('impactLight');
    if (await copyText(String(orderNumber))) {
      openSnackbar({title: text('Order_number_copied', 'Order number copied'), variant: 'success'});
    }
  }
  return (
    <TitledCard title={text('Order_info', 'Order info')}>
      <View style={styles.rows}>
        <View style={styles.row}>
          <Label>{text('your_order_number', 'Your order number:')}</Label>
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={`${text('track_copy_number', 'Copy order number')} ${orderNumber}`}
            activeOpacity={0.7}
            hitSlop={8}
            onPress={() => void copyNumber()}
            style={[styles.row, styles.chip]}>
            <CustomText type="P2_MEDIUM">{orderNumber}</CustomText>
            <Icon name="file-copy-line" size={16} />
          </TouchableOpacity>
        </View>
        <View style={styles.row}>
          <Label>{text('Timestamp', 'Timestamp:')}</Label>
          <CustomText type="P2_MEDIUM">{orderTime(timestamp)}</CustomText>
        </View>
      </View>
      {onContactSupport && (
        <ButtonV2
          size="medium"
          variant="secondary"
          activeOpacity={0.7}
          onPress={onContactSupport}
          style={styles.support}>
          {text('contact_movaro_support', 'Contact Movaro support')}
        </ButtonV2>
      )}
    </TitledCard>
  );
}

const styles = StyleSheet.create({
  rows: {gap: 16},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6},
  chip: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: colors.background,
  },
  support: {marginTop: 8, borderRadius: 24, backgroundColor: colors.background},
});
