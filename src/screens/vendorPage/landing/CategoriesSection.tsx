import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {SectionCard} from '@/components/SectionCard';
import {Sheet} from '@/components/Sheet';
import {SheetScroll} from '@/components/sheet/SheetScroll';
import {haptic} from '@/device/haptics';
import type {CategoryGroup} from '@/records/vendorLanding';
import AnalyticService from '@/services/analytics/AnalyticService';
import {SCREEN_HEIGHT} from '@/utils/sizing';

import {CategoryItem} from './CategoryItem';
import type {CategoryTile} from './categoryTiles';
import type {LandingPage} from './landingPage';
import {GroceryCategorySkeleton} from './skeletons';
import {useOpenCategory} from './useOpenCategory';

type Props = {groups: readonly CategoryGroup[]; page: LandingPage};

/** The vendor's groups of categories, and the sheet that shows one of them whole. */
export function CategoriesSection({groups, page}: Props) {
  const openCategory = useOpenCategory(page);
  const [openGroup, setOpenGroup] = useState<CategoryGroup>();

  function onCategoryItemPressed(group: CategoryGroup, tile: CategoryTile) {
    haptic('impactLight');
    setOpenGroup(tile.isMoreItem ? group : undefined);
    if (!tile.isMoreItem) {
      AnalyticService.recordEvent('Category Clicked', null, {
        'Screen Name': 'Vendor Landing Page',
        'Category Id': tile.id,
        'Category Name': tile.name_english,
        'Product Count': tile.product_count ?? '',
        'Top Category Id': tile.top_cat_id ?? '',
        'Top Category Name': group.name_english,
      });
      openCategory(tile);
    }
  }

  const draw = (group: CategoryGroup, showAll: boolean, key?: number) => (
    <CategoryItem
      key={key}
      RowItem={group}
      showAll={showAll}
      onPress={tile => onCategoryItemPressed(group, tile)}
    />
  );
  return (
    <SectionCard fullFlow style={styles.card}>
      {groups.length > 0 ? (
        groups.map((group, index) => draw(group, false, index))
      ) : (
        <GroceryCategorySkeleton />
      )}
      <Sheet
        isOpen={Boolean(openGroup)}
        onClose={() => setOpenGroup(undefined)}
        label={openGroup?.name_english}
        handle="over"
        scrolls={false}>
        <SheetScroll style={styles.sheet} contentContainerStyle={styles.whole}>
          {openGroup && draw(openGroup, true)}
        </SheetScroll>
      </Sheet>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: {paddingVertical: 0},
  sheet: {maxHeight: SCREEN_HEIGHT - 200},
  whole: {paddingTop: 25, paddingBottom: 50},
});
