/** A phone opens the design system's showcase from the developer settings. */
export const Showcase = null;
