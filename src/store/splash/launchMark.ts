/** Milestones of the start, by name. The browser's and the phone's profilers list them. */
export function launchMark(label: string) {
  globalThis.performance?.mark?.(label);
}
