import {StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {wp} from '@/utils/sizing';

import {FieldFrame} from './FieldFrame';

type SelectFieldProps = {label: string; value: string; onPress: () => void};

/** Looks like a text field and opens a list. */
export function SelectField({label, value, onPress}: SelectFieldProps) {
  return (
    <FieldFrame
      label={label}
      isRaised={value !== ''}
      accessibilityLabel={value ? `${label}: ${value}` : label}
      onPress={() => {
        haptic('impactLight');
        onPress();
      }}
      trail={<Icon name="arrow-down-s-line" size={wp(20)} color={colors.TextUnselected} />}>
      <CustomText type="P1_MEDIUM" line={1} color={colors.TextSelected} style={styles.value}>
        {value}
      </CustomText>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({value: {marginBottom: wp(9)}});
