import {KeyConstants, SUPPORT_CHAT_API} from '@/constants/buildSettings';
import {storage} from '@/device/storage';

import {createChatClient} from './chatClient';

const DOMAINS = {chat_Domain: SUPPORT_CHAT_API};

/** A tester's choice of the customer API also decides between production and QA here. */
async function getDomainKey(key: keyof typeof DOMAINS): Promise<string> {
  const label = KeyConstants.IS_DEV_MODE ? await storage.getItem('baseURLText') : 'production';
  return DOMAINS[key][label?.toLowerCase().includes('production') ? 'production' : 'qa'];
}

export const SupportApiClient = createChatClient(() => getDomainKey('chat_Domain'));
