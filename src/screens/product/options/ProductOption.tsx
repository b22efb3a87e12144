import {haptic} from '@/device/haptics';
import type {OptionGroup} from '@/records/productDetails';
import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';

import {OptionGroupView} from './OptionGroupView';
import {useOptionAlerts} from './useOptionAlerts';

/** One option group; `index` is its place among all groups of the page. */
export function ProductOption({item, index}: {item: OptionGroup; index: number}) {
  const {state, onOptionChange} = useProductDetailsContext();
  const {alertForOptionMaxSelection} = useOptionAlerts();
  return (
    <OptionGroupView
      item={item}
      groups={state.options}
      onChoose={(choiceIndex, quantity) => {
        haptic('impactLight');
        onOptionChange?.(choiceIndex, index, quantity, () => alertForOptionMaxSelection(item));
      }}
    />
  );
}
