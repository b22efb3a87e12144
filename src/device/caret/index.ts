import type {KeepCaret} from './types';

/** A phone's field keeps its caret when its text is replaced. */
export const keepCaret: KeepCaret = () => {};
