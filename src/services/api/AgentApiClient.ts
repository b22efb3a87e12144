import {AI_AGENT_URL} from '@/constants/buildSettings';

import {createChatClient} from './chatClient';

/** Of the service behind the assistant's voice. Testers have no other one to choose. */
export function getAIAgentProductionURL(): string {
  if (!AI_AGENT_URL.startsWith('http')) {
    throw new Error('[movaroAI] Invalid AI_AGENT_URL config. Check .env AI_AGENT_URL.');
  }
  return AI_AGENT_URL;
}

export const getAIAgentBaseURL = async (): Promise<string> => getAIAgentProductionURL();

export const AgentApiClient = createChatClient(getAIAgentBaseURL);
