import type {AnyShape, Read, Sent} from './shape';

/** One request of the operator's back end, declared once for the app and the local back end. */
export type Route<Body = never, Reply extends AnyShape = AnyShape> = {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** A segment ":name" is filled with that field of the body, which then is not sent again. */
  path: string;
  /** What the caller gives: the query of a GET, else the body. Write `sends<{…}>()`. */
  body?: (body: Body) => void;
  /** Its `needed` fields are those without which the request has not succeeded. */
  reply: Reply;
  /** The customer and public API, unless it names another. */
  api?: 'rides' | 'supportChat' | 'assistant' | 'agent';
  /** The body goes as a multipart form, each `LocalFile` as a file. Only the support chat's API takes one. */
  isForm?: true;
  /** An answer without a body is a success here, and reads as an empty record. */
  mayBeEmpty?: true;
  /** The caller reads a refusal inside a 2xx itself, because it carries data. */
  keepsRefusals?: true;
  /** The fields that fill the path travel in the body as well. */
  repeatsPathFields?: true;
  /** The answer does not belong to one customer, so it still counts after a sign-out. */
  isForEverybody?: true;
};

/** Names the type of a route's body. */
export const sends = <Body>() => undefined as ((body: Body) => void) | undefined;

export const route = <Reply extends AnyShape, Body = void>(declared: Route<Body, Reply>) =>
  declared;

export type BodyOf<R> = R extends Route<infer Body> ? Body : never;
/** The reply as the app gets it. */
export type ReplyOf<R extends Route> = Read<R['reply']>;
/** The reply as a back end may write it. */
export type SentBy<R extends Route> = Sent<R['reply']>;
