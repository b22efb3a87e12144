import {View} from 'react-native';

import {Page} from '@/components/Page';
import {PageList} from '@/components/PageBody';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';
import {hp} from '@/utils/sizing';

import {roomKey} from './useRoomChoices';
import {RoomsHeading, useRoomRows} from './useRoomRows';

/** The rooms on a page of their own, where the operator has them apart from the hotel's page. */
export default function HotelRoomsScreen() {
  const text = useText();
  const hotel = useAppSelector(selectHotelBooking).selected_item;
  const {groups, isLoading, retry, renderRoom, sheet} = useRoomRows();
  return (
    <Page title={text('choose_room', 'Choose room')} subtitle={hotel?.name}>
      <PageList
        data={groups}
        keyExtractor={roomKey}
        renderItem={({item}) => renderRoom(item)}
        recycle={false}
        estimatedItemSize={hp(620)}
        ListHeaderComponent={
          <View>
            <RoomsHeading isLoading={isLoading} count={groups.length} onRetry={retry} />
          </View>
        }
      />
      {sheet}
    </Page>
  );
}
