let last: Promise<unknown> = Promise.resolve();

/**
 * Every question for a permission goes through here. Android keeps one listener for the answer: a
 * second question, asked while the first is open, leaves one of them without an answer for good.
 */
export function inTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(ask);
  last = answer.catch(() => {});
  return answer;
}
