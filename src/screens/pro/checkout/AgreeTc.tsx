import type {ReactNode} from 'react';
import {Pressable, type PressableProps, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {CheckBox} from '@/components/form/CheckBox';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';

type Props = Pick<PressableProps, 'accessibilityActions' | 'onAccessibilityAction'> & {
  isAgreed: boolean;
  onToggle: () => void;
  children: ReactNode;
};

export function AgreeTc({isAgreed, onToggle, children, ...actions}: Props) {
  const text = useText();
  return (
    <Pressable
      {...actions}
      accessibilityRole="checkbox"
      aria-checked={isAgreed}
      onPress={onToggle}
      // VoiceOver would touch the middle instead, where an Arabic text can have its link.
      onAccessibilityTap={onToggle}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}>
      <CheckBox isChecked={isAgreed} />
      <CustomText type="P3" color={colors.TextUnselected} style={styles.words}>
        {text(
          'auto_renew_agree_note',
          'I agree to automatic renewal and payment as per my selected plan. Cancel anytime,',
        )}{' '}
        {children}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  pressed: {opacity: 0.6},
  words: {flex: 1},
});
