import type {AppendFile} from './types';

export const appendFile: AppendFile = async (form, field, {uri, name, type}) =>
  form.append(field, new File([await (await fetch(uri)).blob()], name, {type}));
