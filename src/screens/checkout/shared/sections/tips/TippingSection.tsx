import {Pressable, StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {ChipRow} from '@/components/chips/ChipRow';
import {FilterChip} from '@/components/chips/FilterChip';
import {CustomText} from '@/components/CustomText';
import {Toggle} from '@/components/form/Toggle';
import {Icon} from '@/components/Icon';
import {OptionRow} from '@/components/OptionRow';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {Tipping} from '@/records/verify';
import {useAppSelector} from '@/store/hooks';

import type {TipOption} from './useTip';

type Props = {
  tipping: Tipping;
  /** Of all orders together. */
  tipAmount: number;
  isMultiOrder: boolean;
  onTipChange: (option: TipOption) => void;
  onCustomPress: () => void;
  onInfoPress: () => void;
  onSwitchChange: (isOn: boolean) => void;
};

export function TippingSection({tipping, tipAmount, isMultiOrder, ...on}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const isThanking = useAppSelector(state => state.app.showsTipAnimation);
  const {info} = tipping;
  const defaultLabel = text('label_default_tip', 'Use as default tip for next orders');

  const total = isMultiOrder && tipAmount > 0 && (
    <View style={styles.total}>
      <CustomText type="P2_BOLD">{currency(tipAmount)}</CustomText>
      <CustomText type="P3" color={colors.TextUnselected}>
        {text('Total_in_track')}
      </CustomText>
    </View>
  );
  const infoButton = !isMultiOrder && tipAmount === 0 && (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text('checkout_tip_info', 'How tips work')}
      hitSlop={10}
      onPress={on.onInfoPress}>
      <Icon name="information" color={colors.TextUnselected} />
    </Pressable>
  );

  return (
    <Card title={info?.title} end={infoButton}>
      <OptionRow
        icon={isThanking ? 'heart-fill' : 'e-bike'}
        iconColor={colors.primary}
        title={info?.sub_title ?? ''}
        subtitle={info?.description}
        end={total}
      />
      <ChipRow isInCard>
        {tipping.amounts.map(option => {
          const {label, value, is_selected, is_custom} = option;
          return (
            <FilterChip
              key={label}
              isQuiet
              accessibilityRole="checkbox"
              label={is_custom && is_selected ? currency(value) : label}
              isSelected={is_selected}
              selectedColor="#9719B9"
              onPress={() =>
                is_custom && !is_selected
                  ? on.onCustomPress()
                  : on.onTipChange({...option, is_selected: !is_selected})
              }
            />
          );
        })}
      </ChipRow>
      {tipping.show_savedefault_switch && (
        <View style={styles.switchRow}>
          <CustomText type="P2" color={colors.TextUnselected} style={styles.switchLabel}>
            {defaultLabel}
          </CustomText>
          <Toggle
            value={tipping.save_tip_amount}
            onValueChange={on.onSwitchChange}
            arabic={isRTL()}
            accessibilityLabel={defaultLabel}
          />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  total: {alignItems: 'flex-end'},
  switchRow: {flexDirection: 'row', alignItems: 'center', gap: 12},
  switchLabel: {flex: 1},
});
