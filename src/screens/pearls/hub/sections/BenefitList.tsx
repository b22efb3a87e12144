import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {List} from '@/components/List';
import {useText} from '@/hooks/useText';
import type {PearlBenefit, PearlRedeemable} from '@/records/pearls';
import {ForwardChevron} from '@/screens/pearls/look/ForwardChevron';
import {
  BENEFIT_ITEM_WIDTH,
  PRODUCT_ITEM_WIDTH,
  RedeemItem,
  RewardItem,
} from '@/screens/pearls/rewards/cards';
import {BlurIcon} from '@/screens/pearls/rewards/cards/BlurIcon';
import {useOfferReward} from '@/screens/pearls/rewards/useOfferReward';
import {useRedeemables} from '@/screens/pearls/rewards/useRedeemables';
import {useTier} from '@/screens/pearls/useTier';
import {hp, wp} from '@/utils/sizing';

import {SectionTitle} from './SectionTitle';
import {useBenefits} from './useBenefits';

const ROW = {
  horizontal: true,
  gap: hp(4),
  keyExtractor: ({id}: {id?: number}, index: number) => String(id ?? `at ${index}`),
  contentContainerStyle: {paddingHorizontal: wp(16)},
};

function Benefits({items}: {items: PearlBenefit[]}) {
  const soon = useText()('soon', 'Soon');
  const {onBenefitPress} = useBenefits();
  return (
    <List
      {...ROW}
      data={items}
      estimatedItemSize={BENEFIT_ITEM_WIDTH}
      renderItem={({item}) => (
        <RewardItem item={item} upcomingLabel={soon} onPress={() => onBenefitPress(item)} />
      )}
    />
  );
}

function Rewards({items}: {items: PearlRedeemable[]}) {
  const offer = useOfferReward();
  const {onRedeemPress} = useRedeemables();
  return (
    <List
      {...ROW}
      data={items.map(offer)}
      estimatedItemSize={PRODUCT_ITEM_WIDTH}
      renderItem={({item}) => <RedeemItem item={item} onRedeem={() => onRedeemPress(item)} />}
    />
  );
}

type Props = {
  title: string;
  hideInfoButton?: boolean;
  hasMoreItems?: boolean;
  onViewAllPress?: () => void;
} & (
  | {isProductList: true; items?: PearlRedeemable[]}
  | {isProductList?: false; items?: PearlBenefit[]}
);

/** A titled row of the benefits or the rewards of the tier in view. */
export function BenefitList(props: Props) {
  const text = useText();
  const {isTierLocked} = useTier();
  if (!props.items?.length) {
    return null;
  }
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <SectionTitle>{props.title}</SectionTitle>
        {isTierLocked && <BlurIcon size="small" disabledBorder />}
        {!props.hideInfoButton && props.hasMoreItems ? (
          <CircleButtonV2
            size="xs"
            variant="default"
            Icon={ForwardChevron}
            accessibilityLabel={text('pearls_all_rewards', 'Show all rewards')}
            onPress={props.onViewAllPress}
            style={styles.arrow}
          />
        ) : null}
      </View>
      {props.isProductList ? <Rewards items={props.items} /> : <Benefits items={props.items} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {gap: hp(8), paddingVertical: hp(16)},
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: hp(8),
    minHeight: wp(24),
    paddingHorizontal: wp(16),
  },
  arrow: {marginStart: 'auto'},
});
