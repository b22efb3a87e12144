import {useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {PrimaryButton} from '@/components/buttons/PrimaryButton';
import {FilledInput} from '@/components/form/FilledInput';
import {Form} from '@/components/form/Form';
import {Sheet} from '@/components/Sheet';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import {
  applyPriceFilter,
  Bound,
  cleanPriceText,
  getPriceRangeFromFilters,
  hasFilter,
  parsePrice,
} from './filterEntries';
import type {FilterSheetProps} from './filterSheetProps';

type FieldProps = {name: string; value: string; onChange: (value: string) => void};

const PriceField = ({name, value, onChange}: FieldProps) => (
  <FilledInput
    accessibilityLabel={name}
    placeholder={name}
    keyboardType="decimal-pad"
    returnKeyType="done"
    value={value}
    onChangeText={typed => onChange(cleanPriceText(typed))}
    style={styles.field}
  />
);

function PriceForm({filter, selectedFilterBy, onApply, onClose}: FilterSheetProps) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const {minPrice, maxPrice} = getPriceRangeFromFilters(selectedFilterBy, filter.id);
  const [minText, setMinText] = useState(String(minPrice ?? ''));
  const [maxText, setMaxText] = useState(String(maxPrice ?? ''));
  const isEmpty = minText === '' && maxText === '';

  function nameOf(bound: Bound) {
    const option = filter.items.find(({id}) => id === bound);
    return option?.text || option?.name;
  }

  function apply() {
    if (isEmpty) {
      return;
    }
    const [least, most] = [parsePrice(minText), parsePrice(maxText)];
    if (least !== null || most !== null || hasFilter(selectedFilterBy, filter.id)) {
      onApply(applyPriceFilter(selectedFilterBy, filter.id, least, most));
    }
    onClose();
  }

  return (
    <Form onSubmit={apply}>
      <View style={[styles.form, {paddingBottom: Math.max(bottom, wp(16))}]}>
        <View style={styles.fields}>
          <PriceField
            name={nameOf(Bound.MIN) || text('marketplace_min_price', 'Min price')}
            value={minText}
            onChange={setMinText}
          />
          <PriceField
            name={nameOf(Bound.MAX) || text('marketplace_max_price', 'Max price')}
            value={maxText}
            onChange={setMaxText}
          />
        </View>
        <PrimaryButton
          label={text('apply_for_filter', 'Apply') || 'Apply'}
          disabled={isEmpty}
          onPress={apply}
          style={styles.apply}
        />
      </View>
    </Form>
  );
}

/** The least and the most that a product may cost. */
export function MarketplacePriceFilterModal(props: FilterSheetProps) {
  const text = useText();
  const title = props.filter.label || text('marketplace_price', 'Price');

  function close() {
    Keyboard.dismiss();
    props.onClose();
  }

  return (
    <Sheet isOpen onClose={close} title={title}>
      <PriceForm {...props} onClose={close} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  form: {alignSelf: 'center', gap: wp(24), width: '90%'},
  fields: {flexDirection: 'row', gap: wp(12)},
  field: {flex: 1},
  apply: {borderRadius: wp(28)},
});
