import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

export const QUARTER_TILE = SCREEN_WIDTH / 4 - 12;

/** The last tile of a vendor's categories. */
export function CategoriesSeeAll({onPress}: {onPress: () => void}) {
  const text = useText();
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.tile}>
      <View style={styles.circle}>
        <Icon name="microsoft-fill" size={wp(20)} color={colors.black} />
      </View>
      <CustomText type="P3_MEDIUM" textAlign="center">
        {text('SEE_ALL', 'See All')}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(6),
    width: QUARTER_TILE,
    maxWidth: '100%',
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(52),
    height: wp(52),
    borderRadius: wp(26),
    backgroundColor: colors.ListItemBG,
  },
});
