/*
 * Draws a choice of one option as a track with a raised pill under the chosen one. Unlike chips
 * the options stay on one line, each label cut if it doesn't fit. The choice is the owner's: a
 * press reports a value, and the pill moves when `value` changes.
 */
import {Pressable, StyleSheet, View} from 'react-native';

import {chosen} from '../../components/base/chosen';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FrameText} from './FrameText';
import {type ChoiceProps, optionStyles} from './options';

type SegmentedProps<Value extends string> = ChoiceProps<Value> & {
  /** Spans the width, with equal shares for the options. */
  stretch?: boolean;
};

/**
 * By default the track is as wide as its labels. With `stretch` it fills the row and the options
 * share the width equally, whatever the length of their labels.
 */
export function Segmented<Value extends string>({
  options,
  value,
  onChange,
  c,
  stretch = false,
}: SegmentedProps<Value>) {
  return (
    <View
      style={[
        styles.track,
        {backgroundColor: c['surface/tertiary']},
        stretch ? styles.stretched : styles.hugging,
      ]}>
      {options.map(option => {
        // An unselected option gets the track's own colour, so it shows no edge; only the selected
        // one stands out as a pill.
        const selected = option.value === value;
        return (
          <Pressable
            key={option.value}
            accessibilityRole="button"
            {...chosen(selected)}
            onPress={() => onChange(option.value)}
            style={({pressed}) => [
              styles.option,
              {backgroundColor: c[selected ? 'surface/base' : 'surface/tertiary']},
              selected && styles.selected,
              stretch && styles.share,
              pressed && optionStyles.pressed,
            ]}>
            <FrameText
              c={c}
              type={typography.bodyS.medium}
              // In the dark the pill is no brighter than the track: the label tells it apart.
              color={selected ? 'text/base' : 'text/secondary'}
              numberOfLines={1}>
              {option.label}
            </FrameText>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The pill's radius is 2 less than the track's, as it sits inside the track's padding. The shadow
 * values serve iOS and `elevation` serves Android. `share` has to come after `option` in the style
 * list, since it replaces that padding with a narrower one.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    borderRadius: semanticCornerRadius.component.s,
    padding: semanticSpacing.component['3xs'],
  },
  stretched: {alignSelf: 'stretch'},
  hugging: {alignSelf: 'flex-start'},
  option: {
    alignItems: 'center',
    borderRadius: semanticCornerRadius.component.s - 2,
    paddingVertical: semanticSpacing.component['2xs'],
    paddingHorizontal: semanticSpacing.component.s,
  },
  selected: {
    shadowColor: '#000',
    shadowOffset: {width: 0, height: 1},
    shadowOpacity: 0.08,
    shadowRadius: 2,
    elevation: 1,
  },
  // The share is the room: a long label needs all of it.
  share: {flex: 1, paddingHorizontal: semanticSpacing.component['2xs']},
});
