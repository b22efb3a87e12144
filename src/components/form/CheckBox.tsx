import {StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {hp, normalize} from '@/utils/sizing';

const BORDER = 'rgba(0,0,0, .2)';
const LIGHT_BORDER = 'rgba(0,0,0, .1)';
const GLASS = 'rgba(255, 255, 255, 0.2)';

const VARIANTS = {
  // The membership's colour comes with the start-up data: it is read at each drawing.
  pro: {off: colors.secondary.button, on: () => colors.app.pro.main, border: BORDER},
  primary: {off: colors.secondary.button, on: () => colors.primary, border: BORDER},
  transparent: {off: colors.white, on: () => GLASS, border: LIGHT_BORDER},
  prime: {off: colors.app.prime.container, on: () => GLASS, border: LIGHT_BORDER},
};

type Props = {isChecked: boolean; variant?: keyof typeof VARIANTS};

/** Only shows the state: its row takes the tap. */
export function CheckBox({isChecked, variant = 'pro'}: Props) {
  const {off, on, border} = VARIANTS[variant];
  const fill = on();
  return (
    <View
      style={[
        styles.box,
        isChecked
          ? {backgroundColor: fill, borderColor: fill}
          : {backgroundColor: off, borderColor: border},
      ]}>
      {isChecked && <Icon name="check-line" size={normalize(16)} color={colors.white} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    height: hp(24),
    aspectRatio: 1,
    padding: normalize(4),
    borderWidth: 1,
    borderRadius: normalize(8),
  },
});
