import {isRTL} from '@/device/direction';
import type {Route} from '@/records/route';
import {type AnyShape, isRecord, type Read} from '@/records/shape';
import {ask, type AskOptions} from '@/services/api/ask';
import {hasSessionEnded, isCancelled} from '@/services/api/errors';
import {givesReason, mayHaveCharged} from '@/services/api/mayHaveCharged';

/** How every failed flight request ends. */
export type FlightRejection = {
  message: string;
  status?: number | string;
  /** Of an answer with a success status: it is a plain no, so nothing was booked. */
  isRefusal?: boolean;
  /** As other requests name it, for those who lead to the sign-in. */
  code?: '401';
};

export const flightErrorText = (): string =>
  isRTL() ? 'حدث خطأ ما. يرجى المحاولة مرة أخرى.' : 'Something went wrong. Please try again.';

const DEEPEST = 6;
const MESSAGE_FIELDS = ['errorString', 'error_message', 'detail', 'message'];

const fieldOf = (value: unknown, name: string): unknown =>
  isRecord(value) ? value[name] : undefined;

/** What can be shown of a message, whatever it is wrapped in. */
function wordsOf(value: unknown): string {
  if (Array.isArray(value)) {
    return value.map(wordsOf).filter(Boolean).join(' ');
  }
  return typeof value === 'string' ? value : '';
}

/** The text to show for an answer, an error or a rejection; empty when there is none. */
export function extractBeErrorMessage(value: unknown, depth = 0): string {
  if (!value || depth > DEEPEST) {
    return '';
  }
  const body = fieldOf(fieldOf(value, 'response'), 'data');
  const sources = [value, body];
  const candidates = [
    ...sources.map(source => fieldOf(source, 'message_en')),
    ...sources.map(source => fieldOf(fieldOf(source, 'error'), 'message_en')),
    ...MESSAGE_FIELDS.flatMap(name => sources.map(source => fieldOf(source, name))),
    ...sources.map(source => fieldOf(fieldOf(source, 'error'), 'message')),
  ];
  const inner = [
    ...sources.map(source => {
      const errors = fieldOf(source, 'errors');
      return Array.isArray(errors) ? (errors[0] as unknown) : undefined;
    }),
    ...sources.map(source => fieldOf(source, 'error')).filter(isRecord),
    ...[fieldOf(value, 'data'), fieldOf(value, 'payload')].filter(isRecord),
  ];
  return (
    candidates.map(wordsOf).find(Boolean) ??
    inner
      .map(one => (typeof one === 'string' ? one : extractBeErrorMessage(one, depth + 1)))
      .find(Boolean) ??
    ''
  );
}

function toStatusNumber(body: Record<string, unknown>): number | undefined {
  const named = body.status ?? body.status_code ?? body.code;
  const status = Number(named);
  return named === undefined || named === null || !Number.isFinite(status) ? undefined : status;
}

const isFilled = (value: unknown) =>
  Array.isArray(value) ? value.length > 0 : isRecord(value) ? Object.keys(value).length > 0 : value;

const ERROR_FIELDS = [
  'errorString',
  'error_message',
  'error_en',
  'errors',
  'exception',
  'message_en_error',
];

/** An answer that always carries an empty list or record of errors reports none. */
const hasAnyErrorShape = (body: Record<string, unknown>) =>
  body.success === false ||
  body.error === true ||
  (isRecord(body.error) && Object.keys(body.error).length > 0) ||
  ERROR_FIELDS.some(name => isFilled(body[name]));

/** A paid booking or its payment page is a result too, whatever words come with it. */
const RESULTS = ['data', 'flights', 'suggestions', 'passenger_form'];
const hasResult = (body: Record<string, unknown>) =>
  body.payment_successful === true ||
  [fieldOf(body.html, 'href'), body.booking_id, body.token].some(Boolean) ||
  RESULTS.some(name => isFilled(body[name]));

/** What an answer with a success status refuses, or nothing. */
export function refusalIn(
  body: Record<string, unknown>,
  asked?: Record<string, unknown>,
): FlightRejection | undefined {
  const status = toStatusNumber(body);
  const message = extractBeErrorMessage(body);
  const hasStatus = status !== undefined && status >= 400;
  const isNo = hasStatus || hasAnyErrorShape(body);
  if (!isNo && (message.trim() === '' || body.success === true || hasResult(body))) {
    return undefined;
  }
  // Mere words may be those of a booking that was made.
  const isPlain = isNo || body.payment_successful === false || Boolean(body.error);
  const hasReason = hasStatus ? status < 500 : givesReason(message);
  return {
    message: message || flightErrorText(),
    status,
    isRefusal: isPlain && hasReason && !mayHaveCharged(body, asked),
  };
}

/** Asks the flight back end, whose refusals come in many forms; all of them reject alike. */
export async function handleFlightRequest<Body, Reply extends AnyShape>(
  route: Route<Body, Reply>,
  body: Body,
  options: AskOptions,
  reject: (rejection: FlightRejection) => unknown,
): Promise<Read<Reply>> {
  try {
    const reply = await (ask as (...given: unknown[]) => Promise<Read<Reply>>)(
      route,
      body,
      options,
    );
    const refusal = refusalIn(reply as Record<string, unknown>, body as Record<string, unknown>);
    // The type of a rejected request action is not that of its answer.
    return refusal ? (reject(refusal) as Read<Reply>) : reply;
  } catch (error) {
    if (isCancelled(error)) {
      throw error;
    }
    const response = fieldOf(error, 'response');
    const status = fieldOf(response, 'status') ?? fieldOf(error, 'code');
    return reject({
      // The body first: the client has words of its own for a refusal whose words it does not find.
      message:
        extractBeErrorMessage(fieldOf(response, 'data')) ||
        extractBeErrorMessage(error) ||
        flightErrorText(),
      ...((typeof status === 'number' || typeof status === 'string') && {status}),
      ...(hasSessionEnded(error) && {code: '401'}),
    }) as Read<Reply>;
  }
}
