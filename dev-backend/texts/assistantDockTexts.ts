import type {Texts} from './textTable';

export const assistantDockTexts: Texts = {
  movaroAI_title: ['Movaro AI', 'موفارو AI'],
  movaroAI_start_conversation: ['Talk with Movaro AI', 'تحدث مع موفارو AI'],
  movaroAI_stop_conversation: ['End the conversation', 'إنهاء المحادثة'],
  movaroAI_start_new_chat: ['Start a new chat', 'بدء محادثة جديدة'],
};
