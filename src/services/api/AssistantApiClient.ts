/*
 * Finds the address of the assistant's chat and builds a client for it. The address is looked up
 * for each request, so a tester's change of back end applies from the next one on.
 */
import {ASSISTANT_API, CUSTOMER_API, KeyConstants} from '@/constants/buildSettings';
import {storage} from '@/device/storage';

import {createChatClient} from './chatClient';

const lowered = (address: string) => address.trim().replace(/\/+$/, '').toLowerCase();

/** A tester who has left the production back end also talks to the staging assistant. */
async function usesStaging(): Promise<boolean> {
  if (!KeyConstants.IS_DEV_MODE) {
    return false;
  }
  const chosen = lowered((await storage.getItem('baseURL').catch(() => null)) ?? '');
  const [production = ''] = lowered(CUSTOMER_API)
    .replace(/^https?:\/\//, '')
    .split('/');
  // No stored choice counts as production. Otherwise the host alone is compared, so another scheme
  // or path on the production host still means production.
  return chosen !== '' && !chosen.includes(production);
}

export async function getChatBaseURL(): Promise<string> {
  const address = ASSISTANT_API[(await usesStaging()) ? 'staging' : 'production'];
  if (!address.startsWith('http')) {
    throw new Error(
      '[movaroAI] Invalid CHAT_DOMAIN config. Check .env CHAT_DOMAIN and CHAT_DOMAIN_QA.',
    );
  }
  return address;
}

export const AssistantApiClient = createChatClient(getChatBaseURL);
