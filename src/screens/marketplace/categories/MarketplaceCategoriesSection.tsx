import {StyleSheet} from 'react-native';

import {List} from '@/components/List';
import {SectionCard} from '@/components/SectionCard';
import type {MarketCategory} from '@/records/marketplace';
import {wp} from '@/utils/sizing';

import {MarketplaceCategoryItem, MarketplaceCategoryMoreItem} from './MarketplaceCategoryItem';

const MAX_VISIBLE_CATEGORIES = 8;

type Props = {
  categories: MarketCategory[];
  onCategoryPress: (category: MarketCategory) => void;
  onOpenMore: () => void;
};

/** One line of tiles; when a category has no picture, all are pills. */
export function MarketplaceCategoriesSection({categories, onCategoryPress, onOpenMore}: Props) {
  if (categories.length === 0) {
    return null;
  }
  if (categories.some(({has_icon}) => !has_icon)) {
    return (
      <SectionCard isRounded={false} rowGap={8} columnGap={8} style={[styles.card, styles.pills]}>
        {categories.map(one => (
          <MarketplaceCategoryItem
            key={one.id}
            item={{...one, has_icon: false}}
            onPress={() => onCategoryPress(one)}
          />
        ))}
      </SectionCard>
    );
  }
  const hasMore = categories.length > MAX_VISIBLE_CATEGORIES;
  return (
    <SectionCard fullFlow isRounded={false} style={styles.card}>
      <List
        horizontal
        data={categories.slice(0, MAX_VISIBLE_CATEGORIES)}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => <MarketplaceCategoryItem item={item} onPress={onCategoryPress} />}
        ListFooterComponent={hasMore ? <MarketplaceCategoryMoreItem onPress={onOpenMore} /> : null}
        gap={8}
        contentContainerStyle={styles.line}
      />
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: {marginBottom: 0, paddingTop: wp(12), paddingBottom: wp(4)},
  pills: {flexDirection: 'row', flexWrap: 'wrap'},
  line: {paddingHorizontal: wp(14)},
});
