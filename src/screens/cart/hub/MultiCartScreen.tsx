import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {List} from '@/components/List';
import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {EmptyCart} from '@/screens/cart/EmptyCart';
import {
  PriceChangedSheet,
  type PriceChangedSheetHandle,
} from '@/screens/cart/priceChange/PriceChangedSheet';
import {MissingItemsCard} from '@/screens/cart/unavailable/MissingItemsCard';
import {
  UnavailableItemsSheet,
  type UnavailableItemsSheetHandle,
} from '@/screens/cart/unavailable/UnavailableItemsSheet';
import {PaymentFooter} from '@/screens/checkout/shared/PaymentFooter';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {clearAllUnavailableItems} from '@/store/multiCart/multiCartSlice';
import {selectUnavailableItemGroups} from '@/store/multiCart/selectors';
import {cents} from '@/utils/price/cents';
import {hp, wp} from '@/utils/sizing';

import {BasketRow} from './BasketRow';
import {HubHeader} from './HubHeader';
import {ListHeading} from './ListHeading';
import {useBasketActions} from './useBasketActions';
import {useFocusValidation} from './useFocusValidation';
import {useHubCheckout} from './useHubCheckout';
import {useHubList} from './useHubList';
import {useVendorStatuses} from './useVendorStatuses';

/** The basket hub: every basket at a glance, and the checkout of several at once. */
export function MultiCartScreen({isMovaroAI}: {isMovaroAI?: boolean}) {
  const dispatch = useAppDispatch();
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const covered = useTabBarSpace();
  const unavailable = useAppSelector(state => state.multiCart.unavailable_items);
  const groups = useAppSelector(selectUnavailableItemGroups);
  const unavailableSheet = useRef<UnavailableItemsSheetHandle>(null);
  const priceSheet = useRef<PriceChangedSheetHandle>(null);

  const list = useHubList();
  const {segment, cards, payableTotal, undiscountedTotal} = list;
  const isCrossVertical = segment?.kind === 'crossVertical';
  const statuses = useVendorStatuses(isCrossVertical ? segment.platformId : undefined);
  useFocusValidation();
  const handedOn = isMovaroAI ? {isMovaroAI} : {};
  const actions = useBasketActions(handedOn);
  const {checkoutAll, priceChanges, acceptPriceChange} = useHubCheckout({
    selected: list.selectedBaskets,
    payableTotal,
    handedOn,
    onUnavailable: () => unavailableSheet.current?.open(),
    onPriceChanges: () => priceSheet.current?.open(),
  });

  const hasPayBar = list.isTogether && !list.isEditing;
  const missing = list.isTogether && unavailable.length > 0 && (
    <MissingItemsCard
      Items={unavailable.map(({product}) => ({
        id: product.product_id,
        product_img_v2: product.product_img,
        name_english: product.name,
      }))}
      onPressViewItems={() => unavailableSheet.current?.open()}
    />
  );

  return (
    <View style={styles.page}>
      <HubHeader
        list={list}
        onDelete={() => actions.deleteBaskets(list.selected, () => list.setEditing(false))}
      />
      {segment ? (
        <List
          key={segment.kind === 'together' ? segment.kind : segment.platformId}
          data={cards}
          keyExtractor={card => card.id}
          renderItem={({item}) => (
            <BasketRow
              card={item}
              list={list}
              status={isCrossVertical ? statuses[item.first.vendorId] : undefined}
              onViewBasket={actions.viewBasket}
              onAddMore={actions.addMore}
            />
          )}
          ListHeaderComponent={cards.length > 0 ? <ListHeading list={list} /> : null}
          ListFooterComponent={missing || null}
          gap={hp(12)}
          contentContainerStyle={{
            padding: wp(16),
            paddingBottom: hp(16) + (hasPayBar ? 0 : covered),
          }}
        />
      ) : (
        <EmptyCart />
      )}
      {hasPayBar && (
        <PaymentFooter
          total={currency(payableTotal, {cents: true})}
          amount={payableTotal}
          sub_total={
            cents(undiscountedTotal) > cents(payableTotal)
              ? currency(undiscountedTotal, {cents: true})
              : undefined
          }
          buttonText={
            list.selectable.length > 1
              ? text('checkout_all', 'Checkout All')
              : text('checkout', 'Checkout')
          }
          onButtonPress={checkoutAll}
        />
      )}
      <UnavailableItemsSheet
        ref={unavailableSheet}
        cartData={groups}
        itemCount={unavailable.length}
        onClearAll={() => dispatch(clearAllUnavailableItems())}
      />
      <PriceChangedSheet ref={priceSheet} products={priceChanges} onConfirm={acceptPriceChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
});
