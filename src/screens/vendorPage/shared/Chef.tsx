import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useText} from '@/hooks/useText';
import {hp, normalize, wp} from '@/utils/sizing';

type Props = {isSmall?: boolean; image?: string; name: string; title?: string; onPress: () => void};

const PORTRAIT = wp(40);

export function Chef({isSmall = false, image, name, title, onPress}: Props) {
  const text = useText();
  const {theme} = useVerticalTheme();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.pill, !isSmall && styles.large, {backgroundColor: theme.card}]}>
      <Picture source={image} style={[styles.portrait, {backgroundColor: theme.container}]} />
      <View>
        <CustomText
          type="AEONIK_REGULAR"
          fontSize={normalize(12)}
          lineHeight={normalize(16)}
          color={theme.text.secondary}>
          {title || text('chef', 'Chef')}
        </CustomText>
        <CustomText
          type="AEONIK_MEDIUM"
          fontSize={normalize(isSmall ? 14 : 16)}
          lineHeight={normalize(isSmall ? 16 : 20)}
          color={theme.text.primary}>
          {name}
        </CustomText>
      </View>
    </TouchableOpacity>
  );
}

export function ChefSkeleton() {
  const {theme} = useVerticalTheme();
  return (
    <View style={[styles.pill, styles.large, {backgroundColor: theme.card}]}>
      <Bone width={PORTRAIT} height={PORTRAIT} color={theme.container} />
      <View style={styles.bars}>
        <Bone width={wp(60)} height={hp(12)} color={theme.container} />
        <Bone width={wp(100)} height={hp(12)} color={theme.container} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: wp(8),
    paddingEnd: wp(12),
    borderRadius: 100,
  },
  large: {alignSelf: 'stretch', padding: wp(4), paddingEnd: wp(16)},
  portrait: {width: PORTRAIT, height: PORTRAIT, borderRadius: PORTRAIT / 2},
  bars: {gap: hp(4)},
});
