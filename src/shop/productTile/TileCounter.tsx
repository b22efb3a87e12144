import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {BORDER, PRIMARY, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

export const COUNTER_HEIGHT = wp(34);

type Props = {
  name: string;
  count: number;
  /** The stock has no further unit. */
  isAtEnd: boolean;
  onAdd: () => void;
  onPlus: () => void;
  onMinus: () => void;
};

type StepProps = {icon: string; label: string; color: string; isDim?: boolean; onPress: () => void};

const Step = ({icon, label, color, isDim = false, onPress}: StepProps) => (
  <Pressable
    accessibilityRole="button"
    aria-label={label}
    hitSlop={6}
    onPress={onPress}
    style={({pressed}) => [styles.step, (pressed || isDim) && styles.dim]}>
    <Icon name={icon} size={wp(18)} color={color} />
  </Pressable>
);

/** One plus, or minus, count and plus. The plus stays the same control, so it keeps the focus. */
export function TileCounter({name, count, isAtEnd, onAdd, onPlus, onMinus}: Props) {
  const text = useText();
  const isHeld = count > 0;
  const less = count > 1 ? text('tile_one_less', 'One less') : text('tile_remove', 'Remove');
  const more = isHeld ? text('tile_one_more', 'One more') : text('add', 'Add');
  return (
    <View style={[styles.counter, isHeld && styles.held]}>
      {isHeld && (
        <>
          <Step
            icon={count > 1 ? 'subtract' : 'delete-bin'}
            label={`${less}: ${name}`}
            color={WHITE}
            onPress={onMinus}
          />
          <CustomText
            type="P2_BOLD"
            color={WHITE}
            textAlign="center"
            aria-live="polite"
            style={styles.count}>
            {count}
          </CustomText>
        </>
      )}
      <Step
        icon="add"
        label={`${more}: ${name}`}
        color={isHeld ? WHITE : PRIMARY}
        isDim={isAtEnd}
        onPress={isHeld ? onPlus : onAdd}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: BORDER,
    borderRadius: COUNTER_HEIGHT / 2,
    backgroundColor: WHITE,
  },
  held: {borderColor: PRIMARY, backgroundColor: PRIMARY},
  step: {
    alignItems: 'center',
    justifyContent: 'center',
    width: COUNTER_HEIGHT - 2,
    height: COUNTER_HEIGHT - 2,
  },
  dim: {opacity: 0.4},
  count: {minWidth: wp(20)},
});
