import {encodeFileUri} from './names';
import type {AppendFile} from './types';

/** A phone's form takes the file's address, and reads it while it sends. */
export const appendFile: AppendFile = async (form, field, {uri, name, type}) =>
  form.append(field, {uri: encodeFileUri(uri), name, type} as unknown as Blob);
