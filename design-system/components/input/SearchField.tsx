import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import {Search} from '../../icons/Search';
import {useColors} from '../../theme/useColors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {semanticStroke} from '../../tokens/stroke';
import {typography} from '../../tokens/typography';
import {ClearButton} from '../base/ClearButton';
import {EdgeFade} from '../base/EdgeFade';
import {inputStyle} from '../base/sides';
import {TextMeasure} from '../base/TextMeasure';
import {useOverflow} from '../base/useOverflow';
import {cutSide} from './cutSide';
import type {FieldHandle} from './fieldHandle';
import {FieldPress} from './FieldPress';
import {FieldText} from './FieldText';

type SearchFieldProps = Pick<TextInputProps, 'autoFocus' | 'onSubmitEditing'> & {
  ref?: Ref<FieldHandle>;
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  arabic?: boolean;
  /** Called after the clear button has emptied the query. */
  onClear?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function SearchField({
  ref,
  value,
  onChangeText,
  arabic = false,
  placeholder = arabic ? 'بحث' : 'Search',
  onClear,
  style,
  ...textFieldProps
}: SearchFieldProps) {
  const colors = useColors();
  const input = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);
  const {isCut, onAreaLayout, onTextMeasure} = useOverflow();

  const type = typography.bodyM.medium[arabic ? 'ar' : 'en'];
  const filled = value.length > 0;

  useImperativeHandle(ref, () => ({focus: () => input.current?.focus()}));

  return (
    <FieldPress
      input={input}
      style={({pressed}) => [
        styles.container,
        focused
          ? {...styles.focused, borderColor: colors['border/focus']}
          : {backgroundColor: colors[pressed ? 'surface/tertiary' : 'surface/secondary']},
        focused && {backgroundColor: colors['surface/base']},
        filled && styles.filled,
        style,
      ]}>
      <View style={styles.content}>
        <Search size={semanticSize.icon.m} color={colors['icon/tertiary']} />
        <View style={styles.inputWrap} onLayout={onAreaLayout}>
          <FieldText
            ref={input}
            type={type}
            value={value}
            onChangeText={onChangeText}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            placeholder={placeholder}
            placeholderTextColor={colors[focused ? 'text/tertiary' : 'text/secondary']}
            returnKeyType="search"
            aria-label={placeholder}
            style={[inputStyle(arabic), {color: colors['text/base']}]}
            {...textFieldProps}
          />
          {filled && isCut && (
            <EdgeFade
              id="sfFade"
              color={colors[focused ? 'surface/base' : 'surface/secondary']}
              side={cutSide(value, focused, arabic)}
              width={semanticSpacing.component.s}
            />
          )}
        </View>
      </View>
      {filled && (
        <ClearButton
          arabic={arabic}
          size={semanticSize.icon.s}
          onPress={() => {
            onChangeText('');
            onClear?.();
          }}
        />
      )}
      <TextMeasure text={value} style={type} onMeasure={onTextMeasure} />
    </FieldPress>
  );
}

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    height: semanticSize.component.m,
    borderRadius: semanticCornerRadius.full,
    // Grows by the ring's width while there is none, so that the content never moves.
    paddingHorizontal: semanticSpacing.component.m + semanticStroke.l,
  },
  focused: {borderWidth: semanticStroke.l, paddingHorizontal: semanticSpacing.component.m},
  filled: {gap: semanticSpacing.component.s},
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: semanticSpacing.component.xs,
  },
  inputWrap: {flex: 1, minWidth: 0, overflow: 'hidden'},
});
