import {semanticSpacing} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {ChipPill} from '@/components/chips/ChipPill';
import {List} from '@/components/List';

const {layout} = semanticSpacing;

type Props<Id> = {
  chips: readonly {id: Id; label: string; logo?: string}[];
  chosen: Id;
  onChoose: (id: Id) => void;
};

/** Chips side by side, of which one narrows the list below. */
export function ChipRow<Id extends string | number | undefined>(props: Props<Id>) {
  return (
    <View>
      <List
        horizontal
        data={props.chips}
        gap={layout.xs}
        estimatedItemSize={100}
        keyExtractor={({id}) => String(id)}
        contentContainerStyle={styles.row}
        renderItem={({item: {id, label, logo}}) => (
          <ChipPill
            label={label}
            vendorLogo={logo}
            selected={id === props.chosen}
            onPress={() => props.onChoose(id)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({row: {paddingHorizontal: layout.s, paddingVertical: layout.xs}});
