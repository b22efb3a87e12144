import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {RowBoundary} from '@/components/RowBoundary';
import {HasUsualLook, useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {CartProduct} from '@/records/cart';

import {CartFooter} from './CartFooter';
import {ClearCartButton} from './ClearCartButton';
import {EmptyCart} from './EmptyCart';
import {useVerifyCheckout} from './gate/useVerifyCheckout';
import {CartLines} from './lines/CartLines';
import {UnavailableNotice} from './lines/UnavailableNotice';
import {useAvailability} from './lines/useAvailability';
import {PriceChangedSheet, type PriceChangedSheetHandle} from './priceChange/PriceChangedSheet';
import {SimilarSheet} from './unavailable/SimilarSheet';
import {CartLevelProductSuggestion} from './upsell/CartLevelProductSuggestion';
import {CheckoutUpsaleScreen, type UpsaleHandle} from './upsell/CheckoutUpsaleScreen';
import {useCartSuggestions} from './upsell/useCartSuggestions';
import {useCartFacts} from './useCartFacts';
import {useShownCart} from './useShownCart';

/** The legacy cart, or the basket that it was given to show: see `docs/carts.md`. */
export default function Cart() {
  const text = useText();
  const {theme} = useVerticalTheme();
  const isFocused = useIsFocused();
  const isTab = useNavigation().getState()?.type === 'tab';
  const lines = useShownCart(isFocused);
  const facts = useCartFacts(lines);
  const availability = useAvailability(lines, isFocused);
  const suggested = useCartSuggestions(lines);
  const upsell = useRef<UpsaleHandle>(null);
  const prices = useRef<PriceChangedSheetHandle>(null);
  const {handleOnBeforeVerify, orderVerify, priceChanges, acceptPriceChange} = useVerifyCheckout(
    upsell,
    prices,
    suggested.products,
  );
  const [toReplace, setToReplace] = useState<CartProduct>();
  const hasLines = lines.length > 0;

  return (
    <HasUsualLook value={!hasLines}>
      <View style={[styles.page, hasLines && {backgroundColor: theme.container}]}>
        <TopNavbarV3
          left={!isTab && 'go_back'}
          title={text('Basket_cart_title', 'Basket')}
          subtitle={facts.vendorName}
          right={hasLines && <ClearCartButton />}
        />
        {hasLines ? (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              {availability.hasUnavailable && (
                <UnavailableNotice onRemove={availability.handleRemoveUnavailable} />
              )}
              <CartLines
                lines={lines}
                getUnavailableText={availability.getUnavailableText}
                onSimilar={setToReplace}
              />
              <RowBoundary>
                <CartLevelProductSuggestion {...suggested} />
              </RowBoundary>
            </ScrollView>
            <CartFooter
              facts={facts}
              canCheckOut={!availability.hasUnavailable}
              onCheckout={handleOnBeforeVerify}
            />
          </>
        ) : (
          <EmptyCart />
        )}
        <SimilarSheet product={toReplace} onClose={() => setToReplace(undefined)} />
        <PriceChangedSheet ref={prices} products={priceChanges} onConfirm={acceptPriceChange} />
        <CheckoutUpsaleScreen ref={upsell} {...suggested} facts={facts} orderVerify={orderVerify} />
      </View>
    </HasUsualLook>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.white},
  content: {paddingTop: 4, paddingBottom: 24},
});
