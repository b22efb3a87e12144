import {StyleSheet, View} from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {BACK_ARROW} from '@/components/headers/BackArrowButton';
import {useBarTop} from '@/components/headers/barPlace';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {HEADER_HEIGHT} from './AddressHeader';

/** So far the form has scrolled when the card on its map is about to slide under the buttons. */
const NEAR = HEADER_HEIGHT / 4;
/** So far, when that card no longer tells the place. */
const FAR = 200;

type Props = {
  scrollY: SharedValue<number>;
  /** The place that the form describes; it shows once the map does not. */
  title?: string;
  onBackPress: () => void;
  /** Back to the map; without it the point stays as it is. */
  onEditPress?: () => void;
};

function useShownFrom(distance: number, scrollY: SharedValue<number>) {
  const isThere = useDerivedValue(() => scrollY.get() >= distance);
  const shown = useDerivedValue(() => withTiming(isThere.get() ? 1 : 0));
  return useAnimatedStyle(() => ({opacity: shown.get()}));
}

/** The buttons over the form's map. As the form scrolls they stay, on a bar of their own. */
export function AddressBar({scrollY, title, onBackPress, onEditPress}: Props) {
  const text = useText();
  const paddingTop = useBarTop();
  const barStyle = useShownFrom(NEAR, scrollY);
  const titleStyle = useShownFrom(FAR, scrollY);
  return (
    <View style={[styles.row, {paddingTop}]}>
      <Animated.View style={[styles.bar, barStyle]} />
      <CircleButtonV2
        shadow
        size="medium"
        variant="default"
        iconName={BACK_ARROW}
        accessibilityLabel={text('go_back')}
        onPress={onBackPress}
      />
      <Animated.View aria-hidden style={[styles.title, titleStyle]}>
        <CustomText type="P1_BOLD" line={1} color={colors.TextSelected}>
          {title}
        </CustomText>
      </Animated.View>
      {onEditPress && (
        <ButtonV2 size="xs" variant="default" style={styles.edit} onPress={onEditPress}>
          {text('edit_address', 'Edit address')}
        </ButtonV2>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingBottom: hp(10),
    paddingHorizontal: wp(16),
    pointerEvents: 'box-none',
  },
  bar: {
    position: 'absolute',
    inset: 0,
    backgroundColor: colors.white,
    ...shadows.floating,
    pointerEvents: 'none',
  },
  title: {flex: 1, pointerEvents: 'none'},
  edit: {...shadows.floating},
});
