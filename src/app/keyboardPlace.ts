/** On a phone a screen reader keeps its own place. */
export const followKeyboardPlace = () => () => {};
