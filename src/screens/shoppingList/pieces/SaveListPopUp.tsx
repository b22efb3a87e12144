import {ButtonPrimary, Input, semanticSpacing} from '@brevant/design-system';
import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import type {ListNaming} from '@/records/shoppingList';
import {useAppSelector} from '@/store/hooks';
import {selectIsSubmitting} from '@/store/shoppingList/selectors';

import {useBottomRoom} from './frame';
import {ListSheet, type SheetHandle} from './ListSheet';

const LONGEST_NAME = 50;
const LONGEST_DESCRIPTION = 150;

type Props = {
  ref: Ref<SheetHandle>;
  /** The list that gets a new name. */
  list?: ListNaming;
  onSave: (naming: ListNaming) => unknown;
};

/** Asks for a list's name and description. Its owner closes it. */
export function SaveListPopUp({ref, list, onSave}: Props) {
  const text = useText();
  const [isOpen, setOpen] = useState(false);
  /** Of a save that may have failed: the customer need not type it again. */
  const [tried, setTried] = useState<ListNaming>();
  useImperativeHandle(ref, () => ({open: () => setOpen(true), close: () => setOpen(false)}));

  function save(naming: ListNaming) {
    setTried(naming);
    onSave(naming);
  }

  return (
    <ListSheet
      isOpen={isOpen}
      onClose={() => setOpen(false)}
      title={
        list ? text('edit_name', 'Edit name') : text('save_shopping_list', 'Save shopping list')
      }>
      <NamingForm initial={tried ?? list} onSave={save} />
    </ListSheet>
  );
}

function NamingForm({initial, onSave}: {initial?: ListNaming; onSave: Props['onSave']}) {
  const text = useText();
  const paddingBottom = useBottomRoom();
  const isSubmitting = useAppSelector(selectIsSubmitting);
  const [name, setName] = useState(initial?.name ?? '');
  const [description, setDescription] = useState(initial?.description ?? '');
  const isNamed = name.trim() !== '';

  function save() {
    if (isNamed) {
      onSave({name: name.trim(), description: description.trim()});
    }
  }

  const field = {arabic: isRTL(), returnKeyType: 'done', onSubmitEditing: save} as const;
  return (
    <View style={[styles.form, {paddingBottom}]}>
      <Input
        {...field}
        label={text('lists_name', 'List name')}
        maxLength={LONGEST_NAME}
        value={name}
        onChangeText={setName}
      />
      <Input
        {...field}
        label={text('lists_description', 'Description (optional)')}
        maxLength={LONGEST_DESCRIPTION}
        value={description}
        onChangeText={setDescription}
      />
      <ButtonPrimary
        fullWidth
        arabic={isRTL()}
        label={text('lists_save', 'Save')}
        disabled={!isNamed}
        loading={isSubmitting}
        onPress={save}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: {paddingHorizontal: semanticSpacing.layout.m},
  button: {marginTop: semanticSpacing.section.m},
});
