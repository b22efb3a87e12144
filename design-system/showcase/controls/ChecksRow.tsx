import type {ColorTable} from '../../tokens/colors';
import {Checks} from './Checks';
import type {Option} from './options';
import {StackRow} from './StackRow';

type ChecksRowProps<Value extends string, Values> = {
  label: string;
  options: readonly Option<Value>[];
  value: Values;
  /** Gets all values, with the one that was ticked or cleared. */
  onChange: (value: Values) => void;
  c: ColorTable;
  last?: boolean;
};

/** A labelled row of properties to switch on and off. */
export function ChecksRow<
  Value extends string,
  Values extends Readonly<Partial<Record<Value, boolean>>>,
>({label, options, value, onChange, c, last}: ChecksRowProps<Value, Values>) {
  return (
    <StackRow label={label} c={c} last={last}>
      <Checks
        options={options}
        value={value}
        onChange={(key, checked) => onChange({...value, [key]: checked})}
        c={c}
      />
    </StackRow>
  );
}
