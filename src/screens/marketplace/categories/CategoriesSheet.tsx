import {StyleSheet, View} from 'react-native';

import {PrimaryButton} from '@/components/buttons/PrimaryButton';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {useText} from '@/hooks/useText';
import type {MarketCategory} from '@/records/marketplace';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

import {
  MARKETPLACE_CATEGORY_H_PADDING,
  MARKETPLACE_CATEGORY_ITEM_WIDTH,
  MarketplaceCategoryItem,
} from './MarketplaceCategoryItem';

type Props = {
  isOpen: boolean;
  title: string;
  categories: MarketCategory[];
  onClose: () => void;
  onCategoryPress: (category: MarketCategory) => void;
};

/** Every category of a page. */
export function CategoriesSheet({isOpen, title, categories, onClose, onCategoryPress}: Props) {
  const text = useText();

  function open(category: MarketCategory) {
    onClose();
    onCategoryPress(category);
  }

  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      title={title}
      footer={
        <PageFooter isFlat>
          <PrimaryButton label={text('close')} onPress={onClose} style={styles.close} />
        </PageFooter>
      }>
      <View style={styles.grid}>
        {categories.map(one => (
          <MarketplaceCategoryItem key={one.id} item={one} onPress={open} />
        ))}
      </View>
    </Sheet>
  );
}

const COLUMNS = 4;
const FREE_WIDTH =
  SCREEN_WIDTH - 2 * MARKETPLACE_CATEGORY_H_PADDING - COLUMNS * MARKETPLACE_CATEGORY_ITEM_WIDTH;

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: wp(12),
    columnGap: Math.floor(FREE_WIDTH / (COLUMNS - 1)),
    paddingHorizontal: MARKETPLACE_CATEGORY_H_PADDING,
  },
  close: {borderRadius: wp(28)},
});
