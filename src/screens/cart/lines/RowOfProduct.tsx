import {ChevronDown, ChevronUp} from '@brevant/design-system';
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme';
import {colors, PRIMARY} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {CartProduct} from '@/records/cart';
import {SimilarButton} from '@/screens/cart/unavailable/SimilarButton';
import {CustomizeSticker} from '@/screens/product/shared/CustomizeSticker';
import {LineCounter} from '@/shop/cart/LineCounter';
import {filterTags} from '@/shop/productCard/filterTags';
import {InfoTagV2} from '@/shop/tags/InfoTagV2';
import {cents} from '@/utils/price/cents';
import {lineTotal} from '@/utils/price/line';
import {wp} from '@/utils/sizing';

import {ExpandedItems, hasExtras} from './ExpandedItems';
import {LinePicture} from './LinePicture';
import {SwipeToRemove} from './SwipeToRemove';
import type {CallDetails} from './useLineEditing';
import {useLineQuantity} from './useLineQuantity';

type Props = {
  RowItem: CartProduct;
  RowIndex: number;
  /** The cart holds lines of several vendors, so each names its own. */
  isMulti: boolean;
  isLast: boolean;
  /** Why the line cannot be sold. */
  unavailableText?: string;
  callDetails: CallDetails;
  onSimilar: () => void;
};

export function RowOfProduct({
  RowItem: line,
  RowIndex,
  isMulti,
  isLast,
  unavailableText,
  callDetails,
  onSimilar,
}: Props) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const controls = useLineQuantity(line, RowIndex);
  const [isExpanded, setExpanded] = useState(false);
  const Chevron = isExpanded ? ChevronUp : ChevronDown;
  const note = {type: 'P3', color: theme.text.secondary, line: 2} as const;
  return (
    <SwipeToRemove onRemove={controls.handleRemoveFromCart}>
      {isPulled => (
        <View
          style={[
            styles.line,
            {backgroundColor: theme.container, borderColor: theme.blur_light},
            !isLast && styles.ruled,
          ]}>
          <View style={styles.row}>
            <Pressable
              accessibilityRole="button"
              accessibilityHint={text('edit', 'Edit')}
              disabled={isPulled}
              onPress={() => callDetails(line)}
              style={[styles.row, styles.filling, Boolean(unavailableText) && styles.dimmed]}>
              <LinePicture line={line} />
              <View style={[styles.filling, styles.texts]}>
                <CustomText type="P2_BOLD" color={theme.text.primary} line={2}>
                  {line.name}
                </CustomText>
                {isMulti && <CustomText {...note}>{line.vendor_name}</CustomText>}
                {line.comments ? <CustomText {...note}>{line.comments}</CustomText> : null}
                <LinePrice line={line} />
                <InfoTagV2 tagConfigs={filterTags(line.tags).badgeTags} multiline />
              </View>
            </Pressable>
            <LineCounter line={line} {...controls} />
          </View>
          {unavailableText ? (
            <View style={[styles.indented, styles.unavailable]}>
              <CustomText type="P3_BOLD" color={colors.danger} style={styles.filling}>
                {unavailableText}
              </CustomText>
              <SimilarButton name={line.name} onPress={onSimilar} />
            </View>
          ) : null}
          {hasExtras(line) && (
            <Pressable
              accessibilityRole="button"
              aria-expanded={isExpanded}
              hitSlop={8}
              onPress={() => setExpanded(!isExpanded)}
              style={[styles.indented, styles.expander]}>
              <CustomText type="P3_BOLD" color={PRIMARY}>
                {text('cart_your_choices', 'Your choices')}
              </CustomText>
              <Chevron size={14} color={PRIMARY} />
            </Pressable>
          )}
          <ExpandedItems isExpanded={isExpanded} RowItem={line} />
          {line.has_custom_sticker && (
            <CustomizeSticker
              title={line.custom_sticker?.display_name}
              subtitle={line.custom_sticker?.message}
              placeholder={
                line.custom_sticker ? undefined : text('cart_add_greeting', 'Add a greeting')
              }
              onPress={() => callDetails(line, {fromCustomSticker: true})}
            />
          )}
        </View>
      )}
    </SwipeToRemove>
  );
}

function LinePrice({line}: {line: CartProduct}) {
  const {currency} = useCurrencyFormatter();
  const {theme} = useVerticalTheme();
  const [charged, listed] = [lineTotal(line), lineTotal(line, 'listed')];
  const isPromoted = cents(charged) < cents(listed);
  return (
    <View style={styles.prices}>
      <CustomText
        type="P2_MEDIUM"
        color={isPromoted ? theme.text.loweredPrice : theme.text.primary}>
        {currency(charged, {cents: true})}
      </CustomText>
      {isPromoted && (
        <CustomText type="P3" color={theme.text.secondary} del>
          {currency(listed, {cents: true})}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {gap: 8, paddingVertical: 14, paddingHorizontal: wp(16)},
  ruled: {borderBottomWidth: 1},
  row: {flexDirection: 'row', gap: wp(12)},
  filling: {flex: 1},
  texts: {gap: 3},
  prices: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6},
  indented: {marginStart: wp(76)},
  unavailable: {flexDirection: 'row', alignItems: 'center', gap: 8},
  expander: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4},
  dimmed: {opacity: 0.45},
});
