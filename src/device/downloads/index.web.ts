import type {Downloads} from './types';

/** A browser reads a download's address some time after the click. */
const KEPT_MS = 60_000;

export const fetchFile: Downloads['fetchFile'] = async address => {
  const response = await fetch(address);
  return {
    status: response.status,
    contentType: (response.headers.get('Content-Type') ?? '').toLowerCase(),
    uri: URL.createObjectURL(await response.blob()),
  };
};

export const openFile: Downloads['openFile'] = async (href, download) => {
  Object.assign(document.createElement('a'), {href, download}).click();
  setTimeout(() => URL.revokeObjectURL(href), KEPT_MS);
};

export const discardFile: Downloads['discardFile'] = uri => URL.revokeObjectURL(uri);
