/*
 * Puts a stretched `Segmented` into a labelled row. Only `label` and `last` stay with the row; the
 * rest is passed on whole.
 */
import type {ChoiceProps} from './options';
import {Segmented} from './Segmented';
import {StackRow} from './StackRow';

type SegmentedRowProps<Value extends string> = ChoiceProps<Value> & {label: string; last?: boolean};

/** A labelled row with one choice across its width. */
export function SegmentedRow<Value extends string>({
  label,
  last,
  ...choice
}: SegmentedRowProps<Value>) {
  return (
    <StackRow label={label} c={choice.c} last={last}>
      <Segmented stretch {...choice} />
    </StackRow>
  );
}
