import {semanticSpacing, Spinner} from '@brevant/design-system';
import {useIsFocused} from '@react-navigation/native';
import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {SheetBar} from '@/components/headers/SheetBar';
import {Sheet} from '@/components/Sheet';
import {SheetScroll} from '@/components/sheet/SheetScroll';
import type {SheetCause} from '@/components/sheet/types';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {useText} from '@/hooks/useText';
import type {CartFacts} from '@/screens/cart/useCartFacts';
import AnalyticService from '@/services/analytics/AnalyticService';
import {FoodProductCard} from '@/shop/cart/FoodProductCard';
import {useScreenSize} from '@/utils/sizing';

import {CheckoutUpsaleBasketDock} from './CheckoutUpsaleBasketDock';
import {useUpSaleOPsettings} from './experiments';
import type {Suggested} from './useCartSuggestions';
import {useProductActions} from './useProductActions';

export type UpsaleHandle = {open: () => void; close: () => void};

type CloseMethod = 'cta' | 'close' | 'tap_outside' | 'swipe';
const METHODS: Record<Exclude<SheetCause, 'page'>, CloseMethod> = {
  cross: 'close',
  swipe: 'swipe',
  overlay: 'tap_outside',
  back: 'close',
  code: 'close',
};

const {layout, section, component} = semanticSpacing;
const DOCK_HEIGHT = 64;

type Props = Suggested & {ref: Ref<UpsaleHandle>; facts: CartFacts; orderVerify: () => void};

/** "Anything else?" before the checkout, which goes on however the customer closes it. */
export function CheckoutUpsaleScreen({ref, products = [], vendor, facts, orderVerify}: Props) {
  const text = useText();
  const {colors} = useDesignSystem();
  const {numOfCols} = useUpSaleOPsettings();
  const screen = useScreenSize();
  const bottomSpace = Math.max(useSafeAreaInsets().bottom, component.xs);
  const isFocused = useIsFocused();
  const {onProductPress, handleAddToCart, itemsAddedCount} = useProductActions(vendor);
  const [isOpen, setOpen] = useState(false);
  const wasShown = useRef(false);
  /** Set between the customer's closing and the sheet's leaving. */
  const method = useRef<CloseMethod>(undefined);

  function open() {
    setOpen(true);
    if (!wasShown.current) {
      wasShown.current = true;
      AnalyticService.recordEvent('upsell_sheet_shown', null, {
        eligible_items_count: products.length,
        product_ids: products.map(({id}) => id),
        vendor_id: vendor?.id,
      });
    }
  }
  function close(how: CloseMethod) {
    method.current ??= how;
    setOpen(false);
  }
  function goOn() {
    if (method.current) {
      AnalyticService.recordEvent('upsell_sheet_dismissed', null, {
        method: method.current,
        items_added_count: itemsAddedCount.current,
      });
      method.current = undefined;
      orderVerify();
    }
  }
  useImperativeHandle(ref, () => ({open, close: () => close('close')}));

  const title = text('anything_else', 'Anything else?');
  const width = Math.floor(
    (screen.width - 2 * layout.xs - section['2xs'] * (numOfCols - 1)) / numOfCols,
  );
  return (
    <Sheet
      // It steps aside for any page, which it would cover, and returns after it.
      isOpen={isOpen && isFocused}
      onClose={cause => cause !== 'page' && close(METHODS[cause])}
      onClosed={goOn}
      label={title}
      height={screen.height * 0.9}
      handle="none"
      scrolls={false}
      cornerRadius={38}
      backgroundColor={colors['surface/base']}
      header={<SheetBar title={title} onBack={() => close('close')} />}>
      {products.length === 0 ? (
        <View style={styles.waiting}>
          <Spinner size={24} color={colors['surface/brand-base']} />
        </View>
      ) : (
        <SheetScroll
          contentContainerStyle={[
            styles.grid,
            {paddingBottom: layout.l + bottomSpace + component.m + DOCK_HEIGHT},
          ]}>
          {products.map(product => (
            <FoodProductCard
              key={product.id}
              product={product}
              type={numOfCols === 3 ? 'verticalS' : 'vertical'}
              onAdd={() => void handleAddToCart(product)}
              onPress={() => onProductPress(product)}
              style={{width}}
            />
          ))}
        </SheetScroll>
      )}
      <CheckoutUpsaleBasketDock
        facts={facts}
        bottomSpace={bottomSpace}
        orderVerify={() => close('cta')}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: section['2xs'],
    rowGap: section.s,
    paddingHorizontal: layout.xs,
  },
  waiting: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
