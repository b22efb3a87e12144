import {Platform, StyleSheet, type ViewStyle} from 'react-native';

import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {hp, normalize} from '@/utils/sizing';

/** Android draws a shadow from the height alone; the others take it as it is written. */
const shadow = (elevation: number, boxShadow: string): ViewStyle =>
  Platform.select<ViewStyle>({android: {elevation}, default: {boxShadow}});

/** Styles that screens share. */
export const _styles = StyleSheet.create({
  /** For arrows and other drawings that point a way. */
  flip: {transform: isRTL() ? [{scaleX: -1}] : []},

  flex: {flex: 1},
  main: {backgroundColor: colors.background, flex: 1},
  container: {
    backgroundColor: colors.white,
    borderRadius: normalize(24),
    overflow: 'hidden',
  },
  footer: {
    backgroundColor: colors.white,
    borderTopStartRadius: normalize(24),
    borderTopEndRadius: normalize(24),
    overflow: 'hidden',
  },
  divider_x: {borderBottomWidth: 1, borderBottomColor: colors.background},

  row: {flexDirection: 'row', alignItems: 'center'},
  RowSpaceBetween: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  selfCenter: {alignSelf: 'center'},
  alignCenter: {alignItems: 'center'},
  justifyCenter: {justifyContent: 'center'},
  full_width: {width: '100%'},

  gap_2: {gap: hp(2)},
  gap_4: {gap: hp(4)},
  gap_6: {gap: hp(6)},
  gap_8: {gap: hp(8)},
  gap_12: {gap: hp(12)},
  gap_16: {gap: hp(16)},
  gap_24: {gap: hp(24)},
  p_16: {padding: hp(16)},
  my_8: {marginVertical: hp(8)},

  bold: {fontWeight: '700'},
  bolder: {fontWeight: '900'},
  textCenter: {textAlign: 'center'},
  default_line_height: {lineHeight: undefined},

  shadow_bottom: shadow(1, '0 5px 8px rgba(41, 48, 65, 0.05)'),
  shadow_top: shadow(10, '0 5px 8px rgba(41, 48, 65, 0.1)'),
  shadow1: shadow(10, '4px 4px 20px rgba(41, 48, 65, 0.2)'),
});
