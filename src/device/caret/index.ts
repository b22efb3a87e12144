import type {KeepCaret} from './types';

/** A phone's field keeps its caret when its text is replaced. */
export const keepCaret: KeepCaret = () => {};

/** Whoever touches a field goes on behind its text, or where they aim. Gives the function that ends it. */
export const followCaret = () => () => {};
