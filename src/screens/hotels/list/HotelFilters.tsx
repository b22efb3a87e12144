import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ChipRow} from '@/components/chips/ChipRow';
import {FilterChip} from '@/components/chips/FilterChip';
import {BAR_END} from '@/components/headers/barPlace';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectHotelBooking, setOffersValue} from '@/store/hotelBooking/hotelBookingSlice';

import {FilterSheet} from './FilterSheet';
import {type FilterType, filterData, isFiltered} from './hotelFilterData';

/** What narrows the results and orders them. A choice only changes the store; the list follows it. */
export function HotelFilters() {
  const text = useText();
  const dispatch = useAppDispatch();
  const booking = useAppSelector(selectHotelBooking);
  const [current, setCurrent] = useState<Exclude<FilterType, 'offers'>>();

  const handleSelectFilter = (type: FilterType) => {
    haptic('impactLight');
    if (type === 'offers') {
      dispatch(setOffersValue(!booking.selectedOffers));
    } else if (type === 'sort' && booking.sortList.length === 0) {
      return;
    } else {
      setCurrent(type);
    }
    AnalyticService.recordEvent('Clicked on Filters', null, {
      'Screen Name': 'Hotel List',
      'Filter type': type,
    });
  };

  return (
    <View style={styles.row}>
      <ChipRow>
        {filterData
          .filter(({type}) => type !== 'offers' || booking.haveOffers || booking.selectedOffers)
          .map(({type, name, icon}) => (
            <FilterChip
              key={type}
              label={text(name, name)}
              prefixIcon={icon}
              isSelected={isFiltered(booking, type)}
              onPress={() => handleSelectFilter(type)}
            />
          ))}
      </ChipRow>
      {current && (
        <FilterSheet key={current} type={current} onClose={() => setCurrent(undefined)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({row: {paddingBottom: BAR_END}});
