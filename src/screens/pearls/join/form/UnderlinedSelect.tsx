import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Fonts} from '@/components/theme';
import {PearlsIcons} from '@/screens/pearls/look/PearlsIcons';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, wp} from '@/utils/sizing';

type Props = {
  label: string;
  value?: string;
  /** The small name above the value. */
  placeHolder?: string;
  helperText?: string;
  error?: boolean;
  onPress: () => void;
};

export function UnderlinedSelect(props: Props) {
  const {label, value, placeHolder = '', helperText, error, onPress} = props;
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={value ? `${label}: ${value}` : label}
        activeOpacity={0.8}
        onPress={onPress}
        style={styles.row}>
        <View style={styles.words}>
          <CustomText type="AEONIK_REGULAR" style={styles.name}>
            {placeHolder}
          </CustomText>
          <CustomText type="AEONIK_REGULAR" line={1} style={[styles.value, !value && styles.muted]}>
            {value || label}
          </CustomText>
        </View>
        <PearlsIcons.ChevronDown width={wp(16)} height={wp(12)} />
      </TouchableOpacity>
      <View style={[styles.line, error && styles.wrongLine]} />
      <CustomText type="AEONIK_REGULAR" style={[styles.hint, error && styles.wrongHint]}>
        {helperText}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', height: hp(52)},
  words: {flex: 1, paddingVertical: hp(8)},
  name: {fontSize: wp(12), lineHeight: wp(16), color: pearlsTheme.text_muted},
  value: {
    fontFamily: Fonts.AEONIK_TRIAL_MEDIUM,
    fontSize: wp(16),
    lineHeight: wp(20),
    color: pearlsTheme.text,
  },
  muted: {color: pearlsTheme.text_muted},
  line: {height: 2 * StyleSheet.hairlineWidth, backgroundColor: pearlsTheme.surface_tertiary},
  wrongLine: {backgroundColor: 'red'},
  hint: {marginTop: hp(8), fontSize: wp(12), lineHeight: wp(16), color: pearlsTheme.text_muted},
  wrongHint: {color: 'red'},
});
