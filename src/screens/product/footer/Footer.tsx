import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useText} from '@/hooks/useText';
import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';
import {visibleChoices} from '@/utils/price/options';

import {Counter} from './Counter';
import {FooterBar} from './FooterBar';
import {useCounter} from './useCounter';

export function Footer() {
  return <Counter {...useCounter()} />;
}

export function FooterWithOptions() {
  const text = useText();
  const {state, reloadProduct} = useProductDetailsContext();
  const {options, addons, removes, isOptionLoading, hasOptionsLoaded} = state;
  const counter = useCounter({
    optionList: visibleChoices(options),
    adonsList: addons,
    removeList: removes,
  });

  // Added now, the product would lack its required choices, and an edited line would lose its own.
  if (!isOptionLoading && !hasOptionsLoaded) {
    return (
      <FooterBar note={text('product_options_failed', 'The choices for this item did not load.')}>
        <ButtonV2 flex size="medium" icon="restart-line" onPress={reloadProduct}>
          {text('retry', 'Try again')}
        </ButtonV2>
      </FooterBar>
    );
  }
  return <Counter {...counter} isLoading={isOptionLoading} />;
}
