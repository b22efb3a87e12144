import {type AxiosError, type AxiosResponse, isAxiosError} from 'axios';

import {isRTL} from '@/device/direction';
import {
  converted,
  either,
  isRecord,
  jsonText,
  number,
  opaque,
  type Read,
  record,
  text,
} from '@/records/shape';

import {givesReason, mayHaveCharged} from './mayHaveCharged';
import {isRefused} from './replyText';

/** What the back end says of a refusal. Every field may be missing. */
const refusalBody = record({
  // Some routes wrap the text in a second record.
  message_en: either(
    text,
    converted(record({message_en: text}), inner => inner.message_en),
  ),
  errorString: text,
  message: text,
  errorCode: text,
  error_code: text,
  data: record({error_code: text}),
  status: number,
});

type ErrorText = {message: string; code: string | undefined; statusText: string | undefined};

/** Rejection of both clients after an answer. It holds nothing of the request, such as its token. */
export type Refusal = ErrorText & {
  /** Of a refusal inside a 2xx: see `asCertain`. */
  isPlainNo?: boolean;
  response: {status: number; data: Read<typeof refusalBody> & Record<string, unknown>};
};

/** Rejection of both clients: the bare text when no answer reached the app, else the refusal. */
export type ApiError = string | Refusal;

export const isRefusal = (error: unknown): error is Refusal =>
  isRecord(error) && isRecord(error.response);

const statusOf = (error: unknown) => (isRecord(error) ? Number(error.code) : 0);

/** The back end has said no. After no answer, an unreadable one or a 5xx, nothing is known. */
export const isCertainRefusal = (error: unknown) => statusOf(error) >= 300 && statusOf(error) < 500;

/** An answer came, but said nothing that the app could read. */
export const isEmptyAnswer = (error: unknown) => statusOf(error) >= 200 && statusOf(error) < 300;

/** A no by its status, or one that gives its reason. */
const isPlainNo = ({data, config}: Answer, {code, message}: ErrorText) =>
  !mayHaveCharged(data, jsonText(opaque).read(config?.data)) &&
  (isCertainRefusal({code}) ||
    (isEmptyAnswer({code}) && isRecord(data) && isRefused(data) && givesReason(message)));

/**
 * For requests that may cost something, as `.catch(asCertain)`: a plain no inside a 200 is as certain as a
 * 4xx, and one that tells of an order or a payment as well is not certain at all.
 */
export function asCertain(error: unknown): never {
  const {isPlainNo: isNo, code} = (isRecord(error) ? error : {}) as Partial<Refusal>;
  const certain = isCertainRefusal({code}) ? code : '400';
  throw isNo === undefined ? error : {...(error as Refusal), code: isNo ? certain : '200'};
}

/** The back end does not know the token, or not any more. */
export const isUnauthorised = (error: unknown) => statusOf(error) === 401;

/** The same, unless the refusal has a name: "session_expired" is said of a ride's price, not of the customer. */
export const hasSessionEnded = (error: unknown) =>
  isUnauthorised(error) && isRecord(error) && !error.statusText;

/** A 302 is the back end's "not this way". */
export const isNotThisWay = (error: unknown) => statusOf(error) === 302;

/** Nobody waits for the answer any more: the page has closed, or the customer has left. */
export class Cancelled extends Error {
  // Request actions know a cancelled request by this name.
  name = 'AbortError';
}

export const isCancelled = (error: unknown): boolean =>
  isRecord(error) && error.name === 'AbortError';

/**
 * A request that has failed may have lost only its answer: where `hasHappened` finds that, it has not
 * failed. Use it as `.catch(unlessIt(hasHappened))`.
 */
export const unlessIt = (hasHappened: () => Promise<boolean>) => async (error: unknown) => {
  if (isCancelled(error) || isCertainRefusal(error) || !(await hasHappened().catch(() => false))) {
    throw error;
  }
};

export const checkInternetError = (): string =>
  isRTL() ? 'لا يوجد اتصال بالانترنت' : 'Check your internet connection';

export const defaultErrorText = (): string =>
  isRTL() ? 'حدث خطأ ما! حاول مرة أخري.' : 'Something went wrong! Try again later.';

/** For an answer that may still come. */
export const longWaitText = (): string =>
  isRTL() ? 'يستغرق هذا وقتًا أطول من المعتاد' : 'This takes longer than usual';

/** Of what a failure says: the network may have failed, or nobody knows, so another try may bring it. */
export const mayPass = (failure: string): boolean =>
  ['', checkInternetError(), longWaitText()].includes(failure);

/** For a customer whose session has ended. */
export const sessionEndedText = (): string =>
  isRTL() ? 'يرجى تسجيل الدخول مجدداً' : 'Please sign in again';

/** What a failure says. For one without words the step's own text says more than the client's. */
export const wordsOr = (message: string, fallback: string) =>
  message && message !== defaultErrorText() ? message : fallback;

type Answer = Pick<AxiosResponse<unknown>, 'status' | 'data'> & {config?: {data?: unknown}};

/** The three fields that callers read, from an error that has an answer. */
function handleError({response, code}: {response?: Answer; code?: string}): ErrorText {
  const body = refusalBody.read(response?.data) ?? {};
  return {
    message: body.message_en || body.errorString || body.message || defaultErrorText(),
    code: response?.status === undefined ? code : String(response.status),
    // Routes name the reason at one of three places.
    statusText: body.errorCode ?? body.error_code ?? body.data?.error_code,
  };
}

/** A refused or unreadable answer. Inside a 2xx, the status that the body names is the code. */
export function failureOf(answer: Answer): Refusal {
  const {status, data} = answer;
  const body = refusalBody.read(data) ?? {};
  const named = status < 300 && body.status !== undefined && body.status >= 300 && body.status;
  const response = {status: named || status, data: body};
  const told = handleError({response});
  return {...told, response, ...(status < 300 && {isPlainNo: isPlainNo(answer, told)})};
}

/** Ends every failed request of both clients in the one shape. */
export function errorHandler(error: AxiosError): Promise<never> {
  const rejection: ApiError =
    isAxiosError(error) && error.response ? failureOf(error.response) : checkInternetError();
  // Request actions and screens compare these values; an Error object would lose the bare text.
  // oxlint-disable-next-line prefer-promise-reject-errors
  return Promise.reject(rejection);
}
