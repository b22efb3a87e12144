/** Some recognisers repeat with each sentence what came before it. */
export const joinSentences = (sentences: readonly string[]): string =>
  sentences.reduce((all, next) => {
    const sentence = next.trim();
    return sentence.toLowerCase().startsWith(all.toLowerCase())
      ? sentence
      : `${all} ${sentence}`.trim();
  }, '');
