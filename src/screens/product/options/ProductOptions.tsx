import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';
import {isGroupOpen} from '@/utils/price/options';

import {Addons, Removals} from './Extras';
import {ProductOption} from './ProductOption';
import {Skeleton} from './Skeleton';

/** Add-ons, removals and the option groups that apply. Its parent sets them apart. */
export function ProductOptions() {
  const {state, toggleAddon, toggleRemoves} = useProductDetailsContext();
  const {options, addons, removes, isOptionLoading} = state;
  if (isOptionLoading) {
    return <Skeleton />;
  }
  return (
    <>
      <Addons extras={addons} onToggle={toggleAddon} />
      <Removals extras={removes} onToggle={toggleRemoves} />
      {options.map(
        (group, index) =>
          isGroupOpen(options, group) && <ProductOption key={index} item={group} index={index} />,
      )}
    </>
  );
}
