import {randomUUID} from 'node:crypto';

import {type Context, Hono} from 'hono';

import {type Asked, readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {ordersOf} from '@dev-backend/orders/orders';
import {refuse} from '@dev-backend/refuse';
import {serve} from '@dev-backend/serve';
import {findProduct} from '@dev-backend/shops/products';
import {scenePicture, warePicture} from '@dev-backend/town/pictures';
import {now, recordsOf} from '@dev-backend/world';

import {ARABIC, ENGLISH} from '@/constants/enumerations';
import {chatAuth, chatFile, chatRating, chatSend, chatStart} from '@/records/routes/supportChat';

import {type Chat, chatsIn, findChat, holderOf} from './chats';
import {close, greet, receive} from './script';

const uploadsIn = recordsOf('supportUploads', (): Record<string, File> => ({}));

function ownChat(context: Context<TownEnv>) {
  const {world, account} = context.get('asked');
  const chat = findChat(world, context.req.param('session_id'));
  return chat?.customer_id === holderOf(account) ? chat : undefined;
}

const notFound = (context: Context<TownEnv>) =>
  refuse(context, 404, ['This chat has ended.', 'انتهت هذه المحادثة.']);

export const supportChatRoutes = new Hono<TownEnv>();

serve(supportChatRoutes, chatAuth, ({account}) => ({token: `chat-${holderOf(account)}`}));

/** Of the order that the chat is about, else of the latest. */
function packedPicture(asked: Omit<Asked, 'fields'>, order_id: string) {
  const {world, account} = asked;
  const orders = ordersOf(world, holderOf(account)).filter(({lines}) => lines.length > 0);
  const order = orders.find(({id}) => String(id) === order_id) ?? orders[0];
  const dish = findProduct(world, order?.lines[0]?.product_id ?? 0)?.product;
  return dish ? warePicture(asked, dish) : scenePicture(asked, 'square', '🛍️', 3);
}

serve(supportChatRoutes, chatStart, asked => {
  const {world, fields, origin} = asked;
  const customer_id = holderOf(asked.account);
  const about = {order_id: readText(fields.order_id), type: readText(fields.type)};
  const open = Object.values(chatsIn(world)).find(
    chat => chat.customer_id === customer_id && chat.stage !== 'closed',
  );
  if (open && !fields.force) {
    const isAboutOther = open.order_id !== about.order_id || open.type !== about.type;
    return {session_id: open.id, should_ask_for_switch: isAboutOther};
  }
  if (open) {
    close(open, now(world).getTime());
  }
  const chat: Chat = {
    ...about,
    packed: packedPicture(asked, about.order_id),
    id: `chat${Object.keys(chatsIn(world)).length + 1}`,
    customer_id,
    language: fields.languageCode === 'ar' ? ARABIC : ENGLISH,
    origin,
    stage: 'bot',
    answers: 0,
    items: [],
    changes: [],
    files: {},
  };
  chatsIn(world)[chat.id] = chat;
  greet(chat, now(world).getTime());
  return {session_id: chat.id, should_ask_for_switch: false};
});

// An upload goes to the same path as a text.
serve(supportChatRoutes, chatSend, async ({world, fields, origin}, context) => {
  const chat = ownChat(context);
  if (!chat || chat.stage === 'closed') {
    return notFound(context);
  }
  const {file} = await context.req.parseBody();
  if (typeof file === 'object') {
    const name = `${randomUUID()}${/\.\w+$/.exec(file.name)?.[0] ?? ''}`;
    uploadsIn(world)[name] = file as unknown as File;
    chat.files[name] = `${origin}/w/${world.name}/support/files/${name}`;
    receive(chat, now(world).getTime(), {file: name});
  } else {
    receive(chat, now(world).getTime(), {message: readText(fields.message)});
  }
  return {};
});

serve(supportChatRoutes, chatFile, ({fields}, context) => {
  const url = ownChat(context)?.files[readText(fields.file)];
  return url ? {data: {url}} : notFound(context);
});

serve(supportChatRoutes, chatRating, ({fields}, context) => {
  const survey = ownChat(context)?.items.find(({item}) => item.type === 'csat')?.item;
  if (!survey) {
    return notFound(context);
  }
  Object.assign(survey, {csat_status: 'submitted', rating: readNumber(fields.rating)});
  return {};
});

/** What customers have uploaded. A name cannot be guessed, so it needs no token. */
export const supportFileRoutes = new Hono<TownEnv>().get('/:name', async context => {
  const file = uploadsIn(context.get('world'))[context.req.param('name')];
  const type = /^(image\/(?!svg)|video\/)/.test(file?.type ?? '') ? file?.type : undefined;
  return file
    ? context.body(await file.arrayBuffer(), 200, {
        'Content-Type': type ?? 'application/octet-stream',
      })
    : context.notFound();
});
