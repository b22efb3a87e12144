import {Pressable} from 'react-native';

import {Cross} from '../../icons/Cross';
import {useColors} from '../../theme/useColors';

type Props = {arabic: boolean; size: number; onPress: () => void};

/** Empties the field that holds it. */
export function ClearButton({arabic, size, onPress}: Props) {
  const colors = useColors();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={arabic ? 'مسح' : 'Clear'}
      hitSlop={8}
      onPress={onPress}>
      <Cross size={size} color={colors['icon/tertiary']} />
    </Pressable>
  );
}
