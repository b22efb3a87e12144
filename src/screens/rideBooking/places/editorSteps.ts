/** What the editor of a saved place shows. */
export enum EditorStep {
  search = 1,
  map = 2,
  name = 3,
}
