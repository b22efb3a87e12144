import {appendFile} from '@/device/files/form';
import type {LocalFile} from '@/device/files/types';
import {isRecord, text} from '@/records/shape';

/** The fields as a multipart form. A record among them is a file. */
export async function toForm(fields: Record<string, unknown>): Promise<FormData> {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    if (isRecord(value)) {
      await appendFile(form, name, value as LocalFile);
    } else {
      form.append(name, text.read(value) ?? '');
    }
  }
  return form;
}
