/*
 * Shows a Stepper whose type, size, state, count and width can be changed from the controls. The
 * count has two editors, the Stepper on the stage and the NumberStepper below, and both write the
 * same state, so they stay in step.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {Stepper} from '../../components/stepper/Stepper';
import {ChecksRow} from '../controls/ChecksRow';
import {NumberStepper} from '../controls/NumberStepper';
import {SegmentedRow} from '../controls/SegmentedRow';
import {StackRow} from '../controls/StackRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

const TYPES = [
  {label: 'Default', value: 'default'},
  {label: 'Elevated', value: 'elevated'},
] as const;
const SIZES = [
  {label: 'L', value: 'l'},
  {label: 'M', value: 'm'},
  {label: 'S', value: 's'},
] as const;
const STATES = [
  {label: 'Default', value: 'default'},
  {label: 'Min limit', value: 'minLimit'},
  {label: 'Max limit', value: 'maxLimit'},
] as const;
const LAYOUT = [{label: 'Stretch to width', value: 'stretch'}] as const;

export function StepperScreen({c, arabic}: ScreenProps) {
  const [type, setType] = useState<(typeof TYPES)[number]['value']>('default');
  const [size, setSize] = useState<(typeof SIZES)[number]['value']>('m');
  // Picked by hand and not derived from the count: choosing 'maxLimit' leaves `count` as it is,
  // and changing the count leaves this state alone.
  const [state, setState] = useState<(typeof STATES)[number]['value']>('default');
  // Held as a number for the arithmetic and turned into a string for the Stepper. Decrementing
  // stops at zero: from 1 it gives 0, and from 0 `Math.max(0, -1)` gives 0 again.
  const [count, setCount] = useState(1);
  // The object shape is what ChecksRow edits, keyed by the values in LAYOUT. While `stretch` is
  // false the Stepper's style is false, which adds no styling.
  const [layout, setLayout] = useState({stretch: false});

  return (
    <Playground
      c={c}
      stage={
        <Stepper
          count={String(count)}
          type={type}
          size={size}
          state={state}
          arabic={arabic}
          onIncrement={() => setCount(count + 1)}
          onDecrement={() => setCount(Math.max(0, count - 1))}
          style={layout.stretch && styles.stretched}
        />
      }>
      <SegmentedRow label="Type" options={TYPES} value={type} onChange={setType} c={c} />
      <SegmentedRow label="Size" options={SIZES} value={size} onChange={setSize} c={c} />
      <SegmentedRow label="State" options={STATES} value={state} onChange={setState} c={c} />
      <StackRow label="Count" c={c}>
        <NumberStepper value={count} onChange={setCount} max={999} c={c} />
      </StackRow>
      <ChecksRow label="Layout" options={LAYOUT} value={layout} onChange={setLayout} c={c} last />
    </Playground>
  );
}
StepperScreen.title = 'Stepper';

/**
 * Overrides the parent's cross-axis alignment for this one child, so the Stepper takes the full
 * width in a column.
 */
const styles = StyleSheet.create({stretched: {alignSelf: 'stretch'}});
