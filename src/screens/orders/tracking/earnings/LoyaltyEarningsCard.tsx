import {useEffect} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {OrderLoyalty} from '@/records/verify';
import {CashbackIcon} from '@/shop/pearls/CashbackIcon';
import {useLoyaltyExperiment} from '@/shop/pearls/useLoyaltyExperiment';
import {useTierImage} from '@/shop/pearls/useTierImage';
import {useAppDispatch} from '@/store/hooks';
import {pearlUserTierConfigurationAction} from '@/store/pearls/clubRequests';
import {wp} from '@/utils/sizing';

import {
  fromLoyaltyEarnings,
  fromSummaryItems,
  type LoyaltyEarnings,
  type SummaryItems,
} from './earnings';

type Props = {
  loyaltyInfo?: OrderLoyalty;
  /** These two stand in, in this order, when `loyaltyInfo` names no earnings. */
  loyaltyEarnings?: LoyaltyEarnings;
  items?: SummaryItems;
  /** "pending" until the order has been delivered. */
  variant?: 'credited' | 'pending';
  style?: StyleProp<ViewStyle>;
};

const {pearls: palette} = colors.app;

function Upgrade({image, sentence}: {image?: string; sentence?: string}) {
  return (
    <View style={[styles.row, styles.grows]}>
      {image ? <Picture source={image} resizeMode="contain" style={styles.tier} /> : null}
      <CustomText type="P2_BOLD" line={2} style={styles.grows}>
        {sentence}
      </CustomText>
    </View>
  );
}

function Badges({pearls, cashback}: {pearls: number | null; cashback: number | null}) {
  const {currency, spaceSeparated} = useCurrencyFormatter();
  const tierImage = useTierImage();
  return (
    <>
      {cashback !== null && (
        <Gradient colors={['#D5F7E4', '#A9EBC8']} end={{x: 1, y: 1}} style={styles.badge}>
          <CustomText type="P2_BOLD">{currency(cashback)}</CustomText>
          <CashbackIcon />
        </Gradient>
      )}
      {pearls !== null && (
        <View style={[styles.badge, styles.pearls]}>
          <CustomText type="P2_BOLD">{spaceSeparated(pearls)}</CustomText>
          {tierImage ? <Picture source={tierImage} style={styles.pearl} /> : null}
        </View>
      )}
    </>
  );
}

/** The pearls and the cashback that an order earns, and the tier to which it lifts the customer. */
export default function LoyaltyEarningsCard(props: Props) {
  const {loyaltyInfo = {}, loyaltyEarnings, items = [], variant = 'credited', style} = props;
  const {has_tier_upgraded, tier_upgrade_text, tier_upgrade_icon} = loyaltyInfo;
  const text = useText();
  const go = useGo();
  const earnings = loyaltyInfo.loyalty_earnings ?? loyaltyEarnings;
  const summary = earnings ? fromLoyaltyEarnings(earnings) : fromSummaryItems(items);
  const {pearlsValue, cashbackValue, upgradeMessage, upgradeIcon, tierName} = summary;
  const seesPearls = useLoyaltyExperiment(
    Boolean(has_tier_upgraded || pearlsValue || upgradeMessage || tierName),
  );
  const ownTierImage = useTierImage();
  const namedTierImage = useTierImage(tierName);
  const isPending = variant === 'pending';
  const dispatch = useAppDispatch();
  const isCredited = seesPearls && !isPending && Boolean(pearlsValue);
  // Nothing else tells home's figure and the tier's pictures of the pearls that a delivery has brought.
  useEffect(() => {
    if (isCredited) {
      void dispatch(pearlUserTierConfigurationAction());
    }
  }, [isCredited, dispatch]);
  const goPearlHub = () => go('PEARL_NAVIGATOR', 'PEARL_GAME_HUB');
  const announced = {sentence: tier_upgrade_text, image: tier_upgrade_icon || ownTierImage};

  if (seesPearls && !isPending && has_tier_upgraded) {
    return (
      <Pressable
        accessibilityRole="button"
        aria-label={tier_upgrade_text ?? ''}
        onPress={goPearlHub}
        style={[styles.card, styles.row, styles.banner, style]}>
        <Upgrade {...announced} />
        <Icon name={isRTL() ? 'chevron-left' : 'chevron-right'} />
      </Pressable>
    );
  }

  function pendingUpgrade() {
    if (has_tier_upgraded && (tier_upgrade_text || tier_upgrade_icon)) {
      return announced;
    }
    const template = text('youve_got_upgrade_to', "You've got upgrade to {tier}");
    const sentence = upgradeMessage ?? (tierName && template.replace('{tier}', tierName));
    return sentence ? {sentence, image: upgradeIcon ?? namedTierImage} : undefined;
  }
  const upgrade = seesPearls && isPending ? pendingUpgrade() : undefined;
  const pearls = seesPearls ? pearlsValue : null;
  const hasAmounts = pearls !== null || cashbackValue !== null;
  if (!hasAmounts && !upgrade) {
    return null;
  }

  return (
    <View style={[styles.whole, style]}>
      <View style={[styles.card, isPending && styles.pending]}>
        {hasAmounts && (
          <View style={styles.row}>
            <CustomText type="P2_BOLD" line={2} style={styles.grows}>
              {isPending
                ? text('youve_collected_pearls', "You've collected")
                : text('already_in_your_balance', 'Already in your balance')}
            </CustomText>
            <Badges pearls={pearls} cashback={cashbackValue} />
          </View>
        )}
        {upgrade && (
          <View style={styles.row}>
            <Upgrade {...upgrade} />
          </View>
        )}
        {seesPearls && !isPending && (
          <ButtonV2 size="small" variant="surface_secondary" onPress={goPearlHub}>
            {text('go_to_pearl_hub', 'Go to Dudir Hub')}
          </ButtonV2>
        )}
      </View>
      {isPending && (
        <CustomText type="P3" textAlign="center" color={palette.text_secondary}>
          {text('pearls_after_delivery', 'Will be available after delivery')}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: {alignSelf: 'stretch', gap: 6},
  card: {gap: 12, padding: 16, borderRadius: wp(24), backgroundColor: colors.white},
  pending: {padding: 12, borderRadius: wp(20), backgroundColor: palette.surface_secondary},
  banner: {backgroundColor: palette.card2},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  grows: {flex: 1},
  tier: {width: wp(36), height: wp(36)},
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    paddingHorizontal: 10,
    borderRadius: 16,
  },
  pearls: {backgroundColor: palette.card2},
  pearl: {width: 20, height: 20, borderRadius: 10},
});
