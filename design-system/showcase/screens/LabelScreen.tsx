/*
 * Shows one label of each sample type in a column, so the types can be compared side by side at
 * the same size. The size row is the only control, and it applies to all samples at once.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Label} from '../../components/label/Label';
import {semanticSpacing} from '../../tokens/spacing';
import {SegmentedRow} from '../controls/SegmentedRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

const SIZES = [
  {label: 'Default', value: 'default'},
  {label: 'S', value: 's'},
] as const;
/**
 * Each type appears once, because it is also the React key of its label.
 */
const SAMPLES = [
  {type: 'neutral', en: 'Saffron House', ar: 'بيت الزعفران'},
  {type: 'negative', en: 'Closed', ar: 'مغلق'},
  {type: 'positive', en: 'Open', ar: 'مفتوح'},
  {type: 'warning', en: 'Busy', ar: 'مشغول'},
] as const;

export function LabelScreen({c, arabic}: ScreenProps) {
  const [size, setSize] = useState<(typeof SIZES)[number]['value']>('default');

  return (
    <Playground
      c={c}
      stage={
        <View style={styles.column}>
          {SAMPLES.map(({type, en, ar}) => (
            <Label key={type} type={type} label={arabic ? ar : en} size={size} arabic={arabic} />
          ))}
        </View>
      }>
      <SegmentedRow label="Size" options={SIZES} value={size} onChange={setSize} c={c} last />
    </Playground>
  );
}
LabelScreen.title = 'Label';

/**
 * Centring the column lets it shrink to its widest label, where stretching would give the labels
 * the full width of the stage.
 */
const styles = StyleSheet.create({
  column: {alignSelf: 'center', gap: semanticSpacing.component.s},
});
