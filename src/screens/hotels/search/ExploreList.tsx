import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {List} from '@/components/List';
import {SectionCard} from '@/components/SectionCard';
import {Sheet} from '@/components/Sheet';
import {SheetList} from '@/components/sheet/SheetList';
import {haptic} from '@/device/haptics';
import type {Destination} from '@/records/hotel';
import type {HotelBookingState} from '@/store/hotelBooking/hotelBookingSlice';
import {SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {ExploreItem} from './ExploreItem';

type Section = HotelBookingState['recommendations'][number];

type Props = {item: Section; handleOnPress: (found: Destination) => void};

const keyOf = ({title, place_id}: Destination) => String(place_id ?? title);

/** One section of recommended destinations, and the sheet with all of them. */
export function ExploreList({item: {title, items}, handleOnPress}: Props) {
  const [isOpen, setOpen] = useState(false);
  return items.length === 0 ? null : (
    <>
      <SectionCard
        fullFlow
        showMore
        title={title}
        titleAlign="left"
        style={styles.card}
        onSeeAllClicked={() => {
          haptic('impactLight');
          setOpen(true);
        }}>
        <List
          horizontal
          data={items}
          keyExtractor={keyOf}
          gap={wp(8)}
          estimatedItemSize={wp(167)}
          renderItem={({item}) => <ExploreItem item={item} handleOnPress={handleOnPress} />}
          contentContainerStyle={styles.rail}
        />
      </SectionCard>
      <Sheet
        isOpen={isOpen}
        title={title}
        height={SCREEN_HEIGHT * 0.85}
        onClose={() => setOpen(false)}>
        <SheetList
          data={items}
          keyExtractor={keyOf}
          numColumns={2}
          gap={wp(16)}
          columnGap={wp(8)}
          renderItem={({item}) => (
            <ExploreItem
              isInGrid
              item={item}
              handleOnPress={found => {
                setOpen(false);
                handleOnPress(found);
              }}
            />
          )}
          contentContainerStyle={styles.grid}
        />
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  card: {borderRadius: wp(32), marginBottom: 0},
  rail: {paddingHorizontal: wp(12)},
  grid: {paddingHorizontal: wp(16), paddingBottom: wp(24)},
});
