import {semanticSpacing} from '@brevant/design-system';
import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {NothingHere} from '@/components/EmptyScreen';
import {List} from '@/components/List';
import {Page} from '@/components/Page';
import {useText} from '@/hooks/useText';
import type {PearlRedemption} from '@/records/pearlRewards';
import {PearlsCustomerSupport} from '@/screens/pearls/hub/PearlsCustomerSupport';
import AnalyticService from '@/services/analytics/AnalyticService';

import {RedeemedItemRow} from './RedeemedItemRow';
import {useFetchRedeemedItems} from './useRedemptions';

const {layout} = semanticSpacing;
/** Under more rows than these the support block scrolls with them. */
const FEW = 5;

export default function PearlsRedeemedItemsScreen() {
  const text = useText();
  const {items, ...load} = useFetchRedeemedItems();
  useEffect(() => {
    AnalyticService.recordEvent('loyalty_redeemed_items_viewed');
  }, []);
  return (
    <Page isWhite title={text('redeemed_items', 'Redeemed Items')} load={load}>
      {items.length === 0 ? <NothingRedeemed /> : <Redemptions items={items} />}
    </Page>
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
  return (
    <NothingHere
      icon="gift-line"
      title={text('start_your_reward_journey', 'Start your reward journey')}
      message={text('redeemed_items_saved_here', 'Your redeemed items will be saved here.')}
      action={{
        label: text('explore_rewards', 'Explore rewards'),
        onPress: () => navigation.navigate('PEARL_REDEEM_ITEMS_LIST'),
      }}
    />
  );
}
