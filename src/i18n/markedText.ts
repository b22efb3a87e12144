/** Cuts a text at its marks: "for #free# today" has the marked run "free". */
export const markedRuns = (text: string, mark: string) =>
  text
    .split(mark)
    .map((run, index) => ({text: run, isMarked: index % 2 === 1}))
    .filter(run => run.text !== '');
