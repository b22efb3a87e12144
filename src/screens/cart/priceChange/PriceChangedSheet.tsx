import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {PageFooter} from '@/components/PageFooter';
import {Picture} from '@/components/Picture';
import {Sheet} from '@/components/Sheet';
import {SheetScroll} from '@/components/sheet/SheetScroll';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {ShownPriceChange} from '@/store/orderPlacing/priceChanges';
import {productImageValidation} from '@/utils/pictures';
import {normalize, wp} from '@/utils/sizing';

const ROW_HEIGHT = wp(84);
const ROWS_WITHOUT_SCROLLING = 4;

export type PriceChangedSheetHandle = {open: () => void; close: () => void};

type Props = {
  ref?: Ref<PriceChangedSheetHandle>;
  products?: ShownPriceChange[];
  /** Only the button calls it. */
  onConfirm: () => void;
};

function ChangeRow({change}: {change: ShownPriceChange}) {
  const {currency} = useCurrencyFormatter();
  return (
    <View style={styles.row}>
      <Picture
        source={productImageValidation(change.image)}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <CustomText type="P2_BOLD" line={1} color={colors.TextSelected}>
          {change.productName}
        </CustomText>
        <CustomText type="P3" line={1} color={colors.TextUnselected}>
          {change.vendorName}
        </CustomText>
        <View style={styles.prices}>
          {/* Both with the line's choices: `newPrice` is without, and a rise could read as a fall. */}
          <CustomText type="P2_BOLD" color={colors.TextSelected}>
            {currency(change.oldPrice + change.difference, {cents: true})}
          </CustomText>
          <CustomText type="P3" del color={colors.TextUnselected}>
            {currency(change.oldPrice, {cents: true})}
          </CustomText>
        </View>
      </View>
    </View>
  );
}

/** Asks the customer to accept the prices that have changed since the baskets were filled. */
export function PriceChangedSheet({ref, products = [], onConfirm}: Props) {
  const text = useText();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({open: () => setOpen(true), close}));

  const footer = (
    <PageFooter isFlat>
      <ButtonV2
        size="medium"
        onPress={() => {
          close();
          onConfirm();
        }}>
        {text('got_it', 'Got it')}
      </ButtonV2>
    </PageFooter>
  );
  return (
    <Sheet
      isOpen={isOpen}
      asks
      onClose={close}
      title={text('price_changed_title', 'Prices Changed')}
      subtitle={text('price_changed_subtitle', 'The price of some items has been updated')}
      footer={footer}
      scrolls={false}>
      <SheetScroll scrollEnabled={products.length > ROWS_WITHOUT_SCROLLING} style={styles.list}>
        {products.map((change, index) => (
          <ChangeRow key={`${change.productId} ${index}`} change={change} />
        ))}
      </SheetScroll>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  // Half a row more shows that there is something to scroll to.
  list: {maxHeight: ROW_HEIGHT * (ROWS_WITHOUT_SCROLLING + 0.5)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    height: ROW_HEIGHT,
    paddingHorizontal: wp(20),
  },
  picture: {
    width: wp(68),
    height: wp(68),
    borderRadius: normalize(14),
    backgroundColor: colors.background,
  },
  texts: {flex: 1},
  prices: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
});
