import {SheetList} from '@/components/sheet/SheetList';
import type {Product} from '@/records/product';
import {updateBottomPanelStatus, updateDetailsPannelStatus} from '@/store/cart/cartSlice';
import {useAppDispatch} from '@/store/hooks';
import {hasOptions} from '@/utils/productFacts';

import {SimilarHeader} from './SimilarHeader';
import {CLOSING_MS} from './useHandOver';
import {suggestionVariables, useSimilarProducts} from './useSimilarProducts';
import type {ComparedProduct} from './useSuggestionPages';

type Props = {
  product?: ComparedProduct;
  onClose: () => void;
  onBack?: () => void;
  headerless?: boolean;
};

/** The grid of similar products on its own. A tap opens the legacy cart's panels, not the product page. */
export function SimilarProductsList({product, onClose, onBack, headerless = false}: Props) {
  const dispatch = useAppDispatch();
  const openPanel = (item: Product) => {
    const panel = {DetailsPanelVariables: suggestionVariables(item), activate: true};
    const action = hasOptions(item)
      ? updateDetailsPannelStatus({...panel, DetailsPanelItem: item})
      : updateBottomPanelStatus({...panel, BottomPanelItem: item});
    onClose();
    // The timer has to outlive this list, which closing takes away.
    setTimeout(() => dispatch(action), CLOSING_MS);
  };
  const {flatListProps} = useSimilarProducts(product, openPanel);
  return (
    <>
      {!headerless && <SimilarHeader onBack={onBack} onClose={onClose} />}
      <SheetList {...flatListProps} />
    </>
  );
}
