import type {LocalFile} from '@/device/files/types';
import {unread} from '@/records/common';
import {route, sends} from '@/records/route';
import {boolean, needed, record, text} from '@/records/shape';

type InChat = {session_id: string};

/** Gives the token that signs in to the chat's document store. */
export const chatAuth = route({
  api: 'supportChat',
  method: 'POST',
  path: 'chat/auth',
  body: sends<{device_id: string}>(),
  reply: record({token: needed(text)}),
});

/** Resumes the open chat or begins one. `force` gives up an open chat about something else. */
export const chatStart = route({
  api: 'supportChat',
  method: 'POST',
  path: 'chat',
  body: sends<{
    device_id: string;
    fcm_token: string | null;
    customer_id: number | undefined;
    order_id: number | string | null;
    languageCode: 'ar' | 'en';
    type: string | null;
    force: boolean;
  }>(),
  reply: record({session_id: text, should_ask_for_switch: boolean}),
});

export const chatSend = route({
  api: 'supportChat',
  method: 'POST',
  path: 'chat/:session_id',
  body: sends<InChat & {message: string; languageCode: 'en'}>(),
  reply: unread,
});

export const chatUpload = route({
  api: 'supportChat',
  method: 'POST',
  path: 'chat/:session_id',
  isForm: true,
  body: sends<InChat & {file: LocalFile; languageCode: 'en'}>(),
  reply: unread,
});

export const chatFile = route({
  api: 'supportChat',
  method: 'GET',
  path: 'chat/:session_id/file/:file',
  body: sends<InChat & {file: string}>(),
  reply: record({data: needed(record({url: needed(text)}))}),
});

export const chatRating = route({
  api: 'supportChat',
  method: 'POST',
  path: 'chat/:session_id/rating',
  body: sends<InChat & {rating: number; app_platform: 'android' | 'ios'}>(),
  reply: unread,
});
