/** Tells a late answer from one that is still wanted. One for each purpose: reload, page, details. */
export type Answers = {
  /** Starts a question; the result says, after each wait, whether it is still the latest one. */
  begin: () => () => boolean;
  /** Nobody waits any more: the screen has closed, or the question has changed. */
  cancel: () => void;
};

export function createAnswers(): Answers {
  let current = 0;
  return {
    begin: () => {
      const question = ++current;
      return () => question === current;
    },
    cancel: () => {
      current++;
    },
  };
}
