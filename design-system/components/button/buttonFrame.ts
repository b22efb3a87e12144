import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {semanticCornerRadius} from '../../tokens/radius';

type ButtonProps = {
  disabled?: boolean;
  /** Shows a spinner in place of the content, at the same size. */
  loading?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export type LabelButtonProps = ButtonProps & {
  label: string;
  arabic?: boolean;
  fullWidth?: boolean;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
};

export type IconButtonProps = ButtonProps & {icon: ReactNode; accessibilityLabel: string};

/** How a button is announced. While it is busy it takes no press either. */
export function buttonRole(accessibilityLabel: string, disabled: boolean, loading: boolean) {
  return {
    accessibilityRole: 'button',
    accessibilityLabel,
    'aria-busy': loading,
    disabled: disabled || loading,
  } as const;
}

export const frame = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: semanticCornerRadius.full,
  },
  fullWidth: {alignSelf: 'stretch'},
  clip: {overflow: 'hidden'},
});
