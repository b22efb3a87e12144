/*
 * Shows a cell on the stage, either alone or as two stacked rows with a note under them. A preset
 * fills in several content flags at once, and the checks then change them one by one. Both write
 * to the same `content` state, from which every cell on the stage is built.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {FixedText} from '../../components/base/FixedText';
import {textStyle} from '../../components/base/sides';
import {Cell} from '../../components/cell/Cell';
import {Stub} from '../../icons/Stub';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {ChecksRow} from '../controls/ChecksRow';
import {SegmentedRow} from '../controls/SegmentedRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

const PRESETS = [
  {label: 'Full', value: 'full'},
  {label: 'Minimal', value: 'minimal'},
] as const;
/**
 * Neither preset names `separator` or `list`, so applying one leaves these two toggles as the
 * viewer set them.
 */
const PRESET_CONTENT = {
  full: {lead: true, caption: true, value: true, trailIcon: true},
  minimal: {lead: false, caption: false, value: false, trailIcon: true},
};
const CONTENT = [
  {label: 'Lead icon', value: 'lead'},
  {label: 'Caption', value: 'caption'},
  {label: 'Value', value: 'value'},
  {label: 'Trail icon', value: 'trailIcon'},
  {label: 'Separator', value: 'separator'},
  {label: 'Show list', value: 'list'},
] as const;

const TEXTS = {
  en: {
    label: 'Label',
    caption: 'Caption',
    value: 'Value',
    note: 'First row always shows a separator; the second row follows the Separator toggle.',
  },
  ar: {
    label: 'ملصق',
    caption: 'التسمية',
    value: 'قيمة',
    note: 'الخلية الأولى تعرض دائمًا الفاصل؛ الثانية تتبع مفتاح Separator.',
  },
};

export function CellScreen({c, arabic}: ScreenProps) {
  const [preset, setPreset] = useState<keyof typeof PRESET_CONTENT>('full');
  // Must begin with the same preset as the state above, or the preset row and the cell would
  // disagree on the first render.
  const [content, setContent] = useState({...PRESET_CONTENT.full, separator: true, list: false});
  // Takes `note` out, because the remaining texts are spread straight into Cell as props.
  const {note, ...texts} = TEXTS[arabic ? 'ar' : 'en'];

  // Spreads the preset last so that its flags win over the current ones. With `list` on and
  // `separator` off, picking Minimal turns off lead, caption and value, keeps the trail icon, and
  // leaves `list` on and `separator` off. `preset` records the last pick only; the checks change
  // `content` without touching it.
  const applyPreset = (newPreset: keyof typeof PRESET_CONTENT) => {
    setPreset(newPreset);
    setContent({...content, ...PRESET_CONTENT[newPreset]});
  };
  // Takes the separator as an argument because the two rows of the list differ in it: the first
  // passes true whatever the toggle says, the second passes the toggle. All else comes from the
  // shared state.
  const cell = (separator: boolean) => (
    <Cell
      {...texts}
      lead={content.lead}
      leadIcon={content.lead && <Stub />}
      showCaption={content.caption}
      showValue={content.value}
      showTrailIcon={content.trailIcon}
      separator={separator}
      arabic={arabic}
      onPress={() => {}}
    />
  );

  return (
    <Playground
      c={c}
      stage={
        <View style={styles.stage}>
          {content.list ? (
            <>
              <View style={[styles.list, {backgroundColor: c['surface/base']}]}>
                {cell(true)}
                {cell(content.separator)}
              </View>
              <FixedText
                style={[
                  typography.bodyS.regular[arabic ? 'ar' : 'en'],
                  textStyle(arabic),
                  {color: c['text/secondary']},
                ]}>
                {note}
              </FixedText>
            </>
          ) : (
            cell(content.separator)
          )}
        </View>
      }>
      <SegmentedRow label="Preset" options={PRESETS} value={preset} onChange={applyPreset} c={c} />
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
CellScreen.title = 'Cell';

/**
 * `overflow: 'hidden'` makes the list's rounded corners clip the cells inside it; without it a
 * cell's square corners could show past them.
 */
const styles = StyleSheet.create({
  stage: {alignSelf: 'stretch', gap: semanticSpacing.component.s},
  list: {
    alignSelf: 'stretch',
    borderRadius: semanticSpacing.component.s,
    overflow: 'hidden',
  },
});
