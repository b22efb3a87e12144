import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {wp} from '@/utils/sizing';

import {CustomText} from './CustomText';
import {CheckBox} from './form/CheckBox';
import {Radio} from './form/Radio';
import type {TextLook} from './theme/textStyle';

type Props = {
  title: string;
  subtitle?: string;
  isChosen: boolean;
  onPress: () => void;
  /** Several rows may be chosen. */
  isMultiple?: boolean;
  disabled?: boolean;
  /** A picture or an icon before the title. */
  lead?: ReactNode;
  /** Opposite the title. */
  price?: string;
  /** Where the price is written otherwise than usual. */
  priceLook?: TextLook;
  /** A picture that tells no more than the words, such as stars: screen readers do not hear it. */
  end?: ReactNode;
};

/** One of the choices that stand below each other, in a card or a sheet. */
export function ChoiceRow(props: Props) {
  const {title, subtitle, price, isChosen, onPress, isMultiple = false, disabled, lead} = props;
  const Mark = isMultiple ? CheckBox : Radio;
  return (
    <Pressable
      accessibilityRole={isMultiple ? 'checkbox' : 'radio'}
      accessibilityLabel={[title, subtitle, price].filter(Boolean).join(', ')}
      aria-checked={isChosen}
      disabled={disabled}
      onPress={() => {
        haptic('impactLight');
        onPress();
      }}
      style={({pressed}) => [styles.row, pressed && styles.pressed, disabled && styles.disabled]}>
      <Mark variant="primary" isChecked={isChosen} />
      {lead}
      <View style={styles.texts}>
        <CustomText type="P1_MEDIUM" color={colors.TextSelected}>
          {title}
        </CustomText>
        {subtitle ? (
          <CustomText type="P2" color={colors.TextUnselected}>
            {subtitle}
          </CustomText>
        ) : null}
      </View>
      {price ? (
        <CustomText type="P2_MEDIUM" color={colors.TextSelected} {...props.priceLook}>
          {price}
        </CustomText>
      ) : null}
      {props.end}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    minHeight: wp(48),
    paddingVertical: wp(6),
  },
  pressed: {opacity: 0.6},
  disabled: {opacity: 0.4},
  texts: {flex: 1, gap: 2},
});
