/** Whether the customer has called the assistant, by any of its names. */
export function checkWakeWord(heard: string, wakeWords: readonly string[]): boolean {
  const said = heard.toLowerCase();
  return wakeWords.some(word => word !== '' && said.includes(word.toLowerCase()));
}
