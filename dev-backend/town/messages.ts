import {now, recordsOf, type World} from '@dev-backend/world';

/** An SMS or e-mail that left the town; developers read it on the world's page. */
export type Message = {at: string; to: string; text: string};

export const messagesIn = recordsOf('messages', (): Message[] => []);

export function sendMessage(world: World, to: string, text: string) {
  messagesIn(world).unshift({at: now(world).toISOString(), to, text});
  world.signals.emit('log');
}
