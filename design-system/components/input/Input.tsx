import {type ReactNode, useRef, useState} from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import {Attention} from '../../icons/Attention';
import {useColors} from '../../theme/useColors';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {ClearButton} from '../base/ClearButton';
import {EdgeFade} from '../base/EdgeFade';
import {MessageLine} from '../base/MessageLine';
import {inputStyle} from '../base/sides';
import {slotIcon} from '../base/slotIcon';
import {TextMeasure} from '../base/TextMeasure';
import {useOverflow} from '../base/useOverflow';
import {cutSide} from './cutSide';
import {LETTER_ROOM, readsHints} from './fieldPlatform';
import {FieldPress} from './FieldPress';
import {FieldText} from './FieldText';
import {FloatingLabel, VALUE_TOP} from './FloatingLabel';
import {Underline} from './Separator';

type InputProps = Omit<TextInputProps, 'style' | 'value' | 'onChangeText'> & {
  value: string;
  onChangeText: (text: string) => void;
  label?: string;
  caption?: string;
  error?: boolean;
  /** Takes the caption's place while there is an error. */
  errorMessage?: string;
  disabled?: boolean;
  arabic?: boolean;
  leadIcon?: ReactNode;
  trailIcon?: ReactNode;
  onTrailPress?: () => void;
  /** Called after the clear button has emptied the value. */
  onClear?: () => void;
  /** The colour behind the field, into which a value that is too long melts. */
  surfaceColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** A text field on one line whose label rises when there is something to read below it. */
export function Input({
  value,
  onChangeText,
  label,
  caption,
  error = false,
  errorMessage,
  disabled = false,
  arabic = false,
  leadIcon,
  trailIcon,
  onTrailPress,
  onClear,
  surfaceColor,
  style,
  onFocus,
  onBlur,
  secureTextEntry,
  ...textFieldProps
}: InputProps) {
  const colors = useColors();
  const input = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);
  const {isCut, onAreaLayout, onTextMeasure} = useOverflow();

  const type = typography.bodyM.medium[arabic ? 'ar' : 'en'];
  const filled = value.length > 0;
  const showsError = error && errorMessage !== undefined && errorMessage !== '';
  const message = showsError ? errorMessage : caption;
  const iconColor = colors[disabled ? 'icon/tertiary' : 'icon/secondary'];

  const clear = () => {
    onChangeText('');
    onClear?.();
    input.current?.focus();
  };

  const renderTrail = () => {
    if (trailIcon) {
      return (
        <Pressable hitSlop={8} disabled={disabled || !onTrailPress} onPress={onTrailPress}>
          {slotIcon(trailIcon, {size: semanticSize.icon.m, color: iconColor, arabic})}
        </Pressable>
      );
    }
    if (error) {
      return <Attention size={semanticSize.icon.m} color={colors['icon/error']} />;
    }
    return (
      focused &&
      filled &&
      !disabled && <ClearButton arabic={arabic} size={semanticSize.icon.s} onPress={clear} />
    );
  };

  return (
    <View style={[styles.root, style]}>
      <FieldPress input={input} disabled={disabled} style={styles.field}>
        {slotIcon(leadIcon, {size: semanticSize.icon.l, color: iconColor, arabic})}
        <View style={styles.content}>
          <View style={styles.valueWrap} onLayout={onAreaLayout}>
            <FieldText
              ref={input}
              type={type}
              value={value}
              onChangeText={onChangeText}
              onFocus={event => {
                setFocused(true);
                onFocus?.(event);
              }}
              onBlur={event => {
                setFocused(false);
                onBlur?.(event);
              }}
              secureTextEntry={secureTextEntry}
              editable={!disabled}
              aria-label={label}
              accessibilityHint={message}
              aria-disabled={disabled}
              style={[
                inputStyle(arabic),
                {color: colors[disabled ? 'text/tertiary' : 'text/base']},
              ]}
              {...textFieldProps}
            />
            {isCut && filled && !secureTextEntry && (
              <EdgeFade
                id="inputFade"
                color={surfaceColor ?? colors['surface/base']}
                side={cutSide(value, focused, arabic)}
                width={semanticSpacing.component.xl}
              />
            )}
          </View>
          <FloatingLabel text={label} arabic={arabic} floating={focused || filled} />
          {/* A masked value must not stand in the open beside its field. */}
          {!secureTextEntry && <TextMeasure text={value} style={type} onMeasure={onTextMeasure} />}
        </View>
        {renderTrail()}
        <Underline focus={focused && !disabled} error={error} />
      </FieldPress>
      {message !== undefined && message !== '' && (
        <MessageLine message={message} isError={showsError} arabic={arabic} isHidden={readsHints} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  root: {alignSelf: 'stretch', gap: semanticSpacing.component['2xs']},
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: semanticSize.component.l,
    gap: semanticSpacing.component.s,
  },
  content: {flex: 1, minWidth: 0, alignSelf: 'stretch'},
  valueWrap: {
    position: 'absolute',
    top: VALUE_TOP - LETTER_ROOM,
    start: 0,
    end: 0,
    overflow: 'hidden',
  },
});
