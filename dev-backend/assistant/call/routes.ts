import {randomUUID} from 'node:crypto';

import {type Context, Hono} from 'hono';

import {readText, type TownEnv} from '@dev-backend/asked';
import {type Conversation, conversationsIn} from '@dev-backend/assistant/sessions';
import {askedIn} from '@dev-backend/assistant/socket';
import {applyFaults} from '@dev-backend/faults';
import {refuse} from '@dev-backend/refuse';
import {logRequest} from '@dev-backend/requestLog';
import {serveCustomer} from '@dev-backend/serve';
import {recordsOf} from '@dev-backend/world';

import {realtimeToken, realtimeTool} from '@/records/routes/assistantCall';

import {toolResultsIn, voiceAssistant} from './assistant';

/** What `cutSockets` knows the calls by. */
const CALLS = 'agent/realtime/call';

/** The conversation that each token opens a call for. */
const callTokensIn = recordsOf('callTokens', (): Record<string, Conversation['id']> => ({}));

export const agentRoutes = new Hono<TownEnv>();

serveCustomer(agentRoutes, realtimeToken, ({world, account, fields, origin}, context) => {
  const talk = conversationsIn(world)[readText(fields.session_id)];
  if (!talk || talk.customer_id !== account.id) {
    return refuse(context, 404, ['This conversation has ended.', 'انتهت هذه المحادثة.']);
  }
  const token = randomUUID();
  callTokensIn(world)[token] = talk.id;
  return {token, model: 'local', url: `${origin}/w/${world.name}/${CALLS}`};
});

serveCustomer(agentRoutes, realtimeTool, ({world, fields}, context) => {
  const result = toolResultsIn(world)[readText(fields.call_id)];
  return result ?? refuse(context, 404, ['Nobody has asked for this.', 'لم يطلب أحد ذلك.']);
});

/** Takes the offer of a call as plain text. Its bearer is the call's token, not the customer's. */
export const callRoutes = new Hono<TownEnv>();

callRoutes.post('/', logRequest, applyFaults, async (context: Context<TownEnv>) => {
  const world = context.get('world');
  const token = context.req.header('Authorization')?.replace('Bearer ', '') ?? '';
  const talk = conversationsIn(world)[callTokensIn(world)[token] ?? ''];
  if (!talk) {
    return context.text('Unknown token', 401);
  }
  // The package takes most of a second to load, and few start a call.
  const {answerCall} = await import('./peer');
  const asked = askedIn(talk, world, new URL(context.req.url).origin);
  const assistant = voiceAssistant(talk, asked);
  const hangUp = (named = CALLS) => named === CALLS && void call.hangUp();
  const call = await answerCall(await context.req.text(), {
    ...assistant,
    onEnd() {
      world.signals.off('cut', hangUp);
      assistant.onEnd();
    },
  });
  world.signals.on('cut', hangUp);
  return context.text(call.answer);
});
