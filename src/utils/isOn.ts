/** The back end writes a switch as a number, a text or a boolean. */
export const isOn = (value: unknown): boolean => value === 1 || value === '1' || value === true;
