import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useCustomModal} from '@/components/feedback/CustomModalProvider';
import {Icon} from '@/components/Icon';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {useAnimatedList} from '@/screens/vendorPage/menu/model/AnimatedListProvider';
import {useTabListEvents} from '@/screens/vendorPage/menu/model/useTabListEvents';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {updateSelectedCategoryIdx} from '@/store/vendor/filteredProductListSlice';
import {getCategories, getIDListSelCategory} from '@/store/vendor/filteredSelectors';
import {wp} from '@/utils/sizing';

import {CategoriesPopupItem} from './CategoriesPopupItem';
import {useLandingCategory} from './useLandingCategory';

/** The name in the scrolled bar. On a filtered menu it opens the grid of categories. */
export function NavbarTitle({vendorName}: {vendorName?: string}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {theme} = useVerticalTheme();
  const {openModal, closeModal} = useCustomModal();
  const {scrollToTop} = useTabListEvents();
  const {hasIDFilterEnabled: isFiltered} = useAnimatedList();
  const landingCategory = useLandingCategory();
  const categories = useAppSelector(getCategories);
  const selected = useAppSelector(getIDListSelCategory);

  function chooseCategory(index: number) {
    haptic('impactLight');
    dispatch(updateSelectedCategoryIdx(index));
    scrollToTop();
    closeModal();
  }

  function handleOpenCategories() {
    haptic('impactLight');
    openModal({
      title: text('categories', 'Categories'),
      flatListProps: {
        data: categories?.items ?? [],
        keyExtractor: (_, index) => String(index),
        numColumns: 4,
        style: styles.grid,
        contentContainerStyle: styles.cells,
        renderItem: ({item: {image, title}, index}) => (
          <CategoriesPopupItem image={image} title={title} onPress={() => chooseCategory(index)} />
        ),
      },
    });
  }

  const textAlign = isFiltered ? 'left' : 'center';
  const lines = (
    <View style={styles.lines}>
      <CustomText type="P1_BOLD" line={1} textAlign={textAlign} color={theme.text.primary}>
        {(isFiltered ? selected?.title : landingCategory?.name_english) || vendorName}
      </CustomText>
      {landingCategory && (
        <CustomText type="P3" line={1} textAlign={textAlign} color={theme.text.secondary}>
          {vendorName}
        </CustomText>
      )}
    </View>
  );
  return isFiltered ? (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={16}
      onPress={handleOpenCategories}
      style={styles.button}>
      {lines}
      <Icon name="arrow-drop-down-line" size={wp(24)} color={theme.text.primary} />
    </TouchableOpacity>
  ) : (
    lines
  );
}

const styles = StyleSheet.create({
  lines: {flexShrink: 1},
  button: {flexDirection: 'row', alignItems: 'center'},
  grid: {borderTopStartRadius: wp(24), borderTopEndRadius: wp(24), backgroundColor: 'white'},
  cells: {padding: wp(12), paddingBottom: wp(40)},
});
