import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {Boat} from '@/records/boat';
import {hp, normalize, wp} from '@/utils/sizing';

type Props = {item: Pick<Boat, 'title' | 'price' | 'image'>; onPress: () => void};

export const BOAT_CARD_HEIGHT = hp(200);

/** A boat as its picture, with its name and price over the lower edge. */
export function BoatsListItem({item, onPress}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const price = item.price === undefined ? '' : `${text('from', 'From')} ${currency(item.price)}`;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[item.title, price].filter(Boolean).join(', ')}
      onPress={onPress}
      style={({pressed}) => [styles.card, shadows.card, pressed && styles.pressed]}>
      <Picture source={item.image} style={styles.picture} />
      <Gradient colors={['rgba(0,0,0,0.3)', 'rgba(0,0,0,0.7)']} style={styles.panel}>
        <View style={styles.texts}>
          <CustomText type="P2_BOLD" line={2} color={colors.white}>
            {item.title}
          </CustomText>
          <CustomText type="P3" line={1} color={colors.white}>
            {price}
          </CustomText>
        </View>
        <Icon
          name={isRTL() ? 'arrow-left-up-line' : 'arrow-right-up-line'}
          size={wp(18)}
          color={colors.white}
        />
      </Gradient>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    height: BOAT_CARD_HEIGHT,
    borderRadius: normalize(24),
    backgroundColor: colors.border,
  },
  pressed: {opacity: 0.8},
  picture: {width: '100%', height: '100%', borderRadius: normalize(24)},
  panel: {
    position: 'absolute',
    bottom: wp(8),
    start: wp(8),
    end: wp(8),
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(4),
    paddingVertical: hp(8),
    paddingHorizontal: wp(12),
    borderRadius: normalize(16),
    overflow: 'hidden',
  },
  texts: {flex: 1, gap: 2},
});
