import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {SearchInput} from '@/components/form/SearchInput';
import {BAR_SIDE} from '@/components/headers/barPlace';
import {useText} from '@/hooks/useText';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectHotelBooking, setSearchValue} from '@/store/hotelBooking/hotelBookingSlice';
import {hp} from '@/utils/sizing';

const TYPING_PAUSE_MS = 400;

/** Narrows the results to hotels of a name, once the customer pauses. */
export function HotelNameSearch() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {selectedSearch} = useAppSelector(selectHotelBooking);
  const [known, setKnown] = useState(selectedSearch);
  const [typed, setTyped] = useState(selectedSearch);
  if (known !== selectedSearch) {
    // A new search starts without words.
    setKnown(selectedSearch);
    setTyped(selectedSearch);
  }
  useEffect(() => {
    const timer = setTimeout(() => {
      const wanted = typed.trim();
      if (wanted !== selectedSearch.trim()) {
        setKnown(typed);
        dispatch(setSearchValue(typed));
      }
    }, TYPING_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [dispatch, typed, selectedSearch]);
  return (
    <View style={styles.field}>
      <SearchInput
        autoCorrect={false}
        canClear
        placeholder={text('hotel_name_hint', 'Name of a hotel')}
        value={typed}
        onChangeText={setTyped}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {paddingHorizontal: BAR_SIDE, paddingBottom: hp(10)},
});
