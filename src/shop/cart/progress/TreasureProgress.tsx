import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {shallowEqual} from 'react-redux';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors, PRIMARY} from '@/constants/palette';
import type {CartProduct} from '@/records/cart';
import {useAppSelector} from '@/store/hooks';
import {discountLevelOf} from '@/store/treasure/discountLevel';
import {wp} from '@/utils/sizing';

import {ProgressBar, strip} from './stripParts';

type Props = {
  hideOnDiscountAchieved?: boolean;
  /** Whether the cart has reached the last level. */
  onDiscountAchieved?: (isAchieved: boolean) => void;
  /** Only the level's header, as a bar. */
  infoOnly?: boolean;
  isCart?: boolean;
  /** In place of the legacy cart's: the lines of the baskets that are checked out. */
  lines?: readonly CartProduct[];
};

/**
 * How far the cart has come through the discounts of a treasure. Only a treasure vendor's lines have
 * a level, so it shows whether or not that vendor's page is still open.
 */
export function TreasureProgress({
  hideOnDiscountAchieved,
  onDiscountAchieved,
  infoOnly,
  isCart,
  lines,
}: Props) {
  const level = useAppSelector(
    state => discountLevelOf(state, lines ?? state.cart.items),
    shallowEqual,
  );
  const remainingTime = useAppSelector(state => state.treasure.remainingTime);
  const share = level?.discount ? level.discount / level.highestDiscount : 0.01;
  const isAchieved = share >= 1;
  useEffect(() => {
    onDiscountAchieved?.(isAchieved);
  }, [isAchieved, onDiscountAchieved]);

  if (!level || (hideOnDiscountAchieved && isAchieved)) {
    return null;
  }
  if (infoOnly) {
    return (
      <View style={[strip.bar, isCart && styles.round]}>
        <CustomText
          type="P3_BOLD"
          color={PRIMARY}
          textAlign="center"
          line={1}
          style={strip.filling}>
          {level.header}
        </CustomText>
      </View>
    );
  }
  return (
    <View style={strip.inFooter}>
      <View style={strip.row}>
        <Icon name="treasure" size={wp(20)} color={PRIMARY} />
        <CustomText type="P2_BOLD" color={colors.TextSelected} style={strip.filling}>
          {level.header}
        </CustomText>
        <CustomText type="P2_BOLD" color={PRIMARY}>
          {remainingTime}
        </CustomText>
      </View>
      <ProgressBar share={share} />
      {level.label ? (
        <CustomText type="P3" color={colors.TextUnselected}>
          {level.label}
        </CustomText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({round: {borderRadius: 16}});
