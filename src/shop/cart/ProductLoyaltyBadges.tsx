import {shadowS} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {BLACK} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {findCurrentTier} from '@/shop/pearls/pearlFigures';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {selectPearlsTiers} from '@/store/pearls/pearlsSlice';
import {lightenHex} from '@/utils/lightenHex';
import {hp, normalize} from '@/utils/sizing';

const PLAIN_TIER = '#EFD9CA';

type Props = {pearls?: number | string | null; backgroundColor?: string};

/** The pearls that a price earns, in the look of the customer's tier. See `useEarnedPearls`. */
export function ProductLoyaltyBadges({pearls, backgroundColor}: Props) {
  const text = useText();
  const tier = useAppSelector(state =>
    findCurrentTier(selectPearlsTiers(state), selectPearlLoyaltyData(state)),
  );
  if ((pearls ?? '') === '') {
    return null;
  }
  const tint = lightenHex(tier?.ui_config?.progress_colors?.[0] || PLAIN_TIER);
  return (
    <View
      accessible
      accessibilityLabel={`${text('pearls_earned', 'Pearls you earn')}: ${pearls}`}
      style={[styles.pill, {backgroundColor: backgroundColor ?? tint}]}>
      <CustomText type="P4_BOLD" color={BLACK} lineHeight={normalize(16)}>
        {pearls}
      </CustomText>
      {tier?.image ? <Picture source={tier.image} style={styles.icon} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    ...shadowS,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: hp(18),
    paddingHorizontal: 6,
    borderRadius: hp(9),
  },
  icon: {width: hp(16), height: hp(16), marginEnd: -4, borderRadius: hp(8)},
});
