import {Pressable, StyleSheet} from 'react-native';

import type {ColorTable} from '../../tokens/colors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {BlurFill} from '../base/BlurFill';
import {FixedText} from '../base/FixedText';

type Props = {label: string; colors: ColorTable; arabic: boolean; onPress: () => void};

export function ToastButton({label, colors, arabic, onPress}: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={styles.button}>
      {({pressed}) => (
        <>
          <BlurFill
            type="light"
            tint={colors[pressed ? 'overlay/s' : 'overlay/xs']}
            plainColor={colors['overlay/xs']}
            radius={semanticCornerRadius.full}
          />
          <FixedText
            numberOfLines={1}
            style={[
              typography.bodyS.bold[arabic ? 'ar' : 'en'],
              styles.label,
              {color: colors['text/base-inverse']},
            ]}>
            {label}
          </FixedText>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: semanticSize.component.s,
    paddingHorizontal: semanticSpacing.component.m,
    borderRadius: semanticCornerRadius.full,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: {textAlign: 'center'},
});
