import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import {type Drawing, Icon, IconOrDrawing} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {hp, wp} from '@/utils/sizing';

const FORWARD = isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line';

type Props = {
  icon: string | Drawing;
  iconColor?: string;
  /** Behind the icon. */
  ground?: string;
  title: string;
  below?: string;
  /** Without it the row only tells something. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A round icon, a title with a line under it, and an arrow where a tap leads on. */
export function IconRow({
  icon,
  iconColor = '#6C7993',
  ground = colors.background,
  title,
  below,
  onPress,
  style,
}: Props) {
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={below ? `${title}, ${below}` : title}
      disabled={!onPress}
      style={[styles.row, style]}
      onPress={onPress}>
      <View style={[styles.icon, {backgroundColor: ground}]}>
        <IconOrDrawing icon={icon} size={wp(20)} color={iconColor} />
      </View>
      <View style={styles.texts}>
        <CustomText type="P1_SB" line={2} color={colors.TextSelected}>
          {title}
        </CustomText>
        {below ? (
          <CustomText type="P2" line={2} color={colors.TextUnselected}>
            {below}
          </CustomText>
        ) : null}
      </View>
      {onPress && <Icon name={FORWARD} size={wp(20)} color={colors.TextUnselected} />}
    </TouchableOpacity>
  );
}

/** Stands for a row that is still to come. */
export const IconRowBones = ({style}: Pick<Props, 'style'>) => (
  <View style={[styles.row, style]}>
    <Bone width={wp(44)} height={wp(44)} />
    <View style={[styles.texts, styles.bones]}>
      <Bone width="36%" height={14} />
      <Bone width="78%" height={10} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingVertical: hp(14),
    paddingHorizontal: wp(16),
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(44),
    height: wp(44),
    borderRadius: wp(22),
  },
  texts: {flex: 1, gap: 2},
  bones: {gap: 12},
});
