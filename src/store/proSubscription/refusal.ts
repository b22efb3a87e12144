import type {Card} from '@/records/common';
import {type ProRefusal, proRefusal} from '@/records/pro';
import {isRecord} from '@/records/shape';

/** How a request fails that the back end refuses for a reason of the membership's own. */
export type ProFailure = {
  proConfigError: ProRefusal['error'];
  details: Partial<Card>;
  message?: string;
};

export const isProFailure = (error: unknown): error is ProFailure =>
  isRecord(error) && error.proConfigError !== undefined;

export const isProRefusal = (data: unknown): data is ProRefusal =>
  proRefusal.read(data) !== undefined;

export const failureOfRefusal = ({error, details}: ProRefusal): ProFailure => ({
  proConfigError: error,
  details: details ?? {},
});

export function throwIfSubscribeCodeBusinessError(body: unknown) {
  const refusal = proRefusal.read(body);
  if (refusal) {
    const message = refusal.message || refusal.details?.description || 'Request failed';
    throw Object.assign(new Error(message), failureOfRefusal(refusal));
  }
}
