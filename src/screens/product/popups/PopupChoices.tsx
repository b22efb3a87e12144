import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {Choices, OptionGroup, PickedExtra} from '@/records/productDetails';
import {Addons, Removals} from '@/screens/product/options/Extras';
import {OptionGroupView} from '@/screens/product/options/OptionGroupView';
import {useOptionAlerts} from '@/screens/product/options/useOptionAlerts';
import {useAppDispatch} from '@/store/hooks';
import {
  checkBoxChangedOptionItems,
  type OptionTap,
  toggleAddon,
  toggleRemoval,
} from '@/store/popupOptions/popupOptionsSlice';
import {exceedsMaximum, isGroupOpen, selectionCount} from '@/utils/price/options';

type RowProps = {
  RowItem: OptionGroup;
  RowIndex: number;
  optionList: OptionGroup[];
  scheckBoxChangedOptionItems: (tap: OptionTap, group: OptionGroup) => void;
};

function OptionGroupRow({RowItem, RowIndex, optionList, scheckBoxChangedOptionItems}: RowProps) {
  const text = useText();
  const progress = `${selectionCount(RowItem)}  ${text('of', 'of')} ${RowItem.min_selection}`;
  return isGroupOpen(optionList, RowItem) ? (
    <OptionGroupView
      item={RowItem}
      groups={optionList}
      progressLabel={`${progress} ${text('selected', 'Selected')}`.toLowerCase()}
      onChoose={(index, quantity) =>
        scheckBoxChangedOptionItems({index, OptionIndex: RowIndex, quantity}, RowItem)
      }
    />
  ) : null;
}

type Props = {
  choices: Pick<Choices, 'optionList'> & {adonsList: PickedExtra[]; removeList: PickedExtra[]};
  is_sold_out: boolean;
};

/** Option groups, add-ons and removals. Its parent sets them apart. */
export function PopupChoices({choices: {optionList, adonsList, removeList}, is_sold_out}: Props) {
  const dispatch = useAppDispatch();
  const {alertForOptionMaxSelection} = useOptionAlerts({nonDismissible: true});

  function scheckBoxChangedOptionItems(tap: OptionTap, group: OptionGroup) {
    if (is_sold_out) {
      return;
    }
    haptic('impactLight');
    const change = {choiceIndex: tap.index, optionIndex: tap.OptionIndex, quantity: tap.quantity};
    if (exceedsMaximum(optionList, change)) {
      alertForOptionMaxSelection(group);
    } else {
      dispatch(checkBoxChangedOptionItems(tap));
    }
  }

  return (
    <>
      {optionList.map((group, index) => (
        <OptionGroupRow
          key={index}
          RowItem={group}
          RowIndex={index}
          optionList={optionList}
          scheckBoxChangedOptionItems={scheckBoxChangedOptionItems}
        />
      ))}
      <Addons extras={adonsList} onToggle={index => dispatch(toggleAddon(index))} />
      <Removals extras={removeList} onToggle={index => dispatch(toggleRemoval(index))} />
    </>
  );
}
