import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useSnackbar} from '@/components/feedback';
import {SearchInput} from '@/components/form/SearchInput';
import {Icon} from '@/components/Icon';
import {LoadFailure} from '@/components/LoadStates';
import {OptionRow} from '@/components/OptionRow';
import {Sheet} from '@/components/Sheet';
import {SheetList} from '@/components/sheet/SheetList';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {Destination} from '@/records/hotel';
import {useAppSelector} from '@/store/hooks';
import {isChosen, selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';
import {hp, wp} from '@/utils/sizing';

import {DestinationBones, DestinationRow} from './DestinationRow';
import {useCurrentCity} from './useCurrentCity';
import {useSuggestions} from './useSuggestions';

type Props = {isOpen: boolean; onChoose: (found: Destination) => void; onClose: () => void};

/** Suggests destinations for what is typed; before that, those searched lately and the usual ones. */
export function DestinationSheet({isOpen, onChoose, onClose}: Props) {
  const text = useText();
  const {hotelSearchHistory, recentSearches, autoSuggestions} = useAppSelector(selectHotelBooking);
  const city = useCurrentCity();
  const {openSnackbar} = useSnackbar();
  const {typed, wanted, setTyped, status, reply = [], failure, retry} = useSuggestions();

  const searched = hotelSearchHistory.map(({suggestion}) => suggestion).filter(isChosen);
  const known = [...searched, ...recentSearches, ...autoSuggestions].filter(
    ({title}, index, all) => all.findIndex(one => one.title === title) === index,
  );
  const rows = wanted ? reply : known;
  /** Changes with each choice and each closing: the town may be found long after. */
  const visit = useRef(0);
  const leave = () => {
    visit.current += 1;
    setTyped('');
  };
  const choose = (found: Destination) => {
    haptic('impactLight');
    leave();
    onChoose(found);
  };
  const chooseCity = async () => {
    const asked = visit.current;
    const found = await city.find();
    if (asked !== visit.current) {
      return;
    }
    if (found) {
      choose(found);
    } else if (found === null) {
      openSnackbar({
        variant: 'error',
        position: 'top',
        message: text('ride_no_position', 'We could not find where you are.'),
      });
    }
  };

  return (
    <Sheet
      isOpen={isOpen}
      title={text('hotel_where_to', 'Where to?')}
      height={hp(720)}
      onClose={() => {
        leave();
        onClose();
      }}
      header={
        <View style={styles.search}>
          <SearchInput
            autoCorrect={false}
            canClear
            placeholder={text('hotel_search_hint', 'City, area or landmark')}
            value={typed}
            onChangeText={setTyped}
          />
        </View>
      }>
      {wanted && status === 'failed' ? (
        <LoadFailure message={failure} onRetry={retry} />
      ) : (
        <SheetList
          data={rows}
          keyExtractor={({title, place_id}, index) => String(place_id ?? `${title} ${index}`)}
          estimatedItemSize={hp(64)}
          renderItem={({item}) => <DestinationRow item={item} typed={wanted} onPress={choose} />}
          ListHeaderComponent={
            wanted ? null : (
              <OptionRow
                isAction
                icon="navigation-line"
                iconColor={colors.primary}
                title={text('current_location', 'Current location')}
                subtitle={
                  city.isLocating ? text('hotel_locating', 'Finding your town…') : undefined
                }
                onPress={() => void chooseCity()}
                style={styles.here}
              />
            )
          }
          ListEmptyComponent={
            wanted && status === 'loading' ? (
              <DestinationBones />
            ) : wanted ? (
              <View style={styles.nothing}>
                <Icon name="search-line" size={wp(32)} color={colors.TextUnselected} />
                <CustomText type="P2_MEDIUM" textAlign="center" color={colors.TextUnselected}>
                  {text('hotel_no_destination', 'No place has this name. Try another spelling.')}
                </CustomText>
              </View>
            ) : null
          }
          contentContainerStyle={styles.list}
        />
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  search: {paddingHorizontal: wp(16), paddingBottom: hp(12)},
  list: {paddingHorizontal: wp(16), paddingBottom: hp(24)},
  // As tall as a destination's row.
  here: {minHeight: hp(64)},
  nothing: {alignItems: 'center', gap: hp(12), padding: wp(32)},
});
