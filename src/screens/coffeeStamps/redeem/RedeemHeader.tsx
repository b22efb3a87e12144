import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {useAppSelector} from '@/store/hooks';
import {selectConfigFromSplash} from '@/store/splash/stampsConfig';
import {wp} from '@/utils/sizing';

function FreeDrinkCountBadge({count}: {count: number}) {
  const {colors} = useDesignSystem();
  return (
    count > 1 && (
      <View style={[styles.badge, {backgroundColor: colors['surface/base-inverse']}]}>
        <CustomText type="P3_BOLD" color={colors['text/base-inverse']}>{`×${count}`}</CustomText>
      </View>
    )
  );
}

export function RedeemHeader({title, count}: {title: string; count: number}) {
  const {colors} = useDesignSystem();
  const icon = useAppSelector(state => selectConfigFromSplash(state).free_drink_icon);
  return (
    <View style={styles.header}>
      {icon ? <Picture source={icon} resizeMode="contain" style={styles.icon} /> : null}
      <CustomText
        type="P1_SB"
        fontWeight="700"
        accessibilityRole="header"
        color={colors['text/base']}
        style={styles.title}>
        {title}
      </CustomText>
      <FreeDrinkCountBadge count={count} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: wp(8), paddingHorizontal: wp(16)},
  icon: {width: wp(59), height: wp(59), marginTop: -wp(28), transform: [{rotate: '-13.35deg'}]},
  title: {flexShrink: 1},
  badge: {paddingHorizontal: wp(8), paddingVertical: wp(2), borderRadius: 100},
});
