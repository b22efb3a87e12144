/** A name from outside that cannot leave its folder or hide in it. */
export const safeFileName = (name: string) =>
  name.replace(/[^\p{L}\p{N}._-]+/gu, '_').replace(/^\.+/, '') || 'file';

/** Some packages give a bare path where others expect an address. */
export const encodeFileUri = (uri: string) => (uri.startsWith('/') ? `file://${uri}` : uri);
