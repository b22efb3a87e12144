import {safeFileName} from './names';
import type {Files} from './types';

/** A browser reads a download's address some time after the click. */
const KEPT_MS = 60_000;

async function fetchBlob(uri: string) {
  const response = await fetch(uri);
  if (!response.ok) {
    throw new Error(`The file was refused with status ${response.status}`);
  }
  return response.blob();
}

export const readBase64: Files['readBase64'] = async uri => {
  const blob = await fetchBlob(uri);
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve((reader.result as string).replace(/^data:.*?base64,/, ''));
    reader.onerror = () => reject(new Error('The file cannot be read'));
    reader.readAsDataURL(blob);
  });
};

export const download: Files['download'] = async (url, name) => {
  // A link to another host ignores `download`, and would leave the app.
  const href = URL.createObjectURL(await fetchBlob(url));
  Object.assign(document.createElement('a'), {href, download: safeFileName(name)}).click();
  setTimeout(() => URL.revokeObjectURL(href), KEPT_MS);
  return href;
};

export const saveToGallery: Files['saveToGallery'] = async (uri, name) => {
  await download(uri, name);
  return undefined;
};

export const removeFile: Files['removeFile'] = uri => URL.revokeObjectURL(uri);
