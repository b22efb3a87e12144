import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Radio} from '@/components/form/Radio';
import {colors} from '@/constants/palette';

type Props = {
  mark: ReactNode;
  title: string;
  subtitle?: string;
  isSelected: boolean;
  onPress: () => unknown;
};

export function PaymentMethodOption({mark, title, subtitle, isSelected, onPress}: Props) {
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={subtitle ? `${title}, ${subtitle}` : title}
      aria-checked={isSelected}
      onPress={() => onPress()}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}>
      <Radio isChecked={isSelected} variant="primary" />
      {mark}
      <View style={styles.texts}>
        <CustomText type="P1_MEDIUM" line={2}>
          {title}
        </CustomText>
        {subtitle ? (
          <CustomText type="P3" color={colors.TextUnselected}>
            {subtitle}
          </CustomText>
        ) : null}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 52, paddingVertical: 6},
  pressed: {opacity: 0.7},
  texts: {flex: 1, alignItems: 'flex-start', gap: 2},
});
