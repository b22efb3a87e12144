import {StyleSheet} from 'react-native';

import {FilterChip} from '@/components/chips/FilterChip';
import {List} from '@/components/List';
import type {MapFilter} from '@/records/routes/nearby';
import type {Id} from '@/records/shape';
import {wp} from '@/utils/sizing';

type Props = {filters: MapFilter[]; selectedIds: Id[]; onPress: (chip: MapFilter) => void};

export const MapFilters = ({filters, selectedIds, onPress}: Props) => (
  <List
    horizontal
    data={filters}
    keyExtractor={({id}) => String(id)}
    renderItem={({item}) => (
      <FilterChip
        isFloating
        label={item.label}
        prefixIconUri={item.prefixIconEnabled ? item.icon : undefined}
        isSelected={selectedIds.includes(item.id)}
        onPress={() => onPress(item)}
      />
    )}
    gap={wp(8)}
    contentContainerStyle={styles.chips}
  />
);

const styles = StyleSheet.create({
  chips: {paddingHorizontal: wp(16), paddingTop: wp(4), paddingBottom: wp(16)},
});
