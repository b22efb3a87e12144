// The package comes without types.
declare module '@react-native/normalize-colors' {
  /** As 0xrrggbbaa. Nothing for a text that is no colour. */
  export default function normalizeColor(colour: string): number | null;
}
