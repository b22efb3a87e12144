import {StyleSheet} from 'react-native';

import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Id} from '@/records/shape';
import {IconRow} from '@/screens/location/IconRow';
import {normalize} from '@/utils/sizing';

import {type AddressForm, isEntranceMarked, itemsOf, markOption, sayOther} from './addressForm';
import {FormField} from './FormField';
import {ItemQuestion} from './ItemQuestion';

type Props = {
  form: AddressForm;
  onChange: (change: (form: AddressForm) => AddressForm) => void;
  onEntrance: () => void;
};

/** What the country's riders want to know about this type of address. */
export function AddressItems({form, onChange, onEntrance}: Props) {
  const text = useText();
  const change = (fields: Partial<AddressForm>) => onChange(last => ({...last, ...fields}));
  const mark = (item_id: Id) => (option_id?: Id) =>
    onChange(last => markOption(last, item_id, option_id));

  return itemsOf(form).map(item => {
    if (item.item_type === 'map') {
      return (
        <IconRow
          key={item.item_id}
          icon="map-pin-line"
          iconColor={colors.primary}
          iconGround={colors.white}
          title={item.title}
          below={
            isEntranceMarked(form)
              ? text('entrance_marked', 'Marked on the map')
              : text('entrance_at_address', 'At the address itself')
          }
          onPress={onEntrance}
          style={styles.entrance}
        />
      );
    }
    const marked = item.options.find(({selected}) => selected);
    return (
      <ItemQuestion key={item.item_id} item={item} onMark={mark(item.item_id)}>
        {item.item_type === 'contact' && marked && (
          <FormField
            label={text('contact_name', 'Name of the contact')}
            value={form.name}
            onChangeText={name => change({name})}
            autoComplete="name"
          />
        )}
        {item.item_type === 'options' && marked?.is_others && (
          <FormField
            label={text('other_wish', 'Tell us more')}
            value={marked.other_text ?? ''}
            onChangeText={other_text => onChange(last => sayOther(last, item.item_id, other_text))}
          />
        )}
      </ItemQuestion>
    );
  });
}

const styles = StyleSheet.create({
  entrance: {borderRadius: normalize(18), backgroundColor: colors.background},
});
