/** Keeps the Tab key, too, out of what is covered. */
export const setInert = (view: unknown, isInert: boolean) => {
  if (view instanceof HTMLElement) {
    view.toggleAttribute('inert', isInert);
  }
};
