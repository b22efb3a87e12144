/** One byte for each character. */
export const bytesOfCharacters = (text: string) =>
  new Uint8Array(text.length).map((_, index) => text.charCodeAt(index));

/** Also takes the alphabet of addresses, line breaks and missing padding. */
export const bytesOfBase64 = (text: string) =>
  bytesOfCharacters(
    atob(
      text
        .replaceAll('-', '+')
        .replaceAll('_', '/')
        .replace(/[^A-Za-z\d+/]/g, ''),
    ),
  );

/** A call takes only so many arguments. */
const SLICE = 8192;

export function base64OfBytes(bytes: Uint8Array) {
  let characters = '';
  for (let at = 0; at < bytes.length; at += SLICE) {
    characters += String.fromCharCode(...bytes.subarray(at, at + SLICE));
  }
  return btoa(characters);
}

export const bytesOfText = (text: string) => new TextEncoder().encode(text);
export const textOfBytes = (bytes: Uint8Array) => new TextDecoder().decode(bytes);

export const joinBytes = (...parts: Uint8Array[]) =>
  Uint8Array.from(parts.flatMap(part => [...part]));
