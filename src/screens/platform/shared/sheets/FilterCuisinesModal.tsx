import {useRef, useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';

import type {ListRef} from '@/components/List';
import {Sheet} from '@/components/Sheet';
import {SheetList} from '@/components/sheet/SheetList';
import {FilterId} from '@/constants/listing';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {CuisineItem} from '@/screens/platform/shared/controls/CuisineItem';
import {withCuisine} from '@/screens/platform/shared/controls/getCusineAsFilter';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useListingControls} from '@/shop/listingTarget';
import {updateOutOfZone} from '@/store/cart/cartSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import type {ListingTarget} from '@/store/listing/listingSteps';
import {setCuisinesModalAction, setSliderChange} from '@/store/modal/modalSlice';
import {searchable} from '@/utils/searchable';
import {SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {CuisineSearch} from './CuisineSearch';
import {ModalFooter} from './sheetParts';

/** All cuisines of a listing, to choose several at once. What is not applied is dropped. */
export default function FilterCuisinesModal() {
  const listing = useAppSelector(({modal}) => modal.isCuisinesModalOpen && modal.cuisinesListing);
  return listing ? <Cuisines listing={listing} /> : null;
}

function Cuisines({listing}: {listing: ListingTarget}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {selections, actions, reload} = useListingControls(listing);
  const offered = useAppSelector(state => state.modal.cusinesItems?.cuisines);
  const applied = useAppSelector(state => selections(state).selectedCuisines);
  const [cuisines, setCuisines] = useState(applied);
  const [searchQuery, setSearchQuery] = useState('');
  const list = useRef<ListRef>(null);

  function close() {
    Keyboard.dismiss();
    dispatch(setSliderChange(false));
    dispatch(
      setCuisinesModalAction({
        isCuisinesModalOpen: false,
        cuisinesListing: null,
        filtersItems: null,
        cusinesItems: null,
        sliderItems: null,
      }),
    );
  }

  function onModalClose() {
    haptic('impactLight');
    close();
  }

  function handleOnApplyClicked() {
    dispatch(actions.setListingSelectedCuisinesAction(cuisines));
    reload({delivery_time: 0});
    onModalClose();
    AnalyticService.recordEvent('Cuisines search', null, {cuisine_ids: applied});
  }

  /** Takes back the chips and tiles too, but not the filter that the page's title speaks of. */
  function handleOnClearClicked() {
    const {titleFilterId} = listing;
    dispatch(actions.resetListingFiltersAction());
    if (titleFilterId) {
      dispatch(actions.setListingSelectedFilterIdsAction(titleFilterId));
    }
    dispatch(updateOutOfZone(titleFilterId === FilterId.OUT_OF_ZONE));
    reload();
    onModalClose();
  }

  function search(words: string) {
    setSearchQuery(words);
    list.current?.scrollToOffset({offset: 0, animated: false});
  }

  function selectCuisine(id: number) {
    haptic('impactLight');
    setCuisines(chosen => withCuisine(chosen, id));
  }

  const title = text('cuisines', 'Cuisines');
  const wanted = searchable(searchQuery);
  return (
    <Sheet
      isOpen
      onClose={close}
      title={title}
      action={
        applied.length > 0
          ? {label: text('reset', 'Reset'), onPress: handleOnClearClicked}
          : undefined
      }
      height={0.8 * SCREEN_HEIGHT}
      handle="none"
      header={
        <View style={styles.header}>
          <CuisineSearch onSearch={search} />
        </View>
      }
      footer={<ModalFooter hasSelection={cuisines.length > 0} onApply={handleOnApplyClicked} />}>
      <SheetList
        ref={list}
        data={offered?.filter(({name_english}) => searchable(name_english).includes(wanted)) ?? []}
        numColumns={4}
        gap={wp(12)}
        columnGap={0}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => (
          <CuisineItem
            text={item.name_english}
            image={item.image_v2}
            isSelected={cuisines.includes(item.id)}
            onPress={() => selectCuisine(item.id)}
            style={styles.cell}
          />
        )}
        contentContainerStyle={styles.grid}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  header: {paddingTop: wp(16)},
  grid: {paddingHorizontal: wp(12), paddingVertical: wp(8)},
  cell: {width: '100%'},
});
