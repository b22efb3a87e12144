import {ButtonSecondary, semanticSpacing, typography} from '@brevant/design-system';
import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {useDesignSystem} from '@/components/theme';
import {TokenText} from '@/components/TokenText';
import {useText} from '@/hooks/useText';
import type {PearlRedemption} from '@/records/pearlRewards';
import {PearlsCustomerSupport} from '@/screens/pearls/hub/PearlsCustomerSupport';
import {CentredSpinner} from '@/screens/pearls/look/CentredSpinner';
import {RewardsPage} from '@/screens/pearls/rewards/RewardsPage';
import AnalyticService from '@/services/analytics/AnalyticService';

import {RedeemedItemRow} from './RedeemedItemRow';
import {useFetchRedeemedItems} from './useRedemptions';

const {layout} = semanticSpacing;
/** Under more rows than these the support block scrolls with them. */
const FEW = 5;

export default function PearlsRedeemedItemsScreen() {
  const text = useText();
  const {colors} = useDesignSystem();
  const {items, loading, error, failure, refetch} = useFetchRedeemedItems();
  useEffect(() => {
    AnalyticService.recordEvent('loyalty_redeemed_items_viewed');
  }, []);
  return (
    <RewardsPage title={text('redeemed_items', 'Redeemed Items')}>
      {loading ? (
        <CentredSpinner color={colors['icon/base']} />
      ) : error ? (
        <LoadFailure message={failure} onRetry={refetch} />
      ) : items.length === 0 ? (
        <NothingRedeemed />
      ) : (
        <Redemptions items={items} />
      )}
    </RewardsPage>
  );
}

function Redemptions({items}: {items: PearlRedemption[]}) {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const isPinned = items.length <= FEW;
  const support = (
    <View style={{paddingBottom: isPinned ? Math.max(insets.bottom, layout.l) : layout.s}}>
      <PearlsCustomerSupport />
    </View>
  );
  return (
    <>
      <List
        data={items}
        keyExtractor={({id}) => id}
        estimatedItemSize={80}
        renderItem={({item, index}) => {
          const hasAction = !['', '0'].includes(item.action?.redemption_id ?? '');
          const open = () =>
            navigation.navigate('PEARL_REDEEMED_PARTNER_VOUCHER', {redemptionId: item.id});
          return (
            <RedeemedItemRow
              item={item}
              hasAction={hasAction}
              showSeparator={index < items.length - 1}
              onPress={hasAction ? open : undefined}
            />
          );
        }}
        contentContainerStyle={{
          paddingHorizontal: layout.m,
          paddingBottom: layout.l + insets.bottom,
        }}
        ListFooterComponent={isPinned ? null : support}
      />
      {isPinned && support}
    </>
  );
}

function NothingRedeemed() {
  const text = useText();
  const navigation = useNavigation();
  const {isArabic} = useDesignSystem();
  return (
    <View style={styles.empty}>
      <TokenText type={typography.bodyL.bold} isCentred>
        {text('start_your_reward_journey', 'Start your reward journey')}
      </TokenText>
      <TokenText
        type={typography.bodyM.regular}
        color="text/secondary"
        isCentred
        style={styles.line}>
        {text('redeemed_items_saved_here', 'Your redeemed items will be saved here.')}
      </TokenText>
      <ButtonSecondary
        arabic={isArabic}
        label={text('explore_rewards', 'Explore rewards')}
        onPress={() => navigation.navigate('PEARL_REDEEM_ITEMS_LIST')}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: layout.xs,
    padding: layout.l,
  },
  line: {maxWidth: 306},
  button: {alignSelf: 'center', marginTop: layout.m},
});
