import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors, PRIMARY, WHITE} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {StartUp} from '@/records/startup';
import {useCurrencyLabel} from '@/shop/cart/useCurrencyLabel';
import {selectCartTotal} from '@/store/cart/selectors';
import {useAppSelector} from '@/store/hooks';

import {drawProgress} from './progressRules';
import {InfoButton, ProgressBar, strip} from './stripParts';

const USUAL_LIMIT = 50;

type Props = {
  campaign_cart: StartUp['campaign_cart'];
  /** Counts while the legacy cart is empty: the lines may be in baskets. */
  displayTotal?: number;
};

/** The entries to the draw that the cart has earned, and the way to the next. */
export function CartCampeignProgress({campaign_cart: campaign = {}, displayTotal = 0}: Props) {
  const text = useText();
  const currency = useCurrencyLabel('QAR');
  const go = useGo();
  const total = useAppSelector(selectCartTotal) || displayTotal;
  const {entries, missing, share} = drawProgress(total, campaign.draw_limit || USUAL_LIMIT);
  const toNext = [
    text('Label_add', 'Add'),
    missing,
    currency,
    campaign.for_label || text('cart_draw_for', 'for'),
    entries + 1,
    campaign.entries_label || text('cart_draw_entries', 'entries'),
  ].join(' ');
  return (
    <View style={strip.column}>
      <View style={strip.row}>
        <View style={styles.pill}>
          <CustomText type="P4_BOLD" color={WHITE}>
            {`${entries} ${campaign.draw_label || text('cart_draw_title', 'Draw Entries')}`}
          </CustomText>
        </View>
        <CustomText type="P3_MEDIUM" color={colors.TextSelected} line={2} style={strip.filling}>
          {total > 0
            ? toNext
            : campaign.zero_draw_lable || text('cart_draw_empty', 'Add more to enter the draw')}
        </CustomText>
        <InfoButton onPress={() => go('DrawCouponModal', 'DrawCoupon')} />
      </View>
      <ProgressBar share={share} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {paddingVertical: 3, paddingHorizontal: 10, borderRadius: 12, backgroundColor: PRIMARY},
});
