/** One service's failure is logged and stops nothing else. */
export function attempt(label: string, act: () => void) {
  try {
    act();
  } catch (error) {
    console.error(label, error);
  }
}

/** How services that know only texts get a value. */
export const asText = (value: unknown): string =>
  typeof value === 'string' ? value : JSON.stringify(value);
