import {type ComponentPropsWithRef, use, useLayoutEffect, useState} from 'react';
import {Platform, type StyleProp, TextInput, type TextStyle} from 'react-native';

import {PlACEHOLDER} from '@/constants/palette';
import {inputStart} from '@/device/direction';

import {SubmitContext} from './form/Form';
import {type TextLook, textStyle} from './theme/textStyle';

export type CustomTextInputProps = Omit<
  ComponentPropsWithRef<typeof TextInput>,
  'style' | 'textAlign'
> &
  Pick<TextLook, 'type' | 'color'> & {style?: StyleProp<TextStyle>};

/** What a `ref` to the field gives. */
export type TextField = TextInput;

/** Keeps the cursor and the keyboard after Enter. A browser knows only the older of the two props. */
export const STAYS_ON_SUBMIT = {submitBehavior: 'submit', blurOnSubmit: false} as const;

const BARE = {
  textAlign: inputStart,
  outlineStyle: 'solid',
  outlineWidth: 0,
  padding: 0,
  minWidth: 0, // A browser's field is some 20 letters wide, and a narrower box scrolls when it is focused.
} as const;

/** A browser lets a field of several lines grow with its text only when told. */
const GROWING = {fieldSizing: 'content'} as TextStyle;

/** Some browsers cannot do that yet: they get about as many rows as the text takes on a phone. */
const LETTERS_IN_ROW = 25;
const rowsOf = (text = '') =>
  text.split('\n').reduce((rows, line) => rows + Math.ceil((line.length || 1) / LETTERS_IN_ROW), 0);

/**
 * A browser cuts a field of one line at the height of that line, and the feet of Arabic letters with
 * it. It heeds a line height only where the field has no height of its own.
 */
const oneLine = (height: TextStyle['height'], lineHeight?: number): TextStyle =>
  Platform.OS === 'web'
    ? {lineHeight, ...(height !== undefined && {minHeight: height, maxHeight: height})}
    : {height};

/** So many fit into the lowest box of fixed height. */
const ROWS_IN_BOX = 2;

/**
 * A sheet is drawn a moment after its owner. A field that waited there for its new text would write the old
 * one back with every letter: the caret moves, and a phone's keyboard loses letters or writes them twice.
 */
function useTypedAtOnce({value, onChangeText}: CustomTextInputProps) {
  const [typed, setTyped] = useState<string>();
  useLayoutEffect(() => {
    if (typed !== undefined) {
      // oxlint-disable-next-line react/set-state-in-effect -- by the next drawing the sheet has it too
      setTyped(undefined);
    }
  }, [typed]);
  return {
    value: value === undefined ? undefined : (typed ?? value),
    onChangeText(text: string) {
      setTyped(text);
      onChangeText?.(text);
    },
  };
}

/** A bare text field in the app's type; its box is up to the caller. */
export function CustomTextInput({type, color, style, ...others}: CustomTextInputProps) {
  const typing = useTypedAtOnce(others);
  const {lineHeight, height, ...look} = textStyle({type, color}, [BARE, style]);
  const submit = use(SubmitContext);
  const submitForm = submit && !others.multiline ? () => void submit() : undefined;
  // An iPhone brings a field of several lines above its keyboard only if the field does not scroll by itself.
  const isShortNote =
    others.multiline &&
    height !== undefined &&
    others.value !== undefined &&
    rowsOf(others.value) <= ROWS_IN_BOX;
  return (
    <TextInput
      allowFontScaling={false}
      placeholderTextColor={PlACEHOLDER}
      {...others}
      {...typing}
      scrollEnabled={!isShortNote}
      // On Android it would hold the field at that height.
      numberOfLines={Platform.OS === 'web' && others.multiline ? rowsOf(others.value) : undefined}
      onSubmitEditing={others.onSubmitEditing ?? submitForm}
      // On a phone, a line height moves the text of a single line out of the middle.
      style={[
        look,
        others.multiline ? [{height, lineHeight}, GROWING] : oneLine(height, lineHeight),
      ]}
    />
  );
}
