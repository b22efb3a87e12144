import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {BG_DEFAULT_V2, WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

/** Ends a rail that shows only the first of a vendor's products. */
export function SeeAllTile({height, onPress}: {height?: number; onPress: () => void}) {
  const text = useText();
  return (
    <Pressable
      accessibilityRole="button"
      testID="see_all_button"
      onPress={onPress}
      style={[styles.tile, {height}]}>
      <View style={styles.circle}>
        <Icon name={isRTL() ? 'arrow-left-line' : 'arrow-right-line'} size={wp(20)} />
      </View>
      <CustomText type="P2_MEDIUM">{text('SEE_ALL', 'See All')}</CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
    width: SCREEN_WIDTH / 3 - 12,
    borderRadius: 16,
    backgroundColor: BG_DEFAULT_V2,
  },
  circle: {padding: wp(10), borderRadius: wp(20), backgroundColor: WHITE},
});
