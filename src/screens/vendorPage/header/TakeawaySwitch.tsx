import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {useIsTakeawaySelected} from '@/shop/useVendorOf';
import {wp} from '@/utils/sizing';

import {useSelectTakeAway} from './useSelectTakeAway';

export function TakeawaySwitch({vendorId}: {vendorId: number}) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const isTakeaway = useIsTakeawaySelected(vendorId);
  const selectTakeAway = useSelectTakeAway(vendorId);
  const segments = [
    {value: false, icon: 'e-bike', label: text('vendor_delivery', 'Delivery')},
    {value: true, icon: 'shopping-bag', label: text('vendor_takeaway', 'Takeaway')},
  ];
  return (
    <View
      accessibilityRole="radiogroup"
      style={[styles.track, {backgroundColor: theme.background}]}>
      {segments.map(({value, icon, label}) => {
        const isChosen = value === isTakeaway;
        const color = isChosen ? theme.text.primary : theme.text.secondary;
        return (
          <Pressable
            key={icon}
            accessibilityRole="radio"
            accessibilityLabel={label}
            aria-checked={isChosen}
            style={[styles.segment, isChosen && {backgroundColor: theme.container}]}
            onPress={() => {
              haptic('impactLight');
              // Choosing delivery again must not offer to clear another vendor's cart.
              if (!isChosen) {
                selectTakeAway(value);
              }
            }}>
            <Icon name={icon} size={wp(18)} color={color} />
            <CustomText type={isChosen ? 'P2_BOLD' : 'P2_MEDIUM'} color={color}>
              {label}
            </CustomText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {flexDirection: 'row', height: wp(44), padding: wp(4), borderRadius: 100},
  segment: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(6),
    borderRadius: 100,
  },
});
