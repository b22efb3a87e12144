import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useText} from '@/hooks/useText';
import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';
import {useShownProduct} from '@/screens/product/state/useShownProduct';
import {visibleChoices} from '@/utils/price/options';

import {Counter} from './Counter';
import {FooterBar} from './FooterBar';
import {useCounter} from './useCounter';

function Retry({note}: {note: string}) {
  const text = useText();
  const {reloadProduct} = useProductDetailsContext();
  return (
    <FooterBar note={note}>
      <ButtonV2 flex size="medium" icon="restart-line" onPress={reloadProduct}>
        {text('retry', 'Try again')}
      </ButtonV2>
    </FooterBar>
  );
}

export function Footer() {
  const text = useText();
  const {isOptionLoading} = useProductDetailsContext().state;
  const counter = useCounter();
  // A notice or the assistant may name a product without its price; added now, it would cost nothing.
  const lacksPrice = useShownProduct().product_price === undefined;
  return lacksPrice && !isOptionLoading ? (
    <Retry note={text('something_went_wrong', 'Something went wrong')} />
  ) : (
    <Counter {...counter} isLoading={lacksPrice} />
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
