import {StyleSheet} from 'react-native';

import {List} from '@/components/List';
import type {SectionKind} from '@/constants/listing';
import {WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {SectionOf} from '@/records/listing';
import type {CuisineListItem} from '@/records/listingEntries';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useListingControls, useListingTarget, useListingValue} from '@/shop/listingTarget';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {isSortRow} from '@/store/listing/sections';
import {wp} from '@/utils/sizing';

import {CircleButtonBottomTitle, CUISINE_WIDTH, CuisineItem} from './CuisineItem';
import {getCusineAsFilter, withCuisine} from './getCusineAsFilter';

/** The cuisines section of a listing. The full list of cuisines comes with its sort row. */
export function CuisinesRow({item}: {item: SectionOf<SectionKind.CUISINES>}) {
  const {selections, sortAndDefaultSelector, openCuisines} = useListingControls(useListingTarget());
  const sortRow = useListingValue(state => sortAndDefaultSelector(state).find(isSortRow));
  const selected = useListingValue(state => selections(state).selectedCuisines);
  return sortRow ? (
    <ShowAsFilterCuisines
      cuisinesList={getCusineAsFilter([sortRow], item, selected)}
      onCousine={() => openCuisines(sortRow.items)}
    />
  ) : null;
}

type RailProps = {cuisinesList: CuisineListItem[]; onCousine: () => void};

function ShowAsFilterCuisines({cuisinesList, onCousine}: RailProps) {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const target = useListingTarget();
  const {selections, actions, reload} = useListingControls(target);
  const selected = useListingValue(state => selections(state).selectedCuisines);
  const home = target.name === 'home';

  function toggle({id, name_english}: CuisineListItem) {
    haptic('impactLight');
    const cuisines = withCuisine(selections(readState()).selectedCuisines, id);
    dispatch(actions.setListingSelectedCuisinesAction(cuisines));
    if (cuisines.includes(id)) {
      AnalyticService.recordEvent('Cuisine Clicked', null, {
        'Cuisine Name': name_english,
        'Cuisine ID': id,
        'Click From': home ? 'cuisine_horizantal_home' : 'cuisine_horizantal_platform',
      });
    }
    reload({delivery_time: 0});
  }

  return (
    cuisinesList.length > 0 && (
      <List
        horizontal
        data={cuisinesList}
        keyExtractor={({id}) => String(id)}
        estimatedItemSize={CUISINE_WIDTH}
        renderItem={({item}) => (
          <CuisineItem
            text={item.name_english}
            image={item.image_v2}
            isSelected={selected.includes(item.id)}
            onPress={() => toggle(item)}
          />
        )}
        ListFooterComponent={
          <CircleButtonBottomTitle
            title={text('SEE_ALL')}
            iconName="ri-restaurant-fill"
            onPress={onCousine}
          />
        }
        style={!home && styles.band}
        contentContainerStyle={styles.content}
      />
    )
  );
}

const styles = StyleSheet.create({
  band: {paddingVertical: wp(10), backgroundColor: WHITE},
  content: {paddingHorizontal: wp(11)},
});
