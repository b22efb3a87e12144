import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {SectionCard} from '@/components/SectionCard';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {today} from '@/i18n/days';
import {useAppSelector} from '@/store/hooks';
import {type HotelSearchEntry, selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';
import {wp} from '@/utils/sizing';

import {HotelRecentSearchItem} from './HotelRecentSearchItem';
import {isValidYmd} from './stayDays';
import {useStartSearch} from './useStartSearch';

const SHOWN = 3;

/** Searches run lately; a tap runs one again. */
export function HotelRecentSearchList() {
  const text = useText();
  const {searchAgain} = useStartSearch();
  const [isOpen, setOpen] = useState(false);
  const entries = useAppSelector(selectHotelBooking).hotelSearchHistory.filter(
    ({checkInDate, checkOutDate}) =>
      isValidYmd(checkInDate) && isValidYmd(checkOutDate) && checkInDate >= today(),
  );
  if (entries.length === 0) {
    return null;
  }
  const title = text('recent_searches', 'Recent Searches');
  const run = (entry: HotelSearchEntry) => {
    haptic('impactLight');
    setOpen(false);
    searchAgain(entry);
  };
  const rows = (shown: HotelSearchEntry[]) => (
    <View style={styles.rows}>
      {shown.map(entry => (
        <HotelRecentSearchItem key={entry.suggestion.title} item={entry} handleOnPress={run} />
      ))}
    </View>
  );
  return (
    <>
      <SectionCard
        title={title}
        titleAlign="left"
        titleContainerStyle={styles.title}
        showMore={entries.length > SHOWN}
        onSeeAllClicked={() => {
          haptic('impactLight');
          setOpen(true);
        }}
        style={styles.card}>
        {rows(entries.slice(0, SHOWN))}
      </SectionCard>
      <Sheet isOpen={isOpen} title={title} onClose={() => setOpen(false)}>
        <SheetBody>{rows(entries)}</SheetBody>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  card: {marginBottom: 0},
  title: {paddingHorizontal: 0},
  rows: {gap: wp(20)},
});
