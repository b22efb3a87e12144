import {type AxiosError, isAxiosError} from 'axios';

import {isRTL} from '@/device/direction';

/** What the back end says of a refusal. Every field may be missing. */
type RefusalBody = {
  message_en?: string;
  errorString?: string;
  message?: string;
  errorCode?: string;
  status?: number;
};

type ErrorText = {message: string; code: string | undefined; statusText: string | undefined};

/** Rejection of both clients after an answer: the error's own fields with these laid over them. */
export type Refusal = Omit<AxiosError<RefusalBody>, keyof ErrorText> & ErrorText;

/** Rejection of both clients: the bare text when no answer reached the app, else the refusal. */
export type ApiError = string | Refusal;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

export const checkInternetError = (): string =>
  isRTL() ? 'لا يوجد اتصال بالانترنت' : 'Check your internet connection';

/** The three fields that callers read, from an error that has an answer. */
export function handleError(error: AxiosError): ErrorText {
  const body: RefusalBody = isRecord(error.response?.data) ? error.response.data : {};
  return {
    message:
      body.message_en ||
      body.errorString ||
      body.message ||
      (isRTL() ? 'حدث خطأ ما! حاول مرة أخري.' : 'Something went wrong! Try again later.'),
    code: error.response?.status === undefined ? error.code : String(error.response.status),
    statusText: body.errorCode,
  };
}

/** Ends every failed request of both clients in the one shape. */
export function errorHandler(error: unknown): Promise<never> {
  const rejection: ApiError =
    isAxiosError<RefusalBody>(error) && error.response
      ? // oxlint-disable-next-line no-misused-spread -- only the error's own fields are wanted
        {...error, ...handleError(error)}
      : checkInternetError();
  // Request actions and screens compare these values; an Error object would lose the bare text.
  // oxlint-disable-next-line prefer-promise-reject-errors
  return Promise.reject(rejection);
}
