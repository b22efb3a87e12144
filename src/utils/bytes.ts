import {Buffer} from 'buffer';

export const bytesOfBase64 = (text: string): Uint8Array => Buffer.from(text, 'base64');
/** One byte for each character. */
export const bytesOfCharacters = (text: string): Uint8Array => Buffer.from(text, 'latin1');
export const textOfBytes = (bytes: Uint8Array): string => Buffer.from(bytes).toString('utf8');
