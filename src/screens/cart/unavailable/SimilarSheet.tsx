import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {Sheet} from '@/components/Sheet';
import {useText} from '@/hooks/useText';
import {updateBottomPanelStatus, updateDetailsPannelStatus} from '@/store/cart/cartSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {SCREEN_HEIGHT} from '@/utils/sizing';

import {SimilarHeader} from './SimilarHeader';
import {SimilarProductsList} from './SimilarProductsList';
import type {ComparedProduct} from './useSuggestionPages';

/** Over the cart screen, both product panels are the product page. */
function usePanelsAsPage() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const panel = useAppSelector(({cart}) =>
    [cart.detailsPanel, cart.bottomPanel].find(one => one.isActive),
  );
  useEffect(() => {
    if (panel?.item && isFocused) {
      dispatch(updateDetailsPannelStatus({activate: false}));
      dispatch(updateBottomPanelStatus({activate: false}));
      navigation.navigate('PRODUCT_DETAILS', {item: panel.item, variables: panel.variables});
    }
  }, [dispatch, navigation, panel, isFocused]);
}

/** What could stand in for a line of the cart screen that cannot be sold. Open while it has a `product`. */
export function SimilarSheet({product, onClose}: {product?: ComparedProduct; onClose: () => void}) {
  const text = useText();
  // The grid stays while the sheet slides away.
  const [shown, setShown] = useState(product);
  if (product && product !== shown) {
    setShown(product);
  }
  usePanelsAsPage();
  return (
    <Sheet
      isOpen={product !== undefined}
      onClose={onClose}
      label={text('similar_products', 'Similar Products')}
      height={SCREEN_HEIGHT * 0.95}
      header={<SimilarHeader onClose={onClose} />}>
      <SimilarProductsList headerless product={shown} onClose={onClose} />
    </Sheet>
  );
}
