import {memo, type Ref} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {chosen} from '@/device/chosen';
import {haptic} from '@/device/haptics';
import type {PageVendor} from '@/shop/useVendorOf';
import {hp, wp} from '@/utils/sizing';

import {recordCategoryClick} from './recordCategoryClick';

export const oneLine = (title: string) => title.replace(/[\r\n]/g, '');

type Props = {
  title: string;
  id: number;
  position: number;
  isActive: boolean;
  vendor: PageVendor;
  onPress: (position: number) => void;
  ref?: Ref<View>;
};

export const ProductCategoryItem = memo(function ProductCategoryItem(props: Props) {
  const {title, id, position, isActive, vendor, onPress, ref} = props;
  const {theme} = useVerticalTheme();
  return (
    <Pressable
      accessibilityRole="button"
      {...chosen(isActive)}
      testID={`${title}_category_button`}
      ref={ref}
      onPress={() => {
        haptic('impactLight');
        onPress(position);
        recordCategoryClick(vendor, title, id);
      }}
      style={({pressed}) => [styles.entry, pressed && styles.pressed]}>
      <CustomText
        type="P1_SB"
        line={1}
        color={isActive ? theme.text.primary : theme.text.secondary}>
        {oneLine(title)}
      </CustomText>
      {isActive && <View style={[styles.underline, {backgroundColor: theme.text.primary}]} />}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  entry: {justifyContent: 'center', minWidth: wp(30), paddingHorizontal: wp(12)},
  pressed: {opacity: 0.8},
  underline: {position: 'absolute', start: 0, end: 0, bottom: 0, height: hp(3)},
});
