import {
  type ColorKey,
  Cross,
  semanticSize,
  semanticSpacing,
  Separator,
  typography,
} from '@brevant/design-system';
import type {Ref} from 'react';
import {Pressable, StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomTextInput, STAYS_ON_SUBMIT, type TextField} from '@/components/CustomTextInput';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {useText} from '@/hooks/useText';
import {numbered} from '@/screens/shoppingList/pieces/numbered';

const {component} = semanticSpacing;
const HEIGHT = 68;
/** Where the rows' texts begin. */
export const NUMBER_WIDTH = 56;

type Props = {
  /** Of the field that the row has in edit mode. */
  ref?: Ref<TextField>;
  index: number;
  /** Shown outside edit mode; `draft` is shown in it. */
  value: string;
  draft: string;
  focused: boolean;
  placeholder?: string;
  /** The colour of `value`. */
  placeholderTextColor?: ColorKey;
  showClearButton?: boolean;
  onChangeDraft: (draft: string) => void;
  onSubmit: () => void;
  onClear: () => void;
  onSelect: () => void;
};

/** One numbered line of the note, to read or to edit in place. */
export function NoteKeywordRow({ref, index, focused, showClearButton = true, ...props}: Props) {
  const text = useText();
  const {colors, locale} = useDesignSystem();
  return (
    <View style={styles.row}>
      <TokenText type={typography.bodyL.accent} isCentred style={styles.number}>
        {numbered(index)}
      </TokenText>
      <View style={styles.content}>
        {focused ? (
          <CustomTextInput
            ref={ref}
            {...STAYS_ON_SUBMIT}
            accessibilityLabel={props.placeholder}
            placeholder={props.placeholder}
            placeholderTextColor={colors['text/tertiary']}
            returnKeyType="next"
            autoCorrect={false}
            autoCapitalize="sentences"
            allowFontScaling={false}
            value={props.draft}
            onChangeText={props.onChangeDraft}
            onSubmitEditing={props.onSubmit}
            style={[typography.bodyM.medium[locale], styles.line, {color: colors['text/base']}]}
          />
        ) : (
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.8}
            onPress={props.onSelect}
            style={styles.line}>
            <TokenText
              type={typography.bodyM.medium}
              color={props.placeholderTextColor}
              numberOfLines={1}>
              {props.value}
            </TokenText>
          </TouchableOpacity>
        )}
        {showClearButton && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={
              focused ? text('clear', 'Clear') : `${text('remove', 'Remove')}, ${props.value}`
            }
            hitSlop={12}
            onPress={props.onClear}>
            <Cross size={semanticSize.icon.m} color={colors['icon/tertiary']} />
          </Pressable>
        )}
        <Separator focus={focused} style={styles.separator} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  number: {width: NUMBER_WIDTH},
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: component.s,
    marginEnd: component.l,
  },
  line: {flex: 1, justifyContent: 'center', minWidth: 0, height: HEIGHT},
  separator: {position: 'absolute', bottom: 0, start: 0, end: 0, pointerEvents: 'none'},
});
