import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

import {CustomText} from './CustomText';
import {type Drawing, IconOrDrawing} from './Icon';

const TONES = {
  neutral: {color: colors.TextUnselected, backgroundColor: colors.background},
  brand: {color: colors.primary, backgroundColor: '#F3EAFD'},
  success: {color: '#0F7A3E', backgroundColor: '#E2F6EA'},
  warning: {color: '#8A5A00', backgroundColor: '#FFF1D6'},
  danger: {color: colors.danger, backgroundColor: colors.red.light},
  /** On pictures and coloured cards. */
  dark: {color: colors.white, backgroundColor: colors.TextSelected},
};

export type TagTone = keyof typeof TONES;

type Props = {
  label: string;
  tone?: TagTone;
  /** The server's own colours, in place of the tone's. */
  color?: string;
  backgroundColor?: string;
  icon?: string | Drawing;
  style?: StyleProp<ViewStyle>;
};

/** A word or two about a thing: its state, an offer, a plan. It cannot be pressed. */
export function Tag({label, tone = 'neutral', icon, style, ...own}: Props) {
  const color = own.color || TONES[tone].color;
  const backgroundColor = own.backgroundColor || TONES[tone].backgroundColor;
  return (
    <View style={[styles.tag, {backgroundColor}, style]}>
      {icon ? <IconOrDrawing icon={icon} size={14} color={color} /> : null}
      <CustomText type="P3_BOLD" line={1} color={color} style={styles.label}>
        {label}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: wp(4),
    maxWidth: '100%',
    minHeight: wp(24),
    paddingHorizontal: wp(8),
    paddingVertical: wp(3),
    borderRadius: 100,
  },
  label: {flexShrink: 1},
});
