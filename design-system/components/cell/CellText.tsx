import {StyleSheet} from 'react-native';

import {useColors} from '../../theme/useColors';
import type {ColorKey} from '../../tokens/colors';
import {type TypeEntry, typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';
import {textStyle} from '../base/sides';

const KINDS = {
  label: {type: typography.bodyM.medium, color: 'text/base'},
  caption: {type: typography.bodyS.regular, color: 'text/secondary'},
  value: {type: typography.bodyM.regular, color: 'text/secondary'},
} satisfies Record<string, {type: TypeEntry; color: ColorKey}>;

type Props = {kind: keyof typeof KINDS; text: string; arabic: boolean};

export function CellText({kind, text, arabic}: Props) {
  const colors = useColors();
  const {type, color} = KINDS[kind];
  return (
    <FixedText
      allowFontScaling
      numberOfLines={1}
      style={[
        type[arabic ? 'ar' : 'en'],
        arabic && textStyle(true),
        {color: colors[color]},
        kind === 'value' && styles.value,
      ]}>
      {text}
    </FixedText>
  );
}

const styles = StyleSheet.create({value: {flexShrink: 1}});
