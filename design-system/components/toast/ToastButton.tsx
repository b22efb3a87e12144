import {Pressable, StyleSheet} from 'react-native';

import {semanticColors} from '../../tokens/colors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {BlurFill} from '../base/BlurFill';
import {FixedText} from '../base/FixedText';

type Props = {label: string; color: string; arabic: boolean; onPress: () => void};

export function ToastButton({label, color, arabic, onPress}: Props) {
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
            tint={semanticColors.light[pressed ? 'overlay/s' : 'overlay/xs']}
            plainColor={semanticColors.light['overlay/xs']}
            radius={semanticCornerRadius.full}
          />
          <FixedText
            numberOfLines={1}
            style={[typography.bodyS.bold[arabic ? 'ar' : 'en'], styles.label, {color}]}>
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
