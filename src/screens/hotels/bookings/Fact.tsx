import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';

/** A label with what it stands for; nothing without that. */
export function Fact({label, value}: {label: string; value?: string | null}) {
  return value ? (
    <View style={styles.fact}>
      <CustomText type="P3" color={colors.TextUnselected}>
        {label}
      </CustomText>
      <CustomText type="P2_MEDIUM" color={colors.TextSelected}>
        {value}
      </CustomText>
    </View>
  ) : null;
}

const styles = StyleSheet.create({fact: {flexShrink: 1, gap: 2}});
