/** Phones leave covered views alone as soon as they are hidden from screen readers. */
export const setInert = (_view: unknown, _isInert: boolean) => {};
