import {Keyboard, type ScrollViewProps, type ViewProps} from 'react-native';

import type {ArrowSteps, KeyPress} from './types';

/** Lets a keyboard work the controls as a browser's own. Gives the function that ends it. */
export const followKeys = () => () => {};

/**
 * Whether a key pressed in a field of several lines sends its text. A phone's keyboard starts a new
 * line with Enter; a browser's does with Shift and Enter.
 */
export const isSendKey = (_event: KeyPress): boolean => false;

/**
 * Makes room after a text was sent, or for a list that is moved. Whoever writes on a real keyboard
 * stays in the field.
 */
export const closeKeyboard = () => Keyboard.dismiss();

/** For a scroll view: the finger that moves it closes the keyboard. */
export const dragClosesKeyboard: ScrollViewProps = {keyboardDismissMode: 'on-drag'};

/** Whoever has a mouse has a real keyboard too: no other one would rise and cover the page. */
export const hasMouse = (): boolean => false;

/** For what is set step by step: a browser's arrow keys do what a phone's screen reader does by its actions. */
export const useArrowSteps: ArrowSteps = () => ({});

/** For the parts of such a thing: a browser's keys skip them. A keyboard at an Android phone needs them. */
export const skippedByKeys: ViewProps = {};
