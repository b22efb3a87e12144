import {Pressable, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {BLACK, colors, WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {useAppDispatch} from '@/store/hooks';
import {setFragmentIndex} from '@/store/orders/ordersSlice';

import type {SegmentEntry} from './segments';

type Props = {item: SegmentEntry; isSelected: boolean};

/** The header of one segment. */
export function RenderOrderListType({item: {id, name}, isSelected}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isSelected}
      onPress={() => {
        haptic('impactLight');
        dispatch(setFragmentIndex(id));
      }}
      style={[styles.header, {borderColor: isSelected ? BLACK : WHITE}]}>
      <CustomText type="P2_BOLD" line={1} color={isSelected ? BLACK : colors.secondary.light}>
        {text(name, name)}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: {flexGrow: 1, alignItems: 'center', paddingVertical: 12, borderBottomWidth: 2},
});
