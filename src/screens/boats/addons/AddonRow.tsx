import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {CheckBox} from '@/components/form/CheckBox';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {countOf} from '@/i18n/timeUnits';
import type {BoatAddon} from '@/records/boat';
import {wp} from '@/utils/sizing';

import {leastOf, type SelectedAddon} from './addonChoice';

type Props = {
  addon: BoatAddon;
  selected?: SelectedAddon;
  onToggle: () => void;
  onStep: (direction: 1 | -1) => void;
  onHoursPress: () => void;
};

/** An add-on that is ticked, counted or taken by the hour. */
export function AddonRow({addon, selected, onToggle, onStep, onHoursPress}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const isCounted = selected !== undefined && Boolean(addon.per_qty);
  const hours = selected && countOf(selected.hours, 'hour', text);
  return (
    <View style={styles.addon}>
      <View style={styles.row}>
        <Pressable
          accessibilityRole="checkbox"
          accessibilityLabel={addon.price ? `${addon.name}, ${currency(addon.price)}` : addon.name}
          aria-checked={selected !== undefined}
          disabled={isCounted}
          onPress={onToggle}
          style={styles.tick}>
          <View style={styles.texts}>
            <CustomText type="P1_MEDIUM">{addon.name}</CustomText>
            {addon.price ? (
              <CustomText type="P3" color={colors.TextUnselected}>
                {`( ${currency(addon.price)} )`}
              </CustomText>
            ) : null}
          </View>
          {!isCounted && <CheckBox variant="primary" isChecked={selected !== undefined} />}
        </Pressable>
        {isCounted && selected && <Stepper addon={selected} onRemove={onToggle} onStep={onStep} />}
      </View>
      {selected && addon.per_hour && (
        <Pressable
          accessibilityRole="button"
          testID={`open_hour_modal: ${addon.name}`}
          accessibilityLabel={`${hours}: ${addon.name}`}
          onPress={onHoursPress}
          style={styles.hours}>
          <CustomText type="P2_MEDIUM">{hours}</CustomText>
          <Icon name="arrow-down-s-line" size={wp(18)} />
        </Pressable>
      )}
    </View>
  );
}

type StepperProps = {
  addon: SelectedAddon;
  onRemove: () => void;
  onStep: Props['onStep'];
};

function Stepper({addon, onRemove, onStep}: StepperProps) {
  const text = useText();
  const isLeast = addon.quantity <= leastOf(addon);
  const less = isLeast ? text('remove', 'Remove') : text('one_less', 'One less');
  return (
    <View style={styles.stepper}>
      <Pressable
        accessibilityRole="button"
        testID={`remove_or_reduce_quantity_button: ${addon.name}`}
        accessibilityLabel={`${less}: ${addon.name}`}
        hitSlop={6}
        onPress={() => (isLeast ? onRemove() : onStep(-1))}
        style={styles.step}>
        <Icon name={isLeast ? 'ri-delete-bin-line' : 'ri-subtract-line'} size={wp(18)} />
      </Pressable>
      <CustomText type="P2_BOLD" textAlign="center" style={styles.count}>
        {addon.quantity}
      </CustomText>
      <Pressable
        accessibilityRole="button"
        testID={`add_one_more_button: ${addon.name}`}
        accessibilityLabel={`${text('one_more', 'One more')}: ${addon.name}`}
        hitSlop={6}
        onPress={() => onStep(1)}
        style={styles.step}>
        <Icon name="ri-add-line" size={wp(18)} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  addon: {gap: wp(8)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), minHeight: wp(40)},
  tick: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  texts: {flex: 1, gap: 2},
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: wp(18),
    backgroundColor: colors.background,
  },
  step: {alignItems: 'center', justifyContent: 'center', width: wp(36), height: wp(36)},
  count: {minWidth: wp(20)},
  hours: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: wp(4),
    paddingVertical: wp(8),
    paddingHorizontal: wp(14),
    borderRadius: wp(18),
    backgroundColor: colors.background,
  },
});
