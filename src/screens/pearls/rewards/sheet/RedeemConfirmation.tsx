import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useCustomModal} from '@/components/feedback';
import {useUnreadGuard} from '@/components/secondPress';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {spaceSeparated} from '@/i18n/money';
import {PearlCoin} from '@/screens/pearls/rewards/cards/PearlCoin';
import {type OfferedReward, rewardState} from '@/screens/pearls/rewards/rewardState';
import {useOfferReward} from '@/screens/pearls/rewards/useOfferReward';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {
  selectCurrentTierRedeemables,
  selectIsRedeeming,
  selectPearlStore,
} from '@/store/pearls/pearlsSelectors';
import {hp, wp} from '@/utils/sizing';

import {BottomActionSheet} from './BottomActionSheet';

type Props = {
  reward: OfferedReward;
  /** Answers whether the redemption has begun. */
  onConfirm: (reward: OfferedReward, needsAddress: boolean) => boolean;
};

/** Asks before pearls are spent. It follows the store, as balance and locks may change under it. */
export function RedeemConfirmation({reward: tapped, onConfirm}: Props) {
  const text = useText();
  const {closeModal} = useCustomModal();
  const offer = useOfferReward();
  useUnreadGuard();
  const held = useAppSelector(state =>
    [...selectPearlStore(state), ...(selectCurrentTierRedeemables(state) ?? [])].find(
      ({id}) => id === tapped.id,
    ),
  );
  const balance = useAppSelector(state => selectPearlLoyaltyData(state)?.available_pearls);
  // The customer may have closed an earlier sheet, or its screen, while the pearls were being spent.
  const isRedeeming = useAppSelector(selectIsRedeeming);
  // Never taken back: every redemption ends by closing or replacing this sheet.
  const [isConfirmed, setConfirmed] = useState(false);

  const reward = offer(held ?? tapped);
  const state = isConfirmed ? 'redeemable' : rewardState(reward, balance);
  const label = {
    unavailable: text('redeem_unavailable', 'Redeem Unavailable'),
    locked: text('locked', 'Locked'),
    tooDear: text('insufficient_balance', 'Insufficient Balance'),
    redeemable: text('confirm_redemption', 'Confirm Redemption'),
  }[state];

  return (
    <BottomActionSheet
      title={reward.name}
      image={reward.image}
      redeemable_id={reward.id}
      btn_label={label}
      buttonProps={{
        variant: 'primary_light',
        iconPosition: 'end',
        disabled: state !== 'redeemable',
        isLoading: isConfirmed || isRedeeming,
        customLabel: <PricedLabel label={label} price={reward.redeem_price} />,
      }}
      onPress={needsAddress => onConfirm(reward, needsAddress) && setConfirmed(true)}
      closeModal={closeModal}
    />
  );
}

/** Stands between the pick of an address and the answer, when the confirmation has long closed. */
export function RedeemWaiting({reward}: {reward: OfferedReward}) {
  const text = useText();
  const {closeModal} = useCustomModal();
  return (
    <BottomActionSheet
      title={reward.name}
      image={reward.image}
      btn_label={text('confirm_redemption', 'Confirm Redemption')}
      buttonProps={{variant: 'primary_light', isLoading: true}}
      closeModal={closeModal}
    />
  );
}

const PricedLabel = ({label, price}: {label: string; price: number}) => (
  <View style={styles.row}>
    <CustomText type="P1_BOLD" color={colors.white}>
      {label}
    </CustomText>
    <View style={styles.dot} />
    <CustomText type="P1_BOLD" color={colors.white}>
      {spaceSeparated(price)}
    </CustomText>
    <PearlCoin />
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: hp(6)},
  dot: {width: wp(4), height: wp(4), borderRadius: wp(2), backgroundColor: colors.white},
});
