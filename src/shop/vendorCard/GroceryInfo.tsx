import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import type {Vendor} from '@/records/vendor';
import {InfoTagV2} from '@/shop/tags/InfoTagV2';
import {useVendorStateText} from '@/shop/vendorState';

import {HEART_SIDE} from './marks';
import {MUTED, VendorFacts} from './VendorFacts';

type Props = {item: Vendor; isHalf: boolean; v2: boolean; fromTakeAway: boolean; hasHeart: boolean};

/** The details beside the picture of a vendor's row. */
export function GroceryInfo({item, isHalf, v2, fromTakeAway, hasHeart}: Props) {
  const state = useVendorStateText(item);
  return (
    <View style={styles.info}>
      <CustomText type="P15_SB" line={1} style={hasHeart && styles.besideHeart}>
        {item.name_english}
      </CustomText>
      <CustomText type="P3" color={MUTED} line={1}>
        {/* The classic logo is too small to carry the word. */}
        {!v2 && state && (
          <CustomText type="P3_BOLD" color={colors.danger}>{`${state}  `}</CustomText>
        )}
        {item.slogan_tag_english}
      </CustomText>
      <VendorFacts item={item} isTakeAway={fromTakeAway} isShort={isHalf} />
      {v2 && (
        <InfoTagV2
          tagConfigs={item.tags}
          RenderProductsInsidePlatform
          useRoundedCorners
          tagHorizontalPadding={4}
          containerStyle={styles.tags}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  info: {flex: 1, gap: 2},
  besideHeart: {marginEnd: HEART_SIDE},
  tags: {marginTop: 4, marginBottom: -4},
});
