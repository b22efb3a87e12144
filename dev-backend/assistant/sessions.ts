import {randomUUID} from 'node:crypto';

import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {serve} from '@dev-backend/serve';
import {picture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import type {LanguageId} from '@/constants/enumerations';
import type {assistantHistoryItem, assistantPrompt} from '@/records/assistant';
import type {Point} from '@/records/common';
import {chatClose, chatFeedback, chatInit} from '@/records/routes/assistant';
import {needed, number, orElse, type Read, record, type Sent, text} from '@/records/shape';

/** What the app tells of the customer's carts. */
export const cartLine = record({
  product_id: needed(number),
  product_name: orElse(text, ''),
  quantity: orElse(number, 1),
});
export type CartLine = Read<typeof cartLine>;

export type Conversation = {
  id: string;
  /** Absent for a guest. */
  customer_id?: number;
  language: LanguageId;
  place: Point;
  history: Sent<typeof assistantHistoryItem>[];
  cart: CartLine[];
  feedback: {message: string; positive: boolean}[];
};

export const conversationsIn = recordsOf('conversations', (): Record<string, Conversation> => ({}));

/** With `flow_type` 1 a suggestion waits in the composer for the message that goes out with it. */
const flowIn = recordsOf('assistantFlow', () => ({flow_type: 0}));

const PROMPTS: {icon: string; title: Words}[] = [
  {icon: '🍕', title: ['Find pizza near me', 'ابحث عن بيتزا قريبة']},
  {icon: '🛵', title: ['Where is my order?', 'أين طلبي؟']},
  {icon: '🏨', title: ['A hotel for the weekend', 'فندق لعطلة نهاية الأسبوع']},
  {icon: '💡', title: ['What can you do?', 'ماذا يمكنك أن تفعل؟']},
];
const HINTS: Words[] = [
  ['Ask for anything', 'اطلب أي شيء'],
  ['Hungry? Tell me what you like', 'جائع؟ أخبرني بما تحب'],
];

export const assistantRoutes = new Hono<TownEnv>();

serve(assistantRoutes, chatInit, asked => {
  const {world, account, language, place, origin} = asked;
  const conversations = conversationsIn(world);
  // The app remembers what it has done for a conversation, also when this server starts anew.
  const id = `talk-${randomUUID()}`;
  const isFirst = !Object.values(conversations).some(one => one.customer_id === account?.id);
  conversations[id] = {
    id,
    customer_id: account?.id,
    language,
    place,
    history: [],
    cart: [],
    feedback: [],
  };
  const prompts: Sent<typeof assistantPrompt>[] = PROMPTS.map(({icon, title}, index) => ({
    id: index + 1,
    title: say(title, asked),
    prompt: say(title, asked),
    image: picture(origin, 'icon', icon),
  }));
  const socket = `${origin.replace(/^http/, 'ws')}/w/${world.name}/assistant/socket`;
  return {
    session_id: id,
    websocket_url: `${socket}?session_id=${id}`,
    quick_messages: prompts,
    is_first_launch: isFirst,
    first_launch_suggessions: prompts.slice(-1),
    floating_hints: HINTS.map(words => say(words, asked)),
    ...flowIn(world),
  };
});

const UNKNOWN: Words = ['This conversation has ended.', 'انتهت هذه المحادثة.'];

serve(assistantRoutes, chatClose, ({world, account, fields}, context) => {
  const conversations = conversationsIn(world);
  const found = conversations[String(fields.session_id)];
  if (!found || found.customer_id !== account?.id) {
    return refuse(context, 404, UNKNOWN);
  }
  delete conversations[found.id];
  return {};
});

serve(assistantRoutes, chatFeedback, ({world, account, fields}, context) => {
  const found = conversationsIn(world)[String(fields.session_id)];
  if (!found || found.customer_id !== account?.id) {
    return refuse(context, 404, UNKNOWN);
  }
  found.feedback.push({message: String(fields.message), positive: fields.positive === true});
  return {};
});
