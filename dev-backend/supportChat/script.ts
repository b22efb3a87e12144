import {clip, picture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import {ChatStatus} from '@/records/supportChat';

import {addItem, type Chat, type Item, type Session} from './chats';
import {QUESTIONS, WORDS} from './words';

const BOT_MS = 500;
const ROUTING_MS = 3000;
const TYPING_MS = 2000;
const BOT = {fromBot: true, user: {id: 'bot', role: 'bot'}};
const AGENT = {user: {id: 'agent-7', role: 'agent'}};

/** Writes the other side's next steps, after those that are still to come. */
function turnOf(chat: Chat, time: number) {
  let at = Math.max(time, ...[...chat.items, ...chat.changes].map(entry => entry.at));
  const add = (item: Item) => addItem(chat, at, item);
  const change = (session: Session) => chat.changes.push({at, change: session});
  const wait = (milliseconds: number) => (at += milliseconds);
  return {
    add,
    change,
    wait,
    event: (words: Words) => add({type: 'event', customerMessage: say(words, chat)}),
    agentSays: (words: Words) => {
      change({writing_now: [say(WORDS.typing, chat)]});
      wait(TYPING_MS);
      change({writing_now: []});
      add({type: 'message', message: say(words, chat), ...AGENT});
    },
    agentSends: (file: string, address: string) => {
      chat.files[file] = address;
      add({type: 'message', file, ...AGENT});
    },
  };
}

export function greet(chat: Chat, time: number) {
  const {add, change, event} = turnOf(chat, time);
  event(WORDS.started);
  const hello = chat.order_id ? WORDS.helloOrder : WORDS.hello;
  add({type: 'message', message: say(hello, chat).replace('###', chat.order_id), ...BOT});
  change({
    replyOptions: [...QUESTIONS.map(([question]) => question), WORDS.toAgent].map(words =>
      say(words, chat),
    ),
  });
}

function answerAsBot(chat: Chat, time: number, message: string) {
  const {add, change, wait, event, agentSays} = turnOf(chat, time);
  if (!WORDS.toAgent.some(words => words === message)) {
    const answer = QUESTIONS.find(([question]) => question.includes(message))?.[1];
    wait(BOT_MS);
    add({type: 'message', message: say(answer ?? WORDS.notUnderstood, chat), ...BOT});
    return;
  }
  chat.stage = 'agent';
  change({chat_status: ChatStatus.ROUTING, replyOptions: []});
  wait(ROUTING_MS);
  const avatar = picture(chat.origin, 'icon', '🎧');
  change({
    chat_status: ChatStatus.WITH_AGENT,
    pick_file: true,
    agent: [{avatar, name: say(WORDS.agent, chat), role: 'AGENT'}],
  });
  event(WORDS.joined);
  agentSays(WORDS.greeting);
}

function answerAsAgent(chat: Chat, time: number) {
  const {add, agentSays, agentSends} = turnOf(chat, time);
  chat.answers++;
  agentSays([WORDS.sorry, WORDS.reachUs, WORDS.video][chat.answers - 1] ?? WORDS.noted);
  if (chat.answers === 1) {
    agentSends('packed order #1.jpg', chat.packed);
  } else if (chat.answers === 2) {
    add({type: 'button', buttonType: 'call_support', message: say(WORDS.call, chat)});
    add({type: 'button', buttonType: null, message: say(WORDS.whatsApp, chat)});
  } else if (chat.answers === 3) {
    agentSends('KITCHEN.MP4', clip(chat, 'kitchen').source);
  }
}

export function close(chat: Chat, time: number) {
  const {change, event} = turnOf(chat, time);
  chat.stage = 'closed';
  event(WORDS.closed);
  change({chat_status: ChatStatus.NO_REPLIES, pick_file: false, agent: []});
}

function sayGoodbye(chat: Chat, time: number) {
  const {add, agentSays} = turnOf(chat, time);
  agentSays(WORDS.farewell);
  close(chat, time);
  const resolved_at = new Date(time).toISOString();
  add({type: 'csat', csat_status: 'pending', resolution_type: 'agent', resolved_at});
}

/** Takes in what the customer has sent, and plans the answer. */
export function receive(chat: Chat, time: number, sent: {message?: string; file?: string}) {
  const {message = '', file} = sent;
  chat.customerInputPreview = '';
  addItem(chat, time, {type: 'message', ...sent, user: {id: chat.customer_id, role: 'customer'}});
  if (chat.stage === 'bot') {
    answerAsBot(chat, time, message);
  } else if (file) {
    turnOf(chat, time).agentSays(WORDS.gotFile);
  } else if (/\bbye\b|مع السلامة/i.test(message)) {
    sayGoodbye(chat, time);
  } else {
    answerAsAgent(chat, time);
  }
}
