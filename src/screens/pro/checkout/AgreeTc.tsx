import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {CheckBox} from '@/components/form/CheckBox';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';

type Props = {isAgreed: boolean; onToggle: () => void; children: ReactNode};

export function AgreeTc({isAgreed, onToggle, children}: Props) {
  const text = useText();
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isAgreed}
      activeOpacity={0.6}
      onPress={onToggle}
      style={styles.row}>
      <CheckBox isChecked={isAgreed} />
      <CustomText type="P3" color={colors.TextUnselected} style={styles.words}>
        {text(
          'auto_renew_agree_note',
          'I agree to automatic renewal and payment as per my selected plan. Cancel anytime,',
        )}{' '}
        {children}
      </CustomText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  words: {flex: 1},
});
