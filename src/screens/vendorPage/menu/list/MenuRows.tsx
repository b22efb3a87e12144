import {List, type ListEntry, type ListProps} from '@/components/List';
import {Helper, type ProductListRow} from '@/screens/vendorPage/menu/model/Helper';
import {cardLayout, type Columns, rowLayout} from '@/screens/vendorPage/menu/model/menuLayout';
import type {ChooseCategory} from '@/screens/vendorPage/menu/strip/TabCategoriesList';
import type {PageVendor} from '@/shop/useVendorOf';
import {useVendorProductListActions} from '@/shop/useVendorProductListActions';

import {RenderItems} from './RenderItems';

type Props = Omit<ListProps<ProductListRow>, 'renderItem' | 'keyExtractor' | 'numColumns'> & {
  columns: Columns;
  vendor: PageVendor;
  chooseCategory?: ChooseCategory;
};

const typeOf = ({type}: ProductListRow) => type;
const isFullWidth = ({type}: ProductListRow) => type !== 'item' && type !== 'placeholder';
// A product may stand in two categories, and dividers have no name of their own.
const keyOf = ({type}: ProductListRow, index: number) => `${type} ${index}`;

/** The rows of a menu or of a search in it, as one recycling list. */
export function MenuRows({columns, vendor, chooseCategory, ...list}: Props) {
  const {handleOpenProductDetails, handleOnIncrement} = useVendorProductListActions(vendor);
  const cells = Array.from({length: columns}, (_, column) =>
    Helper.getItemStyle(column, cardLayout(columns)),
  );
  const renderItem = ({item, index}: ListEntry<ProductListRow>) => (
    <RenderItems
      item={item}
      isFirstElement={item.type === 'header' && index <= 1}
      chooseCategory={chooseCategory}
      numberOfColumns={columns}
      onProductPress={handleOpenProductDetails}
      handleOnIncrement={handleOnIncrement}
      style={cells[item.type === 'item' ? item.index % columns : 0]}
    />
  );
  // Only the strip is measured: chips or a placeholder may stand under it.
  const getItemSize = (item: ProductListRow, index: number) =>
    item.type === 'tabs' ? undefined : rowLayout(item, index, columns).size;

  return (
    <List
      {...list}
      renderItem={renderItem}
      keyExtractor={keyOf}
      getItemType={typeOf}
      getItemSize={getItemSize}
      estimatedItemSize={cardLayout(columns).height / 2}
      numColumns={columns}
      isFullWidth={isFullWidth}
    />
  );
}
