/** What a caller can do with a field. */
export type FieldHandle = {focus: () => void};
