import {type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle} from 'react-native';

import {BG_DEFAULT_V2, colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import {CustomText} from './CustomText';
import {Icon} from './Icon';

const FORWARD = isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line';

type Props = {
  /** The card's title. */
  of: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A page has several of them, so each says what it belongs to. */
function useSeeAllOf(title: string) {
  const text = useText();
  const words = text('SEE_ALL', 'See All');
  return {
    testID: `${title}_see_all_button`,
    accessibilityLabel: title ? `${words}: ${title}` : words,
  };
}

export function ChevronPill({of: title, onPress, style}: Props) {
  const names = useSeeAllOf(title);
  return (
    <TouchableOpacity
      {...names}
      accessibilityRole="button"
      activeOpacity={0.7}
      hitSlop={8}
      onPress={onPress}
      style={[styles.chevron, style]}>
      <Icon name={FORWARD} size={wp(18)} color="#000" />
    </TouchableOpacity>
  );
}

export function SeeAllPill({of: title, onPress, style}: Props) {
  const text = useText();
  const names = useSeeAllOf(title);
  return (
    <TouchableOpacity
      {...names}
      accessibilityRole="button"
      activeOpacity={0.7}
      hitSlop={6}
      onPress={onPress}
      style={[styles.seeAll, style]}>
      <CustomText type="P2_MEDIUM" color={colors.black}>
        {text('SEE_ALL', 'See All')}
      </CustomText>
      <Icon name={FORWARD} size={18} color={colors.black} />
    </TouchableOpacity>
  );
}

export function CloseCorner({of: title, onPress}: Props) {
  const text = useText();
  return (
    <TouchableOpacity
      testID={`${title}_close_button`}
      accessibilityLabel={text('close', 'Close')}
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={onPress}
      style={styles.close}>
      <Icon name="close-line" size={24} color={colors.black} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  chevron: {
    justifyContent: 'center',
    height: wp(28),
    paddingHorizontal: wp(12),
    borderRadius: wp(999),
    backgroundColor: BG_DEFAULT_V2,
  },
  seeAll: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: wp(32),
    minWidth: wp(76),
    paddingStart: 14,
    paddingEnd: 10,
    borderRadius: wp(16),
    backgroundColor: colors.ListItemBG,
  },
  close: {padding: 8, borderRadius: wp(50), backgroundColor: colors.ListItemBG},
});
