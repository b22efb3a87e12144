import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useText} from '@/hooks/useText';
import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';
import {lacksDetails} from '@/screens/product/state/useProductLoading';
import {useShownProduct} from '@/screens/product/state/useShownProduct';
import {useProductParams} from '@/screens/product/useProductParams';
import {visibleChoices} from '@/utils/price/options';

import {Counter} from './Counter';
import {FooterBar} from './FooterBar';
import {useCounter} from './useCounter';

/** A product that is no longer offered would not come with another try. */
function Retry({note}: {note: string}) {
  const text = useText();
  const {state, reloadProduct} = useProductDetailsContext();
  return state.isGone ? (
    <FooterBar note={text('product_not_available', 'Product no longer available')} />
  ) : (
    <FooterBar note={note}>
      <ButtonV2 flex size="medium" icon="restart-line" onPress={reloadProduct}>
        {text('retry', 'Try again')}
      </ButtonV2>
    </FooterBar>
  );
}

export function Footer() {
  const text = useText();
  const {item, isFromCart} = useProductParams();
  const {product, isOptionLoading, isGone} = useProductDetailsContext().state;
  const counter = useCounter();
  // Where the details fail to come, a line of the cart can still be changed: one with choices has the other footer.
  const canDoWithout = isFromCart && !isOptionLoading && !isGone;
  // Added now, it would cost nothing, or lack choices that nobody has heard of yet.
  const isUnknown =
    useShownProduct().product_price === undefined ||
    (!product && lacksDetails(item) && !canDoWithout);
  return isUnknown && !isOptionLoading ? (
    <Retry note={text('something_went_wrong', 'Something went wrong')} />
  ) : (
    <Counter {...counter} isLoading={isUnknown} />
  );
}

export function FooterWithOptions() {
  const text = useText();
  const {options, addons, removes, isOptionLoading, hasOptionsLoaded} =
    useProductDetailsContext().state;
  const counter = useCounter({
    optionList: visibleChoices(options),
    adonsList: addons,
    removeList: removes,
  });

  // Added now, the product would lack its required choices, and an edited line would lose its own.
  return !isOptionLoading && !hasOptionsLoaded ? (
    <Retry note={text('product_options_failed', 'The choices for this item did not load.')} />
  ) : (
    <Counter {...counter} isLoading={isOptionLoading} />
  );
}
