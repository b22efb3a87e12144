import axios from 'axios';

import {DEV_ENDPOINTS_URL, GUEST_TOKEN, KeyConstants} from '@/constants/buildSettings';
import {storage} from '@/device/storage';
import * as shape from '@/records/shape';

const FETCH_TIMEOUT_MS = 15_000;

export type DevEndpointGroup = 'customer' | 'go';
export type DevEndpoint = {text?: string; value?: string; guest_token?: string};
/** An address alone serves as its own label. */
export type DevEndpointEntry = string | DevEndpoint;
export type DevEndpointList = Partial<Record<DevEndpointGroup, DevEndpointEntry[]>>;

const fullEntry = shape.record({text: shape.text, value: shape.text, guest_token: shape.text});
const entryList = shape.list(shape.either(shape.text, fullEntry));
const endpointList = shape.record({customer: entryList, go: entryList});

const GROUPS: DevEndpointGroup[] = ['customer', 'go'];
const KEYS = {
  customer: {url: 'baseURL', label: 'baseURLText', token: 'baseURLGuestToken'},
  go: {url: 'goURL', label: 'goURLText', token: 'goURLGuestToken'},
};

const selections: Partial<Record<DevEndpointGroup, DevEndpoint>> = {};
let pendingList: Promise<DevEndpointList> | undefined;
let setup: Promise<void> | undefined;

const toEndpoint = (entry: DevEndpointEntry): DevEndpoint =>
  typeof entry === 'string' ? {text: entry, value: entry} : entry;

const normalise = (url: unknown): string =>
  typeof url === 'string' ? url.trim().replace(/\/+$/, '').toLowerCase() : '';

async function fetchList(): Promise<DevEndpointList> {
  if (!DEV_ENDPOINTS_URL) {
    return {};
  }
  const reply = await axios.get<unknown>(DEV_ENDPOINTS_URL, {
    timeout: FETCH_TIMEOUT_MS,
    responseType: 'json',
    validateStatus: () => true,
  });
  if (reply.status < 200 || reply.status > 299) {
    throw new Error(`Failed to fetch dev endpoints: ${reply.status}`);
  }
  return endpointList.read(reply.data) ?? {};
}

/** The endpoint list; callers share one request, and a failed one is forgotten. */
export function getDevEndpointsOnce(): Promise<DevEndpointList> {
  pendingList ??= fetchList().catch((error: unknown) => {
    pendingList = undefined;
    throw error;
  });
  return pendingList;
}

async function storeEndpoint(
  group: DevEndpointGroup,
  {text, value = '', guest_token}: DevEndpoint,
) {
  const keys = KEYS[group];
  await storage.setItem(keys.url, value);
  if (text) {
    await storage.setItem(keys.label, text.trim().toLowerCase());
  }
  await storage.setItem(keys.token, guest_token ?? '');
}

async function readStored(group: DevEndpointGroup): Promise<DevEndpoint | undefined> {
  const {url, label, token} = KEYS[group];
  const [value, text, guestToken] = await Promise.all([url, label, token].map(storage.getItem));
  return value && guestToken !== null && guestToken !== undefined
    ? {value, text: text ?? undefined, guest_token: guestToken || undefined}
    : undefined;
}

async function resolveGroup(group: DevEndpointGroup, list: DevEndpointList) {
  const entries = (list[group] ?? []).map(toEndpoint);
  const storedUrl = await storage.getItem(KEYS[group].url);

  if (storedUrl) {
    const entry = entries.find(({value}) => normalise(value) === normalise(storedUrl));
    selections[group] = {value: storedUrl, text: entry?.text, guest_token: entry?.guest_token};
    if (entry?.guest_token) {
      await storage.setItem(KEYS[group].token, entry.guest_token);
    }
    return;
  }
  const entry = entries.find(({text}) => text?.trim().toLowerCase() === 'production') ?? entries[0];
  if (entry?.value) {
    await storeEndpoint(group, entry);
    selections[group] = entry;
  }
}

async function setUp() {
  const stored = await Promise.all(GROUPS.map(group => readStored(group).catch(() => undefined)));
  GROUPS.forEach((group, index) => (selections[group] = stored[index]));

  const missing = GROUPS.filter(group => !selections[group]);
  if (missing.length > 0) {
    const list = await getDevEndpointsOnce().catch(() => ({}));
    await Promise.all(missing.map(group => resolveGroup(group, list).catch(() => {})));
  }
}

/** Finds the chosen endpoints, once a run. Every request of a developer build waits for it. */
async function setupDevEndpointsOnce(): Promise<void> {
  if (KeyConstants.IS_DEV_MODE) {
    await (setup ??= setUp());
  }
}

/** The address a tester has chosen, if any. */
export async function getDevBaseURL(
  group: DevEndpointGroup = 'customer',
): Promise<string | undefined> {
  await setupDevEndpointsOnce();
  return selections[group]?.value;
}

export async function resolveGuestToken(group: DevEndpointGroup = 'customer'): Promise<string> {
  await setupDevEndpointsOnce();
  return getGuestTokenSync(group);
}

/** For callers that cannot wait: the best token known at this moment. */
export const getGuestTokenSync = (group: DevEndpointGroup = 'customer'): string =>
  selections[group]?.guest_token || GUEST_TOKEN;

/** Fetches the list anew, after a token has ended; gives the group's new guest token. */
export async function refreshDevSelection(
  group: DevEndpointGroup = 'customer',
): Promise<string | undefined> {
  if (!KeyConstants.IS_DEV_MODE) {
    return undefined;
  }
  pendingList = undefined;
  const list = await getDevEndpointsOnce().catch(() => undefined);
  if (!list) {
    return undefined;
  }
  await resolveGroup(group, list).catch(() => {});
  return selections[group]?.guest_token;
}

export async function applyDevEndpointSelection(group: DevEndpointGroup, entry: DevEndpointEntry) {
  const endpoint = toEndpoint(entry);
  if (endpoint.value) {
    await storeEndpoint(group, endpoint);
    selections[group] = endpoint;
  }
}
