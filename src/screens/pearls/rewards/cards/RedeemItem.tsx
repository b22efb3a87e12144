import {typography} from '@brevant/design-system';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {SIZES} from '@/components/buttons/buttonLooks';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {TokenText} from '@/components/TokenText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {spaceSeparated} from '@/i18n/money';
import type {PearlRedeemable} from '@/records/pearls';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, wp} from '@/utils/sizing';

import {BlurIcon} from './BlurIcon';
import {PearlCoin} from './PearlCoin';

export const PRODUCT_ITEM_WIDTH = wp(144);
const INSET = wp(2);

type Props = {item: PearlRedeemable; onRedeem: () => void; width?: number; height?: number};

/** A reward that pearls buy. A locked one opens too: its sheet says what stands in the way. */
export function RedeemItem({item, onRedeem, width = PRODUCT_ITEM_WIDTH, height}: Props) {
  const text = useText();
  const price = spaceSeparated(item.redeem_price);
  const spoken = [
    item.name,
    `${price} ${text('pearls', 'Pearls')}`,
    item.stock_text,
    item.is_locked && text('locked', 'Locked'),
  ];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={spoken.filter(Boolean).join(', ')}
      activeOpacity={0.8}
      onPress={onRedeem}
      style={[styles.card, styles.ground, {width, height}]}>
      <View style={styles.picture}>
        <Picture source={item.image} style={StyleSheet.absoluteFill} />
        <View style={[StyleSheet.absoluteFill, styles.veil]} />
        {item.is_locked && (
          <View style={[StyleSheet.absoluteFill, styles.locked]}>
            <BlurIcon disabledBorder mode="dark" />
          </View>
        )}
      </View>
      <View style={styles.words}>
        <CustomText
          type="AEONIK_MEDIUM"
          fontSize={wp(12)}
          lineHeight={wp(16)}
          line={2}
          color={pearlsTheme.text}
          style={styles.name}>
          {item.name}
        </CustomText>
        {item.stock_text ? (
          <TokenText type={typography.caption.bold} color="text/tag-low-stock">
            {item.stock_text}
          </TokenText>
        ) : null}
        {/* It only looks like a button: the card takes the tap, and buttons cannot be nested. */}
        <View style={styles.price}>
          <PearlCoin />
          <CustomText type={SIZES.xxs.label} fontWeight="700" color={pearlsTheme.text}>
            {price}
          </CustomText>
        </View>
      </View>
    </TouchableOpacity>
  );
}

export function RedeemItemSkeleton({width = PRODUCT_ITEM_WIDTH}: {width?: number}) {
  const color = pearlsTheme.surface_secondary;
  return (
    <View style={[styles.card, {width}]}>
      <Bone width="100%" height={width - 2 * INSET} radius={wp(26)} color={color} />
      <View style={styles.words}>
        <Bone width="90%" height={hp(12)} radius={wp(16)} color={color} />
        <Bone width="50%" height={hp(12)} radius={wp(16)} color={color} />
        <View style={styles.centred}>
          <Bone width="80%" height={hp(26)} radius={wp(16)} color={color} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {gap: wp(6), padding: INSET, borderRadius: wp(28)},
  ground: {backgroundColor: colors.white},
  picture: {aspectRatio: 1, borderRadius: wp(26), overflow: 'hidden'},
  veil: {backgroundColor: 'rgba(0, 0, 0, 0.04)'},
  locked: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(128,128,128,0.15)',
  },
  words: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: wp(4),
    paddingHorizontal: wp(8),
    paddingBottom: wp(8),
  },
  // The text is cut to its box, and Arabic dots hang below the line.
  name: {paddingBottom: hp(2), marginBottom: -hp(2)},
  price: {
    ...SIZES.xxs.padding,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: hp(4),
    borderRadius: 100,
    backgroundColor: pearlsTheme.surface_secondary,
  },
  centred: {alignItems: 'center'},
});
