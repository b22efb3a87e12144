import {memo, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';

import {List} from '@/components/List';
import {BG_DEFAULT} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {OrderAgainPlace} from '@/records/homeRows';
import {RowFrame} from '@/screens/homeSections/RowFrame';
import {useListingScope} from '@/shop/listingScope';
import {TitledSection} from '@/shop/TitledSection';
import {askOrderAgain} from '@/store/home/orderAgainRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {CARD_WIDTH, OrderAgainCard} from './OrderAgainCard';
import {useOrderAgain} from './useOrderAgain';

/** Every row narrows the list for itself: home and a vertical's landing are mounted side by side. */
function usePastOrders(isHome: boolean) {
  const dispatch = useAppDispatch();
  const ownVertical = useListingScope()?.platformId;
  const vertical = useAppSelector(state =>
    isHome ? undefined : (ownVertical ?? state.platform.platform_id),
  );
  const orders = useAppSelector(state => state.home.initialReorderList);
  const limit = useAppSelector(state => state.home.MaxReordersToShow);
  const isWanted = useAppSelector(state => state.auth.isLogin && !state.home.isOrAgainListCalled);
  useEffect(() => {
    if (isWanted) {
      void dispatch(askOrderAgain());
    }
  }, [isWanted, dispatch]);
  return orders.filter(order => !vertical || order.platform_id === vertical).slice(0, limit);
}

type Props = {
  RowItem?: OrderAgainPlace;
  /** Shows the orders of all verticals, not only of the current one. */
  isHome?: boolean;
};

/** The customer's latest orders; a tap orders the same again. */
export const OrderAgain = memo(function OrderAgain({RowItem = {}, isHome = false}: Props) {
  const text = useText();
  const orders = usePastOrders(isHome);
  const orderAgain = useOrderAgain({screenName: 'Order Again List'});
  if (orders.length === 0) {
    return null;
  }

  const Frame = isHome ? RowFrame : TitledSection;
  return (
    <Frame title={RowItem.Header || text('search_order_again_title')}>
      <View
        style={[{backgroundColor: RowItem.bgColor}, RowItem.separatorEnabled && styles.separated]}>
        <List
          horizontal
          data={orders}
          keyExtractor={order => String(order.order_id)}
          estimatedItemSize={CARD_WIDTH}
          gap={12}
          contentContainerStyle={styles.list}
          renderItem={({item}) => <OrderAgainCard order={item} onReorder={orderAgain} />}
        />
      </View>
    </Frame>
  );
});

const styles = StyleSheet.create({
  separated: {borderTopWidth: 5, borderBottomWidth: 5, borderColor: BG_DEFAULT},
  list: {paddingHorizontal: 16},
});
