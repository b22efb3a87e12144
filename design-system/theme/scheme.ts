/**
 * The two colour schemes, named like the colour tables' keys.
 */
export type Scheme = 'light' | 'dark';
