import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import type {CancelRules} from '@/records/hotel';
import {wp} from '@/utils/sizing';

import {CancellationRows} from './CancellationRows';

type Props = {policies: CancelRules[]; currency?: string; isOpenAtFirst?: boolean};

/** What a cancellation costs, behind a button: there may be many rules. */
export function Cancellation({policies, currency, isOpenAtFirst = false}: Props) {
  const text = useText();
  const [isOpen, setOpen] = useState(isOpenAtFirst);
  return (
    policies.some(({rules}) => rules.length > 0) && (
      <View style={styles.cancellation}>
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen}
          hitSlop={wp(8)}
          onPress={() => {
            haptic('impactLight');
            setOpen(!isOpen);
          }}
          style={styles.row}>
          <CustomText type="P2_BOLD" color={colors.primary}>
            {text('hotel_room_cancellation', 'Cancellation')}
          </CustomText>
          <Icon
            name={isOpen ? 'arrow-up-s-line' : 'arrow-down-s-line'}
            size={wp(18)}
            color={colors.primary}
          />
        </Pressable>
        {isOpen && (
          <CancellationRows
            policies={policies}
            money={amount => formatCurrency(amount, currency)}
          />
        )}
      </View>
    )
  );
}

const styles = StyleSheet.create({
  cancellation: {gap: wp(8)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
});
