import {usePressScale} from '../../base/press';

/** The pressable areas of a card lie apart, under its controls, and act as one. */
export function useCardPress(accessibilityLabel: string | undefined, onPress?: () => void) {
  const {scale, onPressIn, onPressOut} = usePressScale('surface');
  const press = onPress && {
    accessible: true,
    accessibilityRole: 'button' as const,
    accessibilityLabel,
    onPress,
    onPressIn,
    onPressOut,
  };
  return {scale, press};
}

export type CardPress = ReturnType<typeof useCardPress>['press'];
