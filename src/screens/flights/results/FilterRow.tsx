import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {StyleSheet, View} from 'react-native';

import {ChipRow} from '@/components/chips/ChipRow';
import {FilterChip} from '@/components/chips/FilterChip';
import {glyphNamed} from '@/components/glyphs';
import {BAR_END} from '@/components/headers/barPlace';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {HospitalityParams} from '@/navigation/verticalParams';
import type {FlightFilter} from '@/records/flight';
import {
  resetAllFilters,
  selectFlightsState,
  setFilter,
  setSortBy,
} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {isSingle, type Selection} from './filterSelection';
import {recordResults} from './recordResults';
import {SORTING, workingFilters} from './shownFlights';
import {DEFAULT_SORT} from './useFlightResults';

/** What narrows the offers and orders them, as the back end names it. */
export function FilterRow() {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<StackNavigationProp<HospitalityParams>>();
  const {filterOptions, activeFilters, sortBy, sortOrder} = useAppSelector(selectFlightsState);
  const filters = workingFilters(filterOptions);

  const getActiveFilter = (key: string) => activeFilters.find(filter => key in filter)?.[key] ?? [];

  const applySort = (value: string) => {
    recordResults('flights_results_sorted', {sort_by: value, sort_direction: sortOrder});
    dispatch(setSortBy(value));
  };
  const applyFilter = (type: string, values: string[]) => {
    if (values.length === 0) {
      recordResults('flights_filter_cleared', {filter_type: type});
    } else {
      recordResults('flights_filter_applied', {filter_type: type, filter_value: values.join(',')});
    }
    dispatch(setFilter({type, values}));
  };

  const handleFilterPress = ({key, config}: FlightFilter) => {
    haptic('impactLight');
    recordResults('flights_search_results_filter_clicked', {
      component: 'filter_button',
      filter_key: key,
    });
    const active = getActiveFilter(key);
    navigation.navigate('GenericFilter', {
      filterKey: key,
      filterConfig: config,
      currentSelection: key === SORTING ? sortBy : isSingle(config) ? (active[0] ?? null) : active,
      onApply: (selection: Selection) => {
        const values = [selection ?? []].flat();
        if (key !== SORTING) {
          applyFilter(key, values);
        } else if (values[0]) {
          applySort(values[0]);
        }
      },
    });
  };

  const handleResetFilters = () => {
    haptic('impactLight');
    recordResults('flights_search_results_reset_filters', {component: 'reset_button'});
    dispatch(resetAllFilters());
  };

  return (
    <View style={styles.row}>
      <ChipRow>
        {activeFilters.length > 0 && (
          <FilterChip
            label={text('flights_reset', 'Reset')}
            prefixIcon="close"
            onPress={handleResetFilters}
          />
        )}
        {filters.map(filter => (
          <FilterChip
            key={filter.key}
            label={filter.label}
            accessibilityLabel={filter.label ?? filter.config.label}
            prefixIcon={filter.icon && glyphNamed(filter.icon) ? filter.icon : undefined}
            isSelected={
              filter.key === SORTING
                ? sortBy !== DEFAULT_SORT
                : getActiveFilter(filter.key).length > 0
            }
            onPress={() => handleFilterPress(filter)}
          />
        ))}
      </ChipRow>
    </View>
  );
}

const styles = StyleSheet.create({row: {paddingBottom: BAR_END}});
