import type {AxiosRequestConfig, AxiosResponse} from 'axios';

import {KeyConstants} from '@/constants/buildSettings';
import type {Route} from '@/records/route';
import {type AnyShape, isRecord, type Read} from '@/records/shape';

import {AgentApiClient} from './AgentApiClient';
import {ApiClient} from './ApiClient';
import {AssistantApiClient} from './AssistantApiClient';
import {Cancelled, failureOf} from './errors';
import {toForm} from './form';
import {GoApiClient} from './GoApiClient';
import {fillPath} from './path';
import {isRefused} from './replyText';
import {watchSession} from './session';
import {SupportApiClient} from './SupportApiClient';

const CLIENTS = {
  customer: ApiClient,
  rides: GoApiClient,
  supportChat: SupportApiClient,
  assistant: AssistantApiClient,
  agent: AgentApiClient,
};

export type AskOptions = Pick<AxiosRequestConfig, 'timeout' | 'headers' | 'validateStatus'> & {
  /** Cancels the request. For reading only: what a write has done must still reach the store. */
  signal?: AbortSignal;
  /** The query of a request that also has a body. */
  params?: Record<string, unknown>;
};

type Given<Body> = [void] extends [Body]
  ? [body?: Body, options?: AskOptions]
  : [body: Body, options?: AskOptions];

/** Tells whoever connects a back end which of its answers the app cannot read, and why. */
function tellGap(
  {reply}: {reply: AnyShape & {fields?: Record<string, AnyShape>}},
  response: AxiosResponse,
) {
  const sent = isRecord(response.data) ? response.data : {};
  const gaps = Object.entries(reply.fields ?? {})
    .filter(([name, {presence, read}]) => presence === 'needed' && read(sent[name]) === undefined)
    .map(([name]) => name);
  const reason = gaps.length > 0 ? `: missing or unreadable ${gaps.join(', ')}` : '';
  console.warn(`${response.config?.url}: unreadable answer${reason}`);
}

/** What a 2xx answer says. Throws the usual failure when it is unreadable or a refusal. */
export function readAnswer<Reply extends AnyShape>(
  route: Pick<Route<never, Reply>, 'reply' | 'mayBeEmpty' | 'keepsRefusals'>,
  response: AxiosResponse<unknown>,
): Read<Reply> {
  const answer = response.data === '' ? undefined : response.data;
  const data = route.mayBeEmpty ? (answer ?? {}) : answer;
  // What is not JSON arrives as its text, such as the login page of a hotel's network.
  const reply = typeof data === 'string' ? undefined : route.reply.read(data);
  const isRefusal = isRecord(data) && isRefused(data);
  if (KeyConstants.IS_DEV_MODE && reply === undefined && !isRefusal) {
    tellGap(route, response);
  }
  if (reply === undefined || (!route.keepsRefusals && isRefusal)) {
    // oxlint-disable-next-line only-throw-error -- the one failure shape of both clients
    throw failureOf(response);
  }
  return reply as Read<Reply>;
}

/**
 * The one way to ask the operator's back end. It resolves with a reply that has the route's shape,
 * and rejects with an `ApiError`, or with `Cancelled` when nobody waits for the answer any more.
 */
export async function ask<Body, Reply extends AnyShape>(
  route: Route<Body, Reply>,
  ...[body, options = {}]: Given<NoInfer<Body>>
): Promise<Read<Reply>> {
  const isSameCustomer = watchSession();
  const {path, rest} = fillPath(route.path, body ?? {});
  const fields =
    route.method === 'GET'
      ? {params: {...rest, ...options.params}}
      : {data: route.repeatsPathFields ? body : rest};
  const form = route.isForm && {
    data: await toForm(rest),
    headers: {'Content-Type': 'multipart/form-data'},
  };
  const client = CLIENTS[route.api ?? 'customer'];

  const cancelIfUnwanted = (isForEverybody = route.isForEverybody ?? false) => {
    if (options.signal?.aborted || !(isForEverybody || isSameCustomer())) {
      throw new Cancelled();
    }
  };

  const response = await client
    .request<unknown>({...options, ...fields, ...form, method: route.method, url: path})
    .catch((error: unknown) => {
      cancelIfUnwanted();
      throw error;
    });
  // A developer build's replay after a 401 was asked as a guest, so the sign-out does not void it.
  cancelIfUnwanted(response.config?.__devTokenRetry);
  return readAnswer(route, response);
}
