import {PickerSheet} from '@/components/form/PickerSheet';
import type {FormField} from '@/records/flight';
import AnalyticService from '@/services/analytics/AnalyticService';

type Props = {
  isOpen: boolean;
  title: string;
  options: NonNullable<FormField['options']>;
  selectedValue: string;
  onSelect: (value: string) => void;
  onClose: () => void;
};

/** One of a field's choices. */
export function DropdownModal(props: Props) {
  const {isOpen, title, options, selectedValue, onSelect, onClose} = props;
  return (
    <PickerSheet
      isOpen={isOpen}
      title={title}
      options={options.map(({value, label}) => ({key: value, label: label || value}))}
      chosenKey={selectedValue}
      onPick={({key: value}) => {
        AnalyticService.recordEvent('flights_dropdown_option_selected', null, {
          'Screen Name': 'Dropdown',
          component: 'option',
          value,
        });
        onSelect(value);
        onClose();
      }}
      onClose={onClose}
    />
  );
}
