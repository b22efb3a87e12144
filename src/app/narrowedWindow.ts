/** A phone's screen keeps its width. */
export const followNarrowedWindow = () => () => {};
