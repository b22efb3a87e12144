/**
 * Names the events sent once the keyboard has finished moving.
 */
export const KEYBOARD_SHOWS = 'keyboardDidShow';
export const KEYBOARD_HIDES = 'keyboardDidHide';
