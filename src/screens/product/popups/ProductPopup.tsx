import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Sheet} from '@/components/Sheet';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {CommentsRow} from '@/screens/product/description/Comments';
import {ProductOptionsSkeleton} from '@/screens/product/options/Skeleton';
import {PAGE_INSET} from '@/screens/product/options/TileGrid';
import {lacksDetails} from '@/screens/product/state/useProductLoading';
import {useAppSelector} from '@/store/hooks';
import {selectPopupOptions} from '@/store/popupOptions/popupOptionsSlice';
import {isOn} from '@/utils/isOn';
import {calculateChoiceTotal} from '@/utils/price/line';
import {hasOptions} from '@/utils/productFacts';
import {wp} from '@/utils/sizing';

import {PopupActions} from './PopupActions';
import {PopupChoices} from './PopupChoices';
import {PopupFooter} from './PopupFooter';
import type {PopupProps} from './popupProps';
import {ProductDescriptionView} from './ProductDescriptionView';
import {usePopupAdd} from './usePopupAdd';
import {usePopupProduct} from './usePopupProduct';
import {usePopupQuantity} from './usePopupQuantity';

/** In points per second. */
const CLOSING_SPEED = 300;

export const ProductDetailPopup = (props: PopupProps) => <ProductPopup {...props} />;

export const ProductOptionsDetailsPopup = (props: PopupProps) => (
  <ProductPopup {...props} expectsOptions />
);

function ProductPopup({expectsOptions, ...props}: PopupProps & {expectsOptions?: boolean}) {
  const {item, VendorDetails, variables, isActive = true, onCloseClicked} = props;
  const {theme} = useVerticalTheme();
  const {product, status, isUnavailable, retry} = usePopupProduct(props);
  const count = usePopupQuantity(product, props);
  const {optionList, adonsList, removeList} = useAppSelector(selectPopupOptions);
  const [comments, setComments] = useState((variables?.fromItem && item.comments) || '');
  const takesComments = useAppSelector(({splash}) =>
    splash.splashData.products_suggestion_config?.commentsEnabled?.some(
      vertical => vertical === product.platform_id,
    ),
  );

  // A banner may be silent about options that the product has.
  const withOptions = expectsOptions || hasOptions(product);
  const hasLists = withOptions && status === 'ready' && !isUnavailable;
  const choices = hasLists ? {optionList, adonsList, removeList} : undefined;
  const lacksStock = count.isStockManaged && product.current_stock === undefined;
  const needsDetails = withOptions || lacksStock || lacksDetails(product);
  const isSoldOut = isUnavailable || isOn(product.soldout) || count.quantity <= 0;
  const {quantity} = count;
  const total = calculateChoiceTotal(product, choices?.optionList, choices?.adonsList, quantity);
  const add = usePopupAdd({product, count, choices, comments, total, isSoldOut}, props);

  return (
    <Sheet
      isOpen={isActive}
      onClose={() => onCloseClicked?.()}
      label={product.name_english}
      handle={withOptions ? 'over' : 'none'}
      closingSpeed={CLOSING_SPEED}
      backgroundColor={theme.container}
      footer={
        <PopupFooter
          status={needsDetails ? status : 'ready'}
          count={count}
          total={total}
          isSoldOut={isSoldOut}
          isEditing={variables?.fromItem}
          onAdd={add}
          onRetry={retry}
        />
      }>
      <ProductDescriptionView
        product={product}
        descriptionLines={withOptions ? 4 : 2}
        onClose={onCloseClicked}
      />
      <PopupActions product={product} vendor={VendorDetails} onClose={onCloseClicked} />
      {withOptions && status === 'loading' && <ProductOptionsSkeleton />}
      <View style={styles.sections}>
        {choices && <PopupChoices choices={choices} is_sold_out={isSoldOut} />}
        {takesComments && props.cartType !== 'tamween' && !isSoldOut && (
          <CommentsRow comments={comments} onChange={setComments} />
        )}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sections: {gap: wp(24), paddingHorizontal: PAGE_INSET, paddingBottom: wp(16)},
});
