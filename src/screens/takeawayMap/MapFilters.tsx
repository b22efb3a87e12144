import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {FilterChip} from '@/components/chips/FilterChip';
import {List} from '@/components/List';
import {WHITE} from '@/constants/palette';
import type {MapFilter} from '@/records/routes/nearby';
import {wp} from '@/utils/sizing';

type Props = {filters: MapFilter[]; selectedIds: number[]; onPress: (chip: MapFilter) => void};

export function MapFilters({filters, selectedIds, onPress}: Props) {
  const {top} = useSafeAreaInsets();
  return (
    <View style={[styles.row, {top: top + wp(56)}]}>
      <List
        horizontal
        data={filters}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => {
          const isSelected = selectedIds.includes(item.id);
          return (
            <FilterChip
              label={item.label}
              prefixIconUri={item.prefixIconEnabled ? item.icon : undefined}
              isSelected={isSelected}
              onPress={() => onPress(item)}
              style={!isSelected && styles.chip}
            />
          );
        }}
        gap={wp(8)}
        contentContainerStyle={styles.chips}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {position: 'absolute', width: '100%'},
  chips: {paddingHorizontal: wp(16), paddingVertical: wp(6)},
  chip: {backgroundColor: WHITE, boxShadow: '0 1px 4px rgba(41, 48, 65, 0.2)'},
});
