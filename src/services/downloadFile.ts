import {discardFile, fetchFile, openFile} from '@/device/downloads';
import {safeFileName} from '@/device/files/names';
import {canOpenOutside, openOutside} from '@/device/links';

const PDF = 'application/pdf';
const EXTENSIONS = ['pdf', 'png', 'jpg', 'jpeg'];

type Options = {
  fileName?: string;
  mimeType?: string;
  openAfterDownload?: boolean;
  /** With the file's place on the phone, or the address that was opened in the browser instead. */
  onSuccess?: (place: string) => void;
  onError?: (error: Error) => void;
};

/** The name of an address, with its extension as it is written there. */
function nameOf(url: string, fileName?: string): string {
  const [fromAddress] = url.slice(url.lastIndexOf('/') + 1).split('?');
  const [written = ''] = url.slice(url.lastIndexOf('.') + 1).split('?');
  const extension = EXTENSIONS.includes(written.toLowerCase()) ? written : 'pdf';
  const base = fileName || fromAddress || 'document';
  return safeFileName(base.endsWith(`.${extension}`) ? base : `${base}.${extension}`);
}

/** Gives where the file lies. Rejects for a refusal, and for a web page in place of the file. */
async function store(url: string, {fileName, mimeType = PDF, openAfterDownload = true}: Options) {
  const name = nameOf(url, fileName);
  // A ticket may change under the same address.
  const fresh = `${url}${url.includes('?') ? '&' : '?'}_t=${Date.now()}`;
  const {status, contentType, uri} = await fetchFile(fresh, name);
  if (status >= 400 || contentType.includes('text/html')) {
    discardFile(uri);
    throw new Error(`No file came: status ${status}, ${contentType}`);
  }
  if (openAfterDownload) {
    await openFile(uri, name, mimeType);
  }
  return uri;
}

async function inBrowser(url: string, failure: Error) {
  if ((await canOpenOutside(url)) && (await openOutside(url))) {
    return url;
  }
  throw failure;
}

/**
 * Fetches a file and opens it. What cannot be fetched opens in the browser, which counts too. Gives the
 * file's place, or the address.
 */
export async function downloadFile(url: string, options: Options = {}): Promise<string> {
  try {
    if (!/^https?:/i.test(url)) {
      throw new TypeError('Invalid URL');
    }
    const place = await store(url, options).catch((error: Error) => inBrowser(url, error));
    options.onSuccess?.(place);
    return place;
  } catch (error) {
    options.onError?.(error as Error);
    throw error;
  }
}

export const downloadPdf = (url: string, {fileName = 'document.pdf', ...options}: Options = {}) =>
  downloadFile(url, {...options, fileName, mimeType: PDF});
