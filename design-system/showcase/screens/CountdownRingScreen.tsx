/*
 * Shows a countdown ring whose fill is set by a stepper in percent, with controls for its mode,
 * label and size. The ring and its label are both worked out from that one percentage on each
 * render, so they can't drift apart.
 */
import {useState} from 'react';

import {CountdownRing} from '../../components/countdown-ring/CountdownRing';
import {semanticSize} from '../../tokens/size';
import {ChecksRow} from '../controls/ChecksRow';
import {NumberStepper} from '../controls/NumberStepper';
import {SegmentedRow} from '../controls/SegmentedRow';
import {StackRow} from '../controls/StackRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

const MODES = [
  {label: 'Fill', value: 'fill'},
  {label: 'Countdown', value: 'countdown'},
] as const;
const CONTENT = [
  {label: 'Label', value: 'label'},
  {label: 'Large', value: 'large'},
] as const;
/**
 * The number the label shows for a full ring in countdown mode; lower values are a share of it.
 */
const FULL_COUNTDOWN = 12;

export function CountdownRingScreen({c, arabic}: ScreenProps) {
  const [percentage, setPercentage] = useState(75);
  const [mode, setMode] = useState<(typeof MODES)[number]['value']>('fill');
  const [content, setContent] = useState({label: false, large: false});
  // The stepper counts in whole percent while the ring gets a fraction, so 75 becomes 0.75.
  const value = percentage / 100;
  // At 75 percent the label is "75%" in fill mode and "9" in countdown mode, from 0.75 × 12. At 80
  // percent the product is 9.6, which rounds to "10".
  const label = mode === 'fill' ? `${percentage}%` : String(Math.round(value * FULL_COUNTDOWN));

  return (
    <Playground
      c={c}
      stage={
        <CountdownRing
          value={value}
          mode={mode}
          size={content.large ? semanticSize.component.m : semanticSize.icon.xl}
          label={content.label ? label : undefined}
          arabic={arabic}
        />
      }>
      <StackRow label="Value" c={c}>
        <NumberStepper
          value={percentage}
          onChange={setPercentage}
          max={100}
          step={5}
          format={number => `${number}%`}
          c={c}
        />
      </StackRow>
      <SegmentedRow label="Mode" options={MODES} value={mode} onChange={setMode} c={c} />
      <ChecksRow
        label="Content"
        options={CONTENT}
        value={content}
        onChange={setContent}
        c={c}
        last
      />
    </Playground>
  );
}
CountdownRingScreen.title = 'CountdownRing';
