import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {useVerticalTheme} from '@/components/theme';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import type {CartProduct} from '@/records/cart';
import type {Option} from '@/records/productDetails';
import {useAppSelector} from '@/store/hooks';

/** Removals are not listed. */
export const hasExtras = (line: CartProduct) =>
  line.adonsList.length > 0 ||
  line.optionList.some(({options}) => options.length > 0) ||
  Boolean(line.product_message);

function optionText({english_name, price, quantity}: Option, currency?: string) {
  const units = quantity || 1;
  return [
    english_name,
    units > 1 && `x ${units}`,
    price > 0 && `( ${formatCurrency(price * units, currency, {cents: true})} )`,
  ]
    .filter(Boolean)
    .join(' ');
}

/** What was chosen with a line. */
export function ExpandedItems({isExpanded, RowItem}: {isExpanded: boolean; RowItem: CartProduct}) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const {currency, selectedCurrency = currency} = useAppSelector(state => state.splash.splashData);
  if (!isExpanded || !hasExtras(RowItem)) {
    return null;
  }
  const {adonsList, optionList, product_message} = RowItem;
  const group = (heading: string, entries: string[], key?: number): ReactNode =>
    entries.length > 0 && (
      <View key={key}>
        <CustomText type="P3_BOLD" color={theme.text.primary}>
          {heading}
        </CustomText>
        {entries.map((entry, index) => (
          <CustomText key={index} type="P3" color={theme.text.secondary}>
            {entry}
          </CustomText>
        ))}
      </View>
    );
  return (
    <View style={[styles.panel, {backgroundColor: theme.card}]}>
      {group(
        text('Addons_Items'),
        adonsList.map(
          addon =>
            `${addon.name_english || addon.name} (${formatCurrency(addon.price, currency, {cents: true})})`,
        ),
      )}
      {optionList.map(({english_name, free_selection, options}, index) =>
        group(
          `${english_name}:${free_selection ? ` ${free_selection} ${text('free_selection')}` : ''}`,
          options.map(option => optionText(option, selectedCurrency)),
          index,
        ),
      )}
      {product_message ? (
        <View style={styles.notice}>
          <Icon name="information" size={16} color={theme.text.secondary} />
          <CustomText type="P3" color={theme.text.secondary} line={10} style={styles.message}>
            {product_message}
          </CustomText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {gap: 8, padding: 12, borderRadius: 12},
  notice: {flexDirection: 'row', gap: 6},
  message: {flex: 1},
});
