import {fitted} from './fitted';
import type {Photo, PickOptions} from './types';

/** Choosing a file and downloading one need no permission. */
export const askPermission: Photo['askPermission'] = async () => 'granted';

function chooseFile({source, kind}: PickOptions) {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = kind === 'video' ? 'video/*' : 'image/*';
  input.hidden = true;
  if (source === 'camera') {
    input.setAttribute('capture', 'environment');
  }
  // Safari reports nothing of a field that is not in the page.
  document.body.append(input);
  return new Promise<File | undefined>(resolve => {
    input.onchange = input.oncancel = () => resolve(input.files?.[0]);
    // Safari ignores `click()` once a sheet has closed after the press. Older browsers have only that.
    (input.showPicker ?? input.click).call(input);
  }).finally(() => input.remove());
}

async function scaledDown(file: File, options: PickOptions): Promise<Blob> {
  const picture = await createImageBitmap(file);
  const size = fitted(picture, options, file.type);
  if (!size) {
    return file;
  }
  const canvas = new OffscreenCanvas(size.width, size.height);
  canvas.getContext('2d')?.drawImage(picture, 0, 0, size.width, size.height);
  return canvas.convertToBlob({type: 'image/jpeg', quality: options.quality});
}

export const pickMedia: Photo['pickMedia'] = async options => {
  const file = await chooseFile(options);
  if (!file) {
    return undefined;
  }
  options.onReading?.();
  const blob = options.maxSide && options.kind !== 'video' ? await scaledDown(file, options) : file;
  return {uri: URL.createObjectURL(blob), name: file.name, type: blob.type, size: blob.size};
};
