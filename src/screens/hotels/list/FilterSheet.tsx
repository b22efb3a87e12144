import {useState} from 'react';
import {View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {ChoiceRow} from '@/components/ChoiceRow';
import {CustomText} from '@/components/CustomText';
import {Slider} from '@/components/form/Slider';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {Id} from '@/records/shape';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  furthestDistance,
  selectHotelBooking,
  setAmenitiesValue,
  setCategoriesValue,
  setDistanceValue,
  setSortValue,
} from '@/store/hotelBooking/hotelBookingSlice';

import {StarRatingComponent} from './HotelFacts';
import {categoryData, distanceData, filterData, type FilterType} from './hotelFilterData';

const toggle = <Value,>(list: Value[], value: Value) =>
  list.includes(value) ? list.filter(entry => entry !== value) : [...list, value];

/** An id may be 0. */
const hasValue = (value?: Id | null): value is Id => (value ?? '') !== '';

type Props = {type: Exclude<FilterType, 'offers'>; onClose: () => void};

/** One filter. The store hears of it only on "Apply". */
export function FilterSheet({type, onClose}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const booking = useAppSelector(selectHotelBooking);
  const furthest = furthestDistance(booking);
  const [sort, setSort] = useState(booking.selectedSort);
  const [amenities, setAmenities] = useState(booking.selectedAmenities);
  const [categories, setCategories] = useState(booking.selectedCategories);
  const [distance, setDistance] = useState(
    booking.isDistanceApplied ? Math.min(booking.selectedDistance, furthest) : furthest,
  );

  const filters = {
    sort: {
      event: 'Applied sort filter',
      properties: {'Filter type': 'sort', 'Sorted By': sort},
      apply: () => dispatch(setSortValue(sort)),
      clear: () => setSort(null),
      content: booking.sortList.map(({title, value}) => (
        <ChoiceRow
          key={title}
          title={hasValue(value) ? text(title, title) : title}
          isChosen={sort === (value ?? null)}
          onPress={() => setSort(value ?? null)}
        />
      )),
    },
    amenities: {
      event: 'Applied amenities filter',
      properties: {'Filter type': 'amenities', 'Search Name': amenities},
      apply: () => dispatch(setAmenitiesValue(amenities)),
      clear: () => setAmenities([]),
      content: booking.facilitiesList.map(({title, value}) =>
        hasValue(value) ? (
          <ChoiceRow
            key={value}
            isMultiple
            title={text(title, title)}
            isChosen={amenities.includes(value)}
            onPress={() => setAmenities(toggle(amenities, value))}
          />
        ) : null,
      ),
    },
    category: {
      event: 'Applied categories filter',
      properties: {'Filter type': 'categories', 'Search Name': categories},
      apply: () => dispatch(setCategoriesValue(categories)),
      clear: () => setCategories([]),
      content: categoryData.map(stars => (
        <ChoiceRow
          key={stars}
          isMultiple
          title={text('hotel_stars_choice', 'Stars: [COUNT]').replace('[COUNT]', stars)}
          end={<StarRatingComponent stars={Number(stars)} slots={Number(stars)} size={18} />}
          isChosen={categories.includes(stars)}
          onPress={() => setCategories(toggle(categories, stars))}
        />
      )),
    },
    distance: {
      event: 'Applied distance filter',
      properties: {'Filter type': 'distance', 'Search Name': distance},
      apply: () => dispatch(setDistanceValue(distance)),
      clear: () => setDistance(furthest),
      content: (
        <View>
          <CustomText type="P1_MEDIUM" textAlign="center" color={colors.TextSelected}>
            {distance < furthest
              ? text('hotel_within', 'Up to [KM] km away').replace('[KM]', String(distance))
              : text('hotel_anywhere', 'Any distance')}
          </CustomText>
          <Slider
            label={text('Distance', 'Distance')}
            minimum={distanceData.minimumValue}
            maximum={furthest}
            step={distanceData.sliderStep}
            value={distance}
            onChange={setDistance}
          />
        </View>
      ),
    },
  };
  const {event, properties, apply, clear, content} = filters[type];
  const name = filterData.find(filter => filter.type === type)?.name ?? '';
  return (
    <Sheet
      isOpen
      title={text(name, name)}
      action={{label: text('reset', 'Reset'), onPress: clear}}
      onClose={onClose}
      footer={
        <PageFooter>
          <ButtonV2
            onPress={() => {
              haptic('impactLight');
              AnalyticService.recordEvent(event, null, {
                'Screen Name': 'Hotel List',
                ...properties,
              });
              apply();
              onClose();
            }}>
            {text('apply_for_filter', 'Apply')}
          </ButtonV2>
        </PageFooter>
      }>
      <SheetBody>{content}</SheetBody>
    </Sheet>
  );
}
