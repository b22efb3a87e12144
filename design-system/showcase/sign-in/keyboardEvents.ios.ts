/** iOS tells in time to move along with the keyboard. */
export const KEYBOARD_SHOWS = 'keyboardWillShow';
export const KEYBOARD_HIDES = 'keyboardWillHide';
