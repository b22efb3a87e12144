/**
 * The blur radius by name, read-only to the type checker.
 */
export const blurRadius = {default: 16} as const;
